using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;
using Phase = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>A step of the tutor that follows the state of the art class.</summary>
public abstract class DrawingBaseTutorial(UITutorialSpots tutorial, DrawingActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    protected const InGameFlags Struggling = InGameFlags.DrawingActivity_PlayerIsStillStruggling;

    protected DrawingActivity Activity { get; } = activity;

    protected static void AllowMoving(bool allow) => DrawingActivity.Child.Controller.DenialOfMoving = !allow;

    protected IEnumerator WaitUntil(Phase state)
    {
        while (Activity.GameState != state)
            yield return null;
    }

    protected IEnumerator WaitWhile(Phase state)
    {
        while (Activity.GameState == state)
            yield return null;
    }

    /// <summary>Also ends for a step that begins in a later round, when that state is long past.</summary>
    protected IEnumerator WaitUntilClassHasBegun()
    {
        yield return WaitWhile(Phase.NotStarted);
        yield return WaitWhile(Phase.CinemeticBegan);
    }
}
