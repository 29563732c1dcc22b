using System;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform;

/// <summary>Loads the assets of curriculum documents, and converts the paths of assets.</summary>
public static class CurriculumAssetMapExtensions
{
    private static readonly string[] CultureFolders = ["Localised/en-UK/", "Localised/en-US/"];

    /// <summary>Returns an asset's source path. An authoring tool could set this; the default returns "". Not used at present.</summary>
    public static Func<EngineObject, string> ProjectPath { get; set; } = static _ => "";

    public static Future<TMappingInstance> LoadAssets<TMapping, TMappingInstance>(this ICurriculumDocument document, Scope? scope)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance => CurriculumAssetMap.LoadAssets<TMapping, TMappingInstance>(document, scope);

    public static string ConvertToAssetPath(EngineObject? asset) => asset.Exists() ? StripLocalisationPath(ProjectPath(asset)) : "";

    /// <summary>Removes the culture folder from a path, so that the current culture's can be inserted when loading.</summary>
    [return: NotNullIfNotNull(nameof(path))]
    public static string? StripLocalisationPath(string? path) =>
        CultureFolders.FirstOrDefault(folder => path?.Contains(folder, StringComparison.Ordinal) == true) is { } culture
            ? path!.Replace(culture, "", StringComparison.Ordinal)
            : path;
}
