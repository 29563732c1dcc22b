using System;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform;
using Velmont.Curriculum.Data.Objects;

namespace Client.Screens.LearningJourney;

/// <summary>What the school has assigned to the child for its journey. What the curriculum does not know is left out.</summary>
public sealed class LearningJourneyActivityData
{
    public LearningJourneyActivityData()
    {
        var journey = Pellora.WorldService!.Account?.LearningJourney;
        AssignedAt = journey?.CreatedAt;
        Sources = [.. (journey?.ActivityDataSources ?? []).Distinct().Select(Find).OfType<CurriculumObject>()];
        CurriculumWords = [.. Sources.SelectMany(WordsOf).OfType<CurriculumWord>().Distinct()];
    }

    public DateTime? AssignedAt { get; }

    /// <summary>Lists of words, topics, lists for phonics, songs and rhymes.</summary>
    public List<CurriculumObject> Sources { get; }

    public List<CurriculumWord> CurriculumWords { get; }

    public bool IsEmpty() => CurriculumWords.Count == 0 && !Sources.OfType<CurriculumTopic>().Any();

    private static object? Find(Guid id) => CollectionManager.CurriculumObjects.TryGet(id.ToString(), out var source) ? source : null;

    private static IEnumerable<CurriculumWord?> WordsOf(CurriculumObject source) => source switch
    {
        CurriculumWordList list => list.Words.AsEnumerable(),
        CurriculumLetsCount counting => counting.Words,
        CurriculumTopic topic => CollectionManager.CurriculumWordCollection.GetByTopic(topic.Topic),
        _ => [],
    };
}
