using System.Collections.Generic;

namespace WrenfoldTools.Lessons;

/// <summary>What <c>tables/curriculum.json</c> fixes about the content.</summary>
internal sealed record CurriculumTable(
    IReadOnlyList<CurriculumTable.LevelRow> ProgressionLevels,
    IReadOnlyList<CurriculumTable.CollectionRow> Collections,
    IReadOnlyList<CurriculumTable.SourceRow> DataSources,
    IReadOnlyList<CurriculumTable.TopicRow> Topics,
    IReadOnlyList<CurriculumTable.FixedRow> FixedDocuments,
    IReadOnlyList<CurriculumTable.CourseRow> Courses,
    IReadOnlyList<CurriculumTable.ActivityRow> ActivityKinds,
    IReadOnlyList<CurriculumTable.KindRow> DataSourceKinds)
{
    public sealed record LevelRow(string DocumentId, string ShortName);

    public sealed record CollectionRow(string AssetKey, IReadOnlyList<string> Documents);

    public sealed record SourceRow(string Name, string DocumentId, string Group, string Content);

    public sealed record TopicRow(string Name, string BookId, string? BookFolder);

    public sealed record FixedRow(string Kind, string DocumentId);

    public sealed record CourseRow(string Name, string DocumentId);

    public sealed record ActivityRow(string? CodeSafeName, string? ActivityData);

    public sealed record KindRow(string Name, string ActivityData);
}
