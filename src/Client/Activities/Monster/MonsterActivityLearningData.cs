using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Monster;

/// <summary>Hands out the words of one monster game in their order, one for each round.</summary>
public sealed class MonsterActivityLearningData(MonsterActivity activity) : ActivityBeat<MonsterActivity>(activity)
{
    private int _itemsReturned;

    public List<CurriculumWord?> CurriculumWords { get; set; } = [];

    /// <summary>Whether no round is left.</summary>
    public bool IsFinished => NextWord == null;

    private CurriculumWord? NextWord => _itemsReturned < MonsterActivitySettings.MaximumRound
        ? CurriculumWords.OfType<CurriculumWord>().ElementAtOrDefault(_itemsReturned)
        : null;

    public void SetLearningDataCollection(List<CurriculumWord?> curriculumWords) => CurriculumWords = curriculumWords;

    /// <summary>Takes the next word. Null entries, which stand for learning elements that are not words, are skipped.</summary>
    /// <returns>False after the last round, or when the list has run out.</returns>
    public bool GetNextWord([NotNullWhen(true)] out CurriculumWord? word)
    {
        word = NextWord;
        if (word == null)
            return false;

        _itemsReturned++;
        return true;
    }

    /// <summary>Does nothing: the main loop reports results to the learning tracker itself.</summary>
    public void RegisterResult(ICurriculumDocument document, bool result)
    {
    }
}
