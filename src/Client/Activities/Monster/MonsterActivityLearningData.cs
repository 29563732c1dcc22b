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

    public void SetLearningDataCollection(List<CurriculumWord?> curriculumWords) => CurriculumWords = curriculumWords;

    /// <summary>Takes the next word. Null entries, which stand for learning elements that are not words, are skipped.</summary>
    /// <returns>False after the last round, or when the list has run out.</returns>
    public bool GetNextWord([NotNullWhen(true)] out CurriculumWord? word)
    {
        var hasRoundLeft = _itemsReturned < MonsterActivitySettings.MaximumRound;
        word = hasRoundLeft ? CurriculumWords.OfType<CurriculumWord>().ElementAtOrDefault(_itemsReturned) : null;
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
