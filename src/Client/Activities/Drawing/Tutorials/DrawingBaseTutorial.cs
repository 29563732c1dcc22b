using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>Base of the steps in which the tutor speaks about the art class.</summary>
public abstract class DrawingBaseTutorial(UITutorialSpots tutorial, DrawingActivity activity)
    : TutorialActivitySequence<DrawingActivity, ActivityGameState>(tutorial, activity)
{
    protected const InGameFlags Struggling = InGameFlags.DrawingActivity_PlayerIsStillStruggling;

    protected override ActivityGameState CurrentActivityState => Activity.GameState;

    protected static void AllowMoving(bool allow) => DrawingActivity.Child.Controller.DenialOfMoving = !allow;

    /// <summary>A routine that waits until the opening scene is over. It ends at once for a step that begins in a later round.</summary>
    protected IEnumerator WaitUntilClassHasBegun()
    {
        yield return WaitWhile(ActivityGameState.NotStarted);
        yield return WaitWhile(ActivityGameState.CinemeticBegan);
    }
}
