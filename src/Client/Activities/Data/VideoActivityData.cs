using Client.Account;
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>The addresses of a video in three qualities.</summary>
public sealed class VideoActivityData(VideoDataSourceDocument document) : ActivityData
{
    private readonly TeachingTranslatable<string>? _displayNames = document.DisplayName;

    public override string? DisplayName => _displayNames?.Current();

    /// <summary>The address that is played, whatever the connection.</summary>
    public string URL => StandardDefinitionURL;

    public string StandardDefinitionURL { get; } = CDNResolver.Resolve(document.StandardDefinitionURL);

    /// <summary>Not used at present.</summary>
    public string HighDefinitionURL { get; } = CDNResolver.Resolve(document.HighDefinitionURL);

    /// <summary>Not used at present.</summary>
    public string UltraHighDefinitionURL { get; } = CDNResolver.Resolve(document.UltraHighDefinitionURL);
}
