using System;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>One step of a story: not started, current or finished.</summary>
/// <param name="threadName">Null for a point that belongs to no thread; such a point never changes its state.</param>
/// <param name="id">The key of its saved state.</param>
public abstract class StoryPoint(StoryThreadNames? threadName, Guid id)
{
    /// <summary>Raised by <see cref="ChangeState"/>, until the point finishes or is initialized. Not used at present.</summary>
    public event Action<StoryPoint>? StateChanged;

    /// <summary>Raised for changes that must be saved, but not when a saved state is restored.</summary>
    public event Action<StoryPoint>? SyncStateChanged;

    /// <summary>Raised when <see cref="Progress"/> is set. Not used at present.</summary>
    public event Action<int>? Progressed;

    /// <summary>Not used at present.</summary>
    public event Action<StoryPoint>? Started;

    public event Action? Finished;

    public Guid StoryPointId { get; } = id;

    public AreaNames Area { get; set; } = AreaNames.Undefined;

    public string Name { get; set; } = "";

    public string ShortName { get; set; } = "";

    public RuntimeObject? RuntimeObjectData { get; set; }

    public StoryState State { get; private set; }

    /// <summary>A transient that lasts from the point's start to its end. A stock dialogue never ends, and keeps it until its next run.</summary>
    public Transient? Running { get; private set; }

    public StoryThread? StoryThread => threadName == null ? null : StoryThreads.Instance.All.Find(thread => thread.EnumName == threadName);

    public Vector3 Location => RuntimeObjectData?.Position ?? Vector3.Zero;

    public int Progress
    {
        get;
        set
        {
            field = value;
            Progressed?.Invoke(value);
        }
    }

    public override string ToString() => $"{StoryThread?.Name}.{Name}";

    public virtual void Start()
    {
        Assert.True(State == StoryState.NotStarted, "Attempted to start {0} which is already in the state {1}", Name, State);

        // A stock dialogue is started on every run and never finishes, so the transient of its previous run still exists.
        Running?.Delete();
        Running = new Transient(ShortName);
        ChangeState(StoryState.Current);
        Started?.Invoke(this);
    }

    /// <summary>Sets any state without saving it.</summary>
    public virtual void Initialize(StoryState state)
    {
        var before = State;
        State = state;
        Progress = 0;
        StateChanged = null;
        Running?.Delete();
        Running = state == StoryState.Current ? new Transient(ShortName) : null;
        if (state != before)
            StoryThreads.FireStoryPointStateChanged(this);
    }

    public void ChangeState(StoryState newState)
    {
        if (StoryThread is not { IsDefaultActorThread: false })
            return;
        Assert.True(newState != State, "Cannot change story points state from {0} -> {1}", State, newState);
        State = newState;
        StateChanged?.Invoke(this);
        SyncStateChanged?.Invoke(this);
        StoryThreads.FireStoryPointStateChanged(this);
    }

    public void Finish()
    {
        Assert.True(State == StoryState.Current, "Attempted to finish {0} which is in the state {1}", Name, State);
        ChangeState(StoryState.Finished);
        Finished?.Invoke();
        StateChanged = null;
        Progressed = null;
        Running?.Delete();
    }
}
