using System.Collections.Generic;
using System.Linq;
using Client.Physicals;

namespace Client.Activities.MushroomCollector;

/// <summary>The states of all collectors in the current game.</summary>
public sealed class MushroomActivityGameState
{
    // Ordered, because the child has to come first in every loop over the collectors.
    private readonly OrderedDictionary<Actor, MushroomCollectorState> _states = [];

    public MushroomActivityGameState(MushroomActivity activity)
    {
        Activity = activity;
        Instance = this;
    }

    /// <summary>The states of the current game; null between games.</summary>
    public static MushroomActivityGameState? Instance { get; private set; }

    /// <summary>Not used at present.</summary>
    public MushroomActivity Activity { get; }

    /// <exception cref="KeyNotFoundException">There is no game at present, or the actor takes no part in it.</exception>
    public static MushroomCollectorState GetUserState(Actor actor) =>
        Instance?._states[actor] ?? throw new KeyNotFoundException($"No game is active in which {actor} could have a state.");

    /// <summary>The collectors in the order in which they were added.</summary>
    public static IEnumerable<Student> Students() => UserStates().Select(static state => (Student)state.Actor);

    public static IReadOnlyList<MushroomCollectorState> UserStates() => Instance?._states.Values.ToList() ?? [];

    public void AddUser(Actor actor) => _states[actor] = new MushroomCollectorState(actor);

    public void Destroy() => Instance = null;
}
