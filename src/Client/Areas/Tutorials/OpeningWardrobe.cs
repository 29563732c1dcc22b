/*
 * Queues a step that points at the wardrobe trigger until the player interacts with it, after
 * which the inherited End sets the flag that stops it being queued again.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>Shows the player the wardrobe.</summary>
public sealed class OpeningWardrobe(UITutorialSpots tutorial) : PointingStep(tutorial, Done, waitSeconds: 5)
{
    private const InGameFlags Done = InGameFlags.BedroomTutorial_DidOpenWardrobe;

    protected override Interactable Target => Bedroom.GetTrigger(BedroomAreaData.Triggers.Wardrobe);

    public static bool Add(UITutorialSpots tutorial)
    {
        // Also refuses while Pellora.WorldService is null, so false does not prove that the step
        // was completed.
        if (!IsWanted<OpeningWardrobe>(tutorial, Done))
            return false;
        tutorial.AddSequence(new OpeningWardrobe(tutorial));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return GeneralDelay;
        // Checked again each frame, so the wait lasts while either screen is current.
        while (ScreenManager.Current is FittingScreen or ConfirmationPopup.ConfirmationPopupGW)
            yield return null;
    }
}
