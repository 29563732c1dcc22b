using System.Collections.Generic;
using Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;
using Tech.Engine;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>The backdrop of the farm show that changes with the animal of each verse.</summary>
/// <param name="contentList">The animals that may be asked for.</param>
public sealed class AnimalBg(ActivityMainLoop activity, IEnumerable<string> contentList) : ActivityBeat(activity)
{
    private static readonly Animation ActionState = new("Action");
    private static readonly Animation ExitState = new("Exit");

    private readonly Dictionary<string, Physical> _bgs = FarmPhysicals.CreateMasters<AnimalBGs>(activity, contentList);
    private Physical? _current;

    internal Physical? Current => _current;

    /// <summary>Replaces the backdrop; an animal without one leaves the stage empty.</summary>
    public void Set(string animal)
    {
        _current?.Delete();
        _current = _bgs.GetValueOrDefault(animal)?.CloneInstantiate();
    }

    public void Perform() => _current?.PlayOnFirstAnimator(ActionState);

    public void Leave() => _current?.PlayOnFirstAnimator(ExitState);
}
