using System.Threading;

namespace GameEngine;

/// <summary>The base class of scene objects, components and assets, all of which can be destroyed.</summary>
/// <remarks>
/// <c>== null</c> tests only the reference; use <see cref="EngineObjects.Exists"/> to test whether the object is alive. A
/// destroyed object can still be read, and writing to it has no visible effect.
/// </remarks>
public abstract class EngineObject
{
    private static int _lastId;

    private string _name;

    protected EngineObject(string name = "")
    {
        Id = Interlocked.Increment(ref _lastId);
        _name = name;
    }

    public virtual string Name
    {
        get => _name;
        set => _name = value;
    }

    /// <summary>An id that is unique within the process and increases with creation order.</summary>
    public int Id { get; }

    internal bool IsDestroyed { get; private protected set; }

    /// <summary>Destroys the object immediately. Safe to call twice.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        DestroyNow();
        IsDestroyed = true;
    }

    public override string ToString() => Name;

    /// <summary>Releases the object's resources. Runs at most once, and not for the children and components of a destroyed scene object.</summary>
    private protected virtual void DestroyNow()
    {
    }
}
