using Client.Activities.Common.UITutorial;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>Explains the first game, offers to do so again after a hard one, and always stands by to encourage.</summary>
public sealed class FishingTutorial : UIActivityTutorialSpots
{
    private readonly FishingActivity _activity;

    public FishingTutorial(FishingActivity activity)
    {
        _activity = activity;
        MonkeyIntroducesFishingListenUnderstandWord.TryAdd(this, activity);
        MonkeyOffersFishingTutorial.TryAdd(this, activity);
        MonkeyEncouragesFishing.TryAdd(this, activity);
    }

    protected override void OnSequenceEmpty()
    {
        base.OnSequenceEmpty();
        if (MonkeyEncouragesFishing.TryAdd(this, _activity))
            NextSequence();
    }
}
