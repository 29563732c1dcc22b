using System.Collections.Generic;
using Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;
using Tech.Engine;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>The backdrop of the farm show that changes with the animal of each verse. Not used at present.</summary>
/// <param name="contentList">The animals that may be asked for.</param>
public sealed class AnimalBg(ActivityMainLoop activity, IEnumerable<string> contentList) : ActivityBeat(activity)
{
    private static readonly Animation ActionState = new("Action");
    private static readonly Animation ExitState = new("Exit");

    private readonly Dictionary<string, Physical> _bgs = FarmPhysicals.CreateMasters<AnimalBGs>(activity, contentList);

    internal Physical? Current { get; private set; }

    /// <summary>Replaces the backdrop; an animal without one leaves the stage empty.</summary>
    public void Set(string animal)
    {
        Current?.Delete();
        Current = _bgs.GetValueOrDefault(animal)?.Clone();
    }

    public void Perform() => Current?.PlayOnFirstAnimator(ActionState);

    public void Leave() => Current?.PlayOnFirstAnimator(ExitState);
}
