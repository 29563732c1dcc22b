using System;
using System.Linq;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform;

public static class CurriculumAssetMapExtensions
{
    private static readonly string[] CultureFolders = ["Localised/en-UK/", "Localised/en-US/"];

    /// <summary>Where the source of an asset lies. Only the tools of authors know that: elsewhere it is "".</summary>
    public static Func<EngineObject, string> ProjectPath { get; set; } = static _ => "";

    public static Future<TMappingInstance> LoadAssets<TMapping, TMappingInstance>(this ICurriculumDocument document, Scope? scope)
        where TMapping : CurriculumAssetMapping<TMappingInstance>
        where TMappingInstance : MappingInstance => CurriculumAssetMap.LoadAssets<TMapping, TMappingInstance>(document, scope);

    public static string ConvertToAssetPath(EngineObject? asset) => asset.Exists() ? StripLocalisationPath(ProjectPath(asset)) : "";

    /// <summary>Takes the folder of a culture out of a path: the program puts in that of the moment.</summary>
    public static string StripLocalisationPath(string path) =>
        CultureFolders.FirstOrDefault(folder => path.Contains(folder, StringComparison.OrdinalIgnoreCase)) is { } culture
            ? path.Replace(culture, "", StringComparison.Ordinal)
            : path;
}
