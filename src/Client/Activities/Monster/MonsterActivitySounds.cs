using Tech.Flow;

namespace Client.Activities.Monster;

/// <summary>Makes sure that only one word or phoneme is heard at a time.</summary>
public sealed class MonsterActivitySounds(MonsterActivity activity) : ActivityBeat<MonsterActivity>(activity)
{
    private Transient? _currentlyVocalisedWord;

    public bool IsVocalisingWord => IsNotNullAndNotDeleted(_currentlyVocalisedWord);

    public Transient? GetVocalisingWord => _currentlyVocalisedWord;

    public void ReplaceCurrentlyVocalisedWord(Transient word)
    {
        _currentlyVocalisedWord?.Delete();
        _currentlyVocalisedWord = word;
    }
}
