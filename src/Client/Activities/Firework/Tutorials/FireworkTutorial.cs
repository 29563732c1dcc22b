using Client.Activities.Common.UITutorial;

namespace Client.Activities.Firework.Tutorials;

/// <summary>Explains the first show, offers to do so again after a hard one, and is always ready to encourage.</summary>
public sealed class FireworkTutorial : UIActivityTutorialSpots
{
    private readonly FireworkActivity _activity;

    public FireworkTutorial(FireworkActivity activity)
    {
        _activity = activity;
        MonkeyIntroducesFireworks.TryAdd(this, activity);
        MonkeyOffersFireworksTutorial.TryAdd(this, activity);
        MonkeyEncouragesFireworks.TryAdd(this, activity);
    }

    protected override void OnSequenceEmpty()
    {
        if (MonkeyEncouragesFireworks.TryAdd(this, _activity))
            NextSequence();
    }
}
