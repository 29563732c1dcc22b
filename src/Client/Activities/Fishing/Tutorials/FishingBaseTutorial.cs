using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>A step in which the tutor speaks about fishing.</summary>
public abstract class FishingBaseTutorial(UITutorialSpots tutorial, FishingActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    /// <summary>Whether the child has needed encouragement since it was last offered help.</summary>
    protected static bool IsStruggling
    {
        get => Flags.GetFlag(InGameFlags.FishingActivity_PlayerIsStillStruggling, false);
        set => Flags.Set(InGameFlags.FishingActivity_PlayerIsStillStruggling, value ? TutorialPlayerStruggle : TutorialPlayerNotStruggle);
    }

    protected static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    protected FishingActivity Activity { get; } = activity;

    protected Bait Bait => Activity.FishingControl.Bait;

    protected List<MonkeyScriptData> Script { get; private set; } = [];

    /// <summary>Whether there is an introduction for games of a category.</summary>
    public static bool LearningCategorySupported(TrackedLearningCategory category) => category == TrackedLearningCategory.ListenUnderstandWord;

    protected IEnumerator LoadScript()
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.FishingMonkeyScript);
        yield return script.A;
        Script = script.B;
    }

    protected IEnumerator WaitUntil(FishingActivity.ActivityState state)
    {
        while (Activity.FishingActivityState != state)
            yield return null;
    }

    protected IEnumerator WaitWhile(FishingActivity.ActivityState state)
    {
        while (Activity.FishingActivityState == state)
            yield return null;
    }

    protected override IEnumerator End()
    {
        ResumeActivity();
        yield return base.End();
    }
}
