namespace LanternsBelow;

/// <summary>A pool of one kind of component, for a single owner such as a gun. <see cref="ObjectsPool"/> is the one that all share.</summary>
public sealed class ObjectPoolPool<T>(Func<T> objectInstantiator, int poolSize) where T : Component
{
    readonly Stack<T> pool = new(poolSize);
    bool clearing; // whether it takes no objects back any more

    public bool hideWhenInPool = true; // whether objects are switched off while they wait in the pool

    /// <summary>Takes an object out of the pool, or makes one if the pool is empty.</summary>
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
