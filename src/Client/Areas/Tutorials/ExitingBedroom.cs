using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Client.Screens.Fitting;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Shows the player the door to the world, unless the player finds it first.</summary>
public sealed class ExitingBedroom(UITutorialSpots tutorial) : PointingStep(tutorial, Done, waitSeconds: 2)
{
    private const InGameFlags Done = InGameFlags.BedroomTutorial_DidExitBedroom;

    protected override Interactable Target => Bedroom.GetDoorwayToArea(AreaNames.World)!;

    protected override bool FollowsAfterInterruption => true;

    public static bool Add(UITutorialSpots tutorial)
    {
        if (!IsWanted<ExitingBedroom>(tutorial, Done))
            return false;
        var step = new ExitingBedroom(tutorial);
        tutorial.AddSequence(step);
        step.BindEventsToCancel();
        return true;
    }

    public void BindEventsToCancel()
    {
        UnbindEventsToCancel();
        Target.OnInteract += CancelAndMarkDone;
    }

    public void UnbindEventsToCancel() => Target.OnInteract -= CancelAndMarkDone;

    public void Cancel()
    {
        UnbindEventsToCancel();
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
    }

    /// <summary>Records the flag at once, because the bedroom and its tutorial are deleted as the player leaves.</summary>
    public void CancelAndMarkDone(Actor actor)
    {
        Cancel();
        Bedroom.NewCoroutine(End);
    }

    protected override IEnumerator Await()
    {
        yield return GeneralDelay;
        while (ScreenManager.CurrentIs<FittingScreen>())
            yield return null;
    }
}
