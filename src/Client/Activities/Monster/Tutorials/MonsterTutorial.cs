using Client.Activities.Common.UITutorial;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The tutorial of the monster game. The tutor explains the first round, encourages the child after misses, and offers to explain again.</summary>
public sealed class MonsterTutorial : UIActivityTutorialSpots
{
    private readonly MonsterActivity _activity;

    public MonsterTutorial(MonsterActivity activity)
    {
        _activity = activity;
        MonkeyIntroducesMonsterListenRepeatWord.TryAdd(this, activity);
        MonkeyIntroducesMonsterUnderstandSpeakWord.TryAdd(this, activity);
        MonkeyIntroducesMonsterListenUnderstandWord.TryAdd(this, activity);
        MonkeyIntroducesMonsterSpellingPhonetic.TryAdd(this, activity);
        MonkeyOffersMonsterTutorial.TryAdd(this, activity);
        MonkeyEncouragesTrying.TryAdd(this, activity);
        activity.RoundEnded += OnRoundEnded;
    }

    public override void Cleanup()
    {
        _activity.RoundEnded -= OnRoundEnded;
        base.Cleanup();
    }

    private void OnRoundEnded()
    {
        MonkeyEncouragesTrying.TryAdd(this, _activity);
        NextSequence();
    }
}
