using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>The sections of <c>tables/curriculum.json</c> that the curriculum step reads. They fix names and ids that the program relies on.</summary>
internal sealed record CurriculumTable(
    IReadOnlyList<CurriculumTable.LevelRow> ProgressionLevels,
    IReadOnlyList<CurriculumTable.CollectionRow> Collections,
    IReadOnlyList<CurriculumTable.SourceRow> DataSources,
    IReadOnlyList<CurriculumTable.TopicRow> Topics,
    IReadOnlyList<string> ScriptedBooks,
    IReadOnlyList<CurriculumTable.FixedRow> FixedDocuments,
    IReadOnlyList<CurriculumTable.CourseRow> Courses,
    IReadOnlyList<CurriculumTable.ActivityRow> ActivityKinds,
    IReadOnlyList<CurriculumTable.KindRow> DataSourceKinds)
{
    /// <summary>Adds the books that belong to no topic, for lessons, the teacher's library and learning journeys.</summary>
    public CurriculumTable WithBooksWithoutTopic()
    {
        var books = ScriptedBooks.Except(Topics.Select(static topic => topic.BookFolder));
        return this with { DataSources = [.. DataSources, .. books.Select(static book => new SourceRow(book!, null, "TopicStorybook", book!))] };
    }

    /// <summary>The book of a data source, which is named by its topic or, if it has none, by its folder.</summary>
    public TopicRow BookOf(SourceRow source) =>
        Topics.FirstOrDefault(topic => topic.Name == source.Content) ?? new TopicRow(source.Content, source.Content, source.Content);

    /// <summary>A level of the world, such as "A".</summary>
    public sealed record LevelRow(string DocumentId, string ShortName);

    /// <summary>An asset that contains all documents of some types.</summary>
    public sealed record CollectionRow(string AssetKey, IReadOnlyList<string> Documents);

    /// <summary>A rhyme, book or animation that launchers and lessons can start.</summary>
    public sealed record SourceRow(string Name, string? DocumentId, string Group, string Content);

    /// <summary>A topic of the world, with its book if there is one.</summary>
    public sealed record TopicRow(string Name, string BookId, string? BookFolder);

    /// <summary>A document that the program finds by a fixed id.</summary>
    public sealed record FixedRow(string Kind, string DocumentId);

    /// <summary>A course for classrooms.</summary>
    public sealed record CourseRow(string Name, string DocumentId);

    /// <summary>A game, with the name by which lessons start it, or null if they cannot, and the kind of data that it needs.</summary>
    public sealed record ActivityRow(string? CodeSafeName, string? ActivityData);

    /// <summary>A kind of data for activities, with the name that games use for it.</summary>
    public sealed record KindRow(string Name, string ActivityData);
}
