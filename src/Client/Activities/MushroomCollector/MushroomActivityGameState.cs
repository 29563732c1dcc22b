using System.Collections.Generic;
using Client.Physicals;
using Tech.General;

namespace Client.Activities.MushroomCollector;

/// <summary>Knows the state of each collector for as long as a run lasts.</summary>
public sealed class MushroomActivityGameState
{
    private readonly Dictionary<Actor, MushroomCollectorState> _states = [];

    public MushroomActivityGameState(IEnumerable<Actor> collectors)
    {
        foreach (var collector in collectors)
            _states[collector] = new MushroomCollectorState();
        Instance = this;
    }

    public static MushroomActivityGameState? Instance { get; private set; }

    public static MushroomCollectorState GetUserState(Actor actor) => Instance!._states[actor];

    public void Destroy()
    {
        if (Instance == this)
            Reset();
    }

    static MushroomActivityGameState() => StaticState.Register(Reset);

    private static void Reset() => Instance = null;
}
