using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Shows the child the door to the world, unless it finds that by itself first.</summary>
public sealed class ExitingBedroom(UITutorialSpots tutorial) : PointingStep(tutorial, Done, patience: 2)
{
    private const InGameFlags Done = InGameFlags.BedroomTutorial_DidExitBedroom;

    protected override Interactable Target => Bedroom.GetDoorwayToArea(AreaNames.World)!;

    public static bool Add(UITutorialSpots tutorial)
    {
        if (!IsWanted<ExitingBedroom>(tutorial, Done))
            return false;
        var step = new ExitingBedroom(tutorial);
        tutorial.AddSequence(step);
        step.Target.OnInteract += step.CancelAndMarkDone;
        return true;
    }

    /// <summary>The room goes away as the child leaves it, so the step could not come to its end by itself.</summary>
    private void CancelAndMarkDone(Actor child)
    {
        Target.OnInteract -= CancelAndMarkDone;
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
        Flags.Set(Done, true);
    }
}
