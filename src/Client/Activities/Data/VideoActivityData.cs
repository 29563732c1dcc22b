using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>One video in three qualities.</summary>
public sealed class VideoActivityData(VideoDataSourceDocument document) : ActivityData
{
    private readonly TeachingTranslatable<string>? _displayNames = document.DisplayName;

    public override string? DisplayName => _displayNames?.Now();

    public string? URL => StandardDefinitionURL;

    public string? StandardDefinitionURL { get; } = document.StandardDefinitionURL;

    public string? HighDefinitionURL { get; } = document.HighDefinitionURL;

    public string? UltraHighDefinitionURL { get; } = document.UltraHighDefinitionURL;
}
