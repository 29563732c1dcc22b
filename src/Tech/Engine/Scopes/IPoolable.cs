namespace Tech.Engine.Utility;

/// <summary>Implemented by physicals that can be kept in a pool.</summary>
public interface IPoolable
{
    /// <summary>Called when the object is taken from the pool.</summary>
    void ReleasedFromPool();

    /// <summary>Called when the object is returned to the pool.</summary>
    void ReturnedToPool();
}
