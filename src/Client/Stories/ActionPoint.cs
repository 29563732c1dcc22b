using System;
using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>A story point that finishes when the child has walked to a place.</summary>
public sealed class ActionPoint(StoryThreadNames storyThreadName, Guid id) : StoryPoint(storyThreadName, id)
{
    public string Description { get; set; } = "";

    public int ProgressTarget { get; set; }

    /// <summary>How near to the place is near enough.</summary>
    public float Radius => (RuntimeObjectData as RuntimeObjectActionPoint)?.Radius ?? 0;

    public override string ToString() => $"{Name} {Progress}/{ProgressTarget}";

    public override void Start()
    {
        base.Start();
        WatchForArrival();
    }

    public override void Initialize(StoryState state)
    {
        base.Initialize(state);
        // A restored point is never started, and would wait for ever.
        if (state == StoryState.Current)
            WatchForArrival();
    }

    public void Advance(int amount)
    {
        if (State != StoryState.Current)
            throw new InvalidOperationException("quest not started, can't advance");
        Progress += amount;
        if (Progress >= ProgressTarget)
            Finish();
    }

    /// <summary>The watch ends with the point and with the runtime, which does not exist yet when saved points are restored.</summary>
    private void WatchForArrival()
    {
        var watch = Running!.NewCoroutine(AwaitArrival, startImmediate: false);
        if (RuntimeInstance.Runtime is { IsDeleted: false } runtime)
            runtime.SetDependant(watch);
    }

    private IEnumerator AwaitArrival()
    {
        while (!AreaManager.CurrentAreaIs(Area) || Vector3.Distance(GameWorldRuntime.Player.Position, Location) > Radius)
            yield return null;
        Advance(1);
    }
}
