using Client.Activities.Common.UITutorial;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>Explains the first game, offers to do so again after a hard one, and always stands by to encourage.</summary>
public sealed class FishingTutorial : UIActivityTutorialSpots
{
    private readonly FishingActivity _activity;

    public FishingTutorial(FishingActivity activity)
    {
        _activity = activity;
        if (activity.ActivityData.LearningCategory != TrackedLearningCategory.ListenUnderstandWord)
            return;
        if (TutorialSequence.ApplyTutorialForceSetting(MonkeyIntroducesFishingListenUnderstandWord.IsEligible))
            AddSequence(new MonkeyIntroducesFishingListenUnderstandWord(this, activity));
        else if (FishingBaseTutorial.IsStruggling)
            AddSequence(new MonkeyOffersFishingTutorial(this, activity));
    }

    protected override void OnSequenceEmpty()
    {
        base.OnSequenceEmpty();
        if (SequenceCurrent != null)
            return;
        AddSequence(new MonkeyEncouragesFishing(this, _activity));
        NextSequence();
    }
}
