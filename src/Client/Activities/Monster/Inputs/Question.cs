using System.Collections.Generic;
using Client.Activities.Monster.Inputs.Voice;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Monster.Inputs;

/// <summary>Judges the answers of a round, and keeps track of how much of a spelled word has been found.</summary>
public sealed class Question(MonsterActivity activity, CurriculumWord curriculumWord, List<CurriculumPhonic>? phonics)
    : ActivityBeat<MonsterActivity>(activity)
{
    public CurriculumWord CurriculumWord { get; } = curriculumWord;

    /// <summary>The phonics of the word; null unless the child spells it.</summary>
    public List<CurriculumPhonic>? Phonics { get; } = phonics;

    /// <summary>The number of phonics that have been answered correctly.</summary>
    public int Progress { get; private set; }

    public bool Complete { get; private set; }

    /// <summary>Not used at present.</summary>
    public bool MistakesWereMade { get; private set; }

    /// <summary>Judges an answer, and advances if it is correct.</summary>
    public bool Answer(Answer answer)
    {
        if (!IsCorrect(answer))
        {
            MistakesWereMade = true;
            return false;
        }

        if (answer.PhonemeAnswer == null)
        {
            Complete = true;
            return true;
        }

        Progress++;
        Complete = Progress == Phonics!.Count;
        return true;
    }

    /// <param name="progress">The position at which a phonic has to fit; by default <see cref="Progress"/>.</param>
    public bool IsCorrect(Answer answer, int? progress = null) => answer switch
    {
        VoiceAnswer spoken => spoken.IsCorrect,
        { PhonemeAnswer: { } phoneme } => IsNextPhoneme(phoneme, progress ?? Progress),
        _ => answer.CurriculumWord == CurriculumWord,
    };

    public bool IsNextPhoneme(PhonemeAnswer phonemeAnswer, int progress) =>
        progress < Phonics?.Count && phonemeAnswer.Equals(new PhonemeAnswer(Phonics[progress]));
}
