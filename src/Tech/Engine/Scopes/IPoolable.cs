namespace Tech.Engine.Utility;

/// <summary>Implemented by physicals that a pool hands out and takes back.</summary>
public interface IPoolable
{
    /// <summary>The pool has handed the object out.</summary>
    void ReleasedFromPool();

    /// <summary>The object is back in the pool.</summary>
    void ReturnedToPool();
}
