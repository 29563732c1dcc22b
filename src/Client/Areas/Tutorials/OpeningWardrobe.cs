using Client.Activities.Common.UITutorial;
using Client.Areas.Generated;
using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Shows the child its wardrobe.</summary>
public sealed class OpeningWardrobe(UITutorialSpots tutorial) : PointingStep(tutorial, Done, patience: 5)
{
    private const InGameFlags Done = InGameFlags.BedroomTutorial_DidOpenWardrobe;

    protected override Interactable Target => Bedroom.GetTrigger(BedroomAreaData.Triggers.Wardrobe);

    public static bool Add(UITutorialSpots tutorial)
    {
        if (!IsWanted<OpeningWardrobe>(tutorial, Done))
            return false;
        tutorial.AddSequence(new OpeningWardrobe(tutorial));
        return true;
    }
}
