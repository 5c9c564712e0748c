using System.Collections;

namespace Engine;

/// <summary>A view of a list that cannot change it. PERF: going through it makes no garbage, as going through an interface would.</summary>
public readonly struct Members<T>(List<T> list) : IReadOnlyList<T>
{
    public int Count => list.Count;
    public T this[int index] => list[index];
    public List<T>.Enumerator GetEnumerator() => list.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => list.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => list.GetEnumerator();
}
