using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Physicals;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>The step in which the tutor explains the game, and helps the child to feed the first pelican.</summary>
public sealed class MonkeyIntroducesFishingListenUnderstandWord(UITutorialSpots tutorial, FishingActivity activity) : FishingBaseTutorial(tutorial, activity)
{
    private const InGameFlags Done = InGameFlags.FishingActivity_PlayerHasCompleted_MonkeyIntroducesFishingListenUnderstandWord;
    private const int WelcomeLine = 1;
    private const int PelicanLine = 2;
    private const int TapLine = 3;
    private const int PraiseLine = 4;

    public static bool IsEligible => IsUnseen(Done);

    /// <summary>The step in which the child catches the first fish.</summary>
    public PickingAFish PickingAFish1 { get; } = new(tutorial, activity, round: 1);

    /// <summary>Queues the step if the child has not finished it yet and this is a listening game. Returns whether it was queued.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, FishingActivity activity)
    {
        if (!LearningCategorySupported(activity.ActivityData.LearningCategory) || !ApplyTutorialForceSetting(IsEligible))
            return false;
        tutorial.AddSequence(new MonkeyIntroducesFishingListenUnderstandWord(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntil(FishingActivity.ActivityState.FishingRodPlaced);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return LoadScript();
        yield return PlayMonkeyTutorials(Script, [WelcomeLine], fadeBackground: true, monkeyExits: false);
        Tutorial.AddSpot3D(Activity.PelicanManager.CurrentPelican!.Middle);
        yield return GeneralDelay;
        yield return MonkeySpeaks(Script, PelicanLine);
        // Otherwise an eager child could catch the first fish before the tutor asks for it, and he would wait for it for ever.
        Bait.Tutorial = new Bait.TutorialData();
        ResumeActivity();

        yield return WaitUntil(FishingActivity.ActivityState.DoFishing);
        Bait.HaveControl = false;
        SuspendActivity();
        yield return GeneralDelay;
        yield return MonkeySpeaks(Script, TapLine);
        ResumeActivity();
        yield return PickingAFish1.MainSequenceFunc();

        yield return WaitUntil(FishingActivity.ActivityState.PelicanFed);
        Bait.HaveControl = false;
        yield return GeneralDelay;
        SuspendActivity();
        yield return MonkeySpeaks(Script, PraiseLine);
        yield return MonkeyExits(fadeBackground: true);
    }

    protected override IEnumerator End()
    {
        MarkSeen(Done);
        yield return base.End();
    }
}
