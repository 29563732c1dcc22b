/*
 * Turns the journey assigned to the account into separate lists for each kind of content. The
 * constructor does all the reading: ReadAssignedContent looks up the assigned ids, Add sorts each
 * object that it finds by its type, and AddWords gathers the words from several kinds of source in
 * one list. Without an account or a journey, the lists stay empty and AssignedAt stays null.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Screens.LearningJourney;

/// <summary>The content that the school has assigned for the child's learning journey, sorted by type.</summary>
public sealed class LearningJourneyActivityData
{
    public LearningJourneyActivityData() => ReadAssignedContent();

    public DateTime? AssignedAt { get; private set; }

    public List<CurriculumWord> CurriculumWords { get; private set; } = [];

    public List<WrenfoldTopic> Topics { get; } = [];

    public List<CurriculumNurseryRhyme> NurseryRhymeNames { get; } = [];

    public List<CurriculumPhonicsWordList> PhonicsLevels { get; } = [];

    public List<CurriculumStorybook2> Storybook2Levels { get; } = [];

    public List<CurriculumSong> Songs { get; } = [];

    public List<CurriculumTopicStorybook> TopicStorybooks { get; } = [];

    /// <summary>Returns the curriculum's word with an id, or null if there is none.</summary>
    public static CurriculumWord? GetCurriculumWord(DocumentID id) => CollectionManager.CurriculumObjects.Find<CurriculumWord>(id);

    /// <summary>Whether the journey has neither words nor topics. It then has no activities, even if it contains songs.</summary>
    public bool IsEmpty() => CurriculumWords.Count == 0 && Topics.Count == 0;

    private void ReadAssignedContent()
    {
        if (Pellora.WorldService!.Account?.LearningJourney is not { } journey)
            return;
        AssignedAt = journey.CreatedAt;
        // A missing list of sources counts as empty. Repeated ids are dropped here, because most
        // cases in Add append without looking for duplicates.
        foreach (var id in (journey.ActivityDataSources ?? []).Distinct())
        {
            if (CollectionManager.CurriculumObjects.Find<CurriculumObject>(id) is { } source)
                Add(source);
        }

        // Sources can overlap: if a word list adds two words and a topic adds two, one of them the
        // same, four entries shrink to three.
        CurriculumWords = [.. CurriculumWords.Distinct()];
    }

    private void Add(CurriculumObject source)
    {
        // A source whose type has no case here adds nothing to the journey.
        switch (source)
        {
            case CurriculumWordList list:
                AddWords(list.Words);
                break;
            case CurriculumLetsCount counting:
                AddWords(counting.Words);
                break;
            // A topic counts twice: its words join the common list, and the topic itself is kept,
            // so IsEmpty returns false even for a topic without words.
            case CurriculumTopic topic:
                AddWords(CollectionManager.CurriculumWordCollection.GetByTopic(topic.Topic));
                Topics.Add(topic.Topic);
                break;
            // Rhymes are compared by NurseryRhymeId, since sources with different ids can name the
            // same rhyme; only the first is kept.
            case CurriculumNurseryRhyme rhyme when !NurseryRhymeNames.Exists(other => other.NurseryRhymeId == rhyme.NurseryRhymeId):
                NurseryRhymeNames.Add(rhyme);
                break;
            case CurriculumPhonicsWordList phonics:
                PhonicsLevels.Add(phonics);
                break;
            case CurriculumStorybook2 book:
                Storybook2Levels.Add(book);
                break;
            case CurriculumTopicStorybook book:
                TopicStorybooks.Add(book);
                break;
            case CurriculumSong song:
                Songs.Add(song);
                break;
        }
    }

    /// <summary>
    /// Drops null entries, then looks each word up again by its ID, so that only words found in the
    /// curriculum get in. Of three entries, one null and one with an unknown ID, a single word is
    /// added.
    /// </summary>
    private void AddWords(IEnumerable<CurriculumWord?> words) =>
        CurriculumWords.AddRange(words.OfType<CurriculumWord>().Select(static word => GetCurriculumWord(word.ID)).OfType<CurriculumWord>());
}
