/*
 * Connects the curriculum to the content steps: Run reads the table and hands it to a new
 * CurriculumBuild, whose collected state serves that run only.
 */
using System;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the documents of the curriculum, their recordings, and the mappings from documents to recordings and pictures.</summary>
public sealed class CurriculumStep : IContentStep
{
    public const string Table = "tables/curriculum.json";

    public string Name => "curriculum";

    /// <summary>
    /// The version of the speech clips is part of the number, so raising it from 2 to 3 moves this
    /// one from 364 to 464.
    /// </summary>
    public int Version => (SpeechClipBuilder.Version * 100) + 164;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) =>
        file is WordCatalog.File or SimilarWordTable.File || file.StartsWith(LessonBuilder.Folder, StringComparison.Ordinal) ? "curriculum" : null;

    public void Run(ContentContext context) => new CurriculumBuild(context, ReadTable(context)).Run();

    /// <summary>
    /// Books without a topic are added on reading, so callers find them among the data sources.
    /// </summary>
    internal static CurriculumTable ReadTable(ContentContext context) =>
        context.ReadJson<CurriculumTable>(Table).WithBooksWithoutTopic();
}
