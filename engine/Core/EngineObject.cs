using System.Threading;

namespace GameEngine;

/// <summary>Base of all that the engine makes and an owner can clear away: scene objects, components and assets.</summary>
/// <remarks>
/// <c>== null</c> tests the reference only; ask <see cref="EngineObjects.Exists"/> whether the object still lives.
/// A destroyed object can be read, and writing to it does nothing that anybody sees.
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

    /// <summary>Unique within the process; a younger object has the higher number.</summary>
    public int Id { get; }

    internal bool IsDestroyed { get; private protected set; }

    /// <summary>Ends the object at once for every lookup and test. Destroying twice is harmless.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        DestroyNow();
        IsDestroyed = true;
    }

    public override string ToString() => Name;

    /// <summary>Lets go of what the object holds. Runs once.</summary>
    private protected virtual void DestroyNow()
    {
    }
}
