/*
 * Supplies what the firework steps share: the activity's current state, the monkey script and the
 * flag for a struggling child. Its End resumes the activity before the base End runs.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityState = Client.Activities.Firework.FireworkActivity.ActivityState;

namespace Client.Activities.Firework.Tutorials;

/// <summary>Base of the steps in which the tutor speaks about the firework show.</summary>
public abstract class FireworkBaseTutorial(UITutorialSpots tutorial, FireworkActivity activity)
    : TutorialActivitySequence<FireworkActivity, ActivityState>(tutorial, activity)
{
    protected const InGameFlags Struggling = InGameFlags.FireworkActivity_PlayerIsStillStruggling;

    protected override ActivityState CurrentActivityState => Activity.FireworkActivityState;

    protected IEnumerator LoadScript() => LoadScript(Assets.Common.Data.FireworksMonkeyScript);

    protected override IEnumerator End()
    {
        // MonkeyEncouragesFireworks suspends the activity and relies on this call to resume it.
        ResumeActivity();
        yield return base.End();
    }
}
