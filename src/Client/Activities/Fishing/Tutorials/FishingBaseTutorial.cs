/*
 * Gives the fishing steps shared access to the bait, the activity state, the tutor's script and
 * the struggling flag. MonkeyEncouragesFishing sets that flag; MonkeyOffersFishingTutorial is
 * queued only while it is set, and clears it on ending.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityState = Client.Activities.Fishing.FishingActivity.ActivityState;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>Base of the steps in which the tutor speaks about fishing.</summary>
public abstract class FishingBaseTutorial(UITutorialSpots tutorial, FishingActivity activity)
    : TutorialActivitySequence<FishingActivity, ActivityState>(tutorial, activity)
{
    protected const InGameFlags Struggling = InGameFlags.FishingActivity_PlayerIsStillStruggling;

    protected Bait Bait => Activity.FishingControl.Bait;

    protected override ActivityState CurrentActivityState => Activity.FishingActivityState;

    /// <summary>Whether there is an introduction for games of a category.</summary>
    public static bool LearningCategorySupported(TrackedLearningCategory category) => category == TrackedLearningCategory.ListenUnderstandWord;

    protected IEnumerator LoadScript() => LoadScript(Assets.Common.Data.FishingMonkeyScript);

    protected override IEnumerator End()
    {
        // A step can end while the activity is still suspended, as MonkeyEncouragesFishing does,
        // so play resumes here before the base class finishes.
        ResumeActivity();
        yield return base.End();
    }
}
