namespace LanternsBelow;

/// <summary>A pool of one kind of component, for a single owner such as a gun. <see cref="ObjectsPool"/> is the one that all share.</summary>
public sealed class ObjectPoolPool<T>(Func<T> objectInstantiator, int poolSize) where T : Component
{
    readonly Stack<T> pool = new(poolSize);
    bool clearing;

    public bool hideWhenInPool = true;

    public T Draw() => Draw(out _);

    public T Draw(out bool isNew)
    {
        isNew = pool.Count == 0;
        if (isNew) return objectInstantiator();
        var obj = pool.Pop();
        SetActive(obj, true);
        return obj;
    }

    public void Return(T obj)
    {
        if (!clearing && pool.Count < poolSize)
        {
            SetActive(obj, false);
            pool.Push(obj);
            return;
        }
        if (!clearing) Log.Warning($"Pool for {obj.Object.Name} is too small");
        obj.Object.Destroy();
    }

    /// <summary>Empties the pool. From now on, returned objects are destroyed.</summary>
    public void Clear()
    {
        clearing = true;
        foreach (var obj in pool) obj.Object.Destroy();
        pool.Clear();
    }

    void SetActive(T obj, bool state)
    {
        if (hideWhenInPool) obj.Object.Active = state;
    }
}
