using System;
using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>A story point that advances when the player has walked to its location. Not used at present.</summary>
public sealed class ActionPoint(StoryThreadNames storyThreadName, Guid id) : StoryPoint(storyThreadName, id)
{
    public string Description { get; set; } = "";

    /// <summary>The progress at which the point finishes. Arriving counts 1; any further progress needs calls of <see cref="Advance"/>.</summary>
    public int ProgressTarget { get; set; }

    /// <summary>The distance from the location at which the player has arrived, in metres.</summary>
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
        // A restored point is not started again, so it would never finish without this.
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

    /// <summary>Waits for the player until the point or the runtime ends. There is no runtime yet when saved points are restored.</summary>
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
