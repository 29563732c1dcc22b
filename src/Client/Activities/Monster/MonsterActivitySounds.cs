using Tech.Flow;

namespace Client.Activities.Monster;

/// <summary>Makes sure that only one word or phoneme is heard at a time.</summary>
public sealed class MonsterActivitySounds(MonsterActivity activity) : ActivityBeat<MonsterActivity>(activity)
{
    /// <summary>Not used at present.</summary>
    public bool IsVocalisingWord => IsNotNullAndNotDeleted(GetVocalisingWord);

    public Transient? GetVocalisingWord { get; private set; }

    public void ReplaceCurrentlyVocalisedWord(Transient word)
    {
        GetVocalisingWord?.Delete();
        GetVocalisingWord = word;
    }
}
