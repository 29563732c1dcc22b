using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using GameEngine;
using Tech.General;

namespace Tech.Engine;

public static partial class Asset
{
    /// <summary>The folder that precedes the path of an asset in <c>AssetBundleManager</c>.</summary>
    public const string BundleFolder = @"Assets\ResourcesRaw\";
    private const string LocalisedFolder = "Localised";

    /// <summary>The files for each asset key. A file that is requested only by path has its path as key.</summary>
    public static IReadOnlyDictionary<object, string[]> Mappings { get; private set; } = new Dictionary<object, string[]>();

    /// <summary>Maps a culture-neutral path to the file for the current teaching culture.</summary>
    public static IReadOnlyDictionary<string, string> LocalisedAssetMappings { get; private set; } = new Dictionary<string, string>();

    /// <summary>Whether all assets except shaders load from bundles.</summary>
    /// <remarks>Start-up switches it on if the build has bundles, and nothing switches it off again.</remarks>
    public static bool UseAssetBundles { get; set; }

    /// <param name="teachingCultureString">Not used: the mappings are those of one teaching culture.</param>
    public static void SetAssetMappings(Dictionary<object, string[]> mappings, string teachingCultureString)
    {
        var localised = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var path in mappings.Values.SelectMany(static paths => paths))
        {
            if (path.Contains($"/{LocalisedFolder}/"))
                localised[WithoutCulture(path)] = path;
        }

        Mappings = mappings;
        LocalisedAssetMappings = localised;
    }

    /// <summary>Whether a file is in the mappings, ignoring case. Scans the whole table.</summary>
    public static bool MappingExists(string path) => KeyOfFile(path) != null;

    /// <summary>Whether any mapped file is in a folder, matching case. Scans the whole table.</summary>
    public static bool MappingFolderExists(string pathToFolder) =>
        Mappings.Values.Any(paths => paths.Any(path => path.StartsWith(pathToFolder, StringComparison.Ordinal)));

    /// <summary>Returns the full name of the key to which a file belongs, or null. Not used at present.</summary>
    public static string? GetAssetKey(string path) => KeyOfFile(path) switch
    {
        null => null,
        Enum key => $"{key.GetType().FullName}.{key}",
        var key => key.ToString(),
    };

    /// <summary>Returns the first of a key's files that can hold an asset of this type.</summary>
    public static string GetPathForType<T>(object key) where T : EngineObject
    {
        var paths = Mappings[key];
        if (typeof(T) == typeof(EngineObject))
            return paths[0];
        var endings = AssetEndings.Of(typeof(T)) ?? throw new InvalidOperationException($"requested type: {typeof(T)} key: {key}");
        return Array.Find(paths, path => endings.Any(ending => path.EndsWith(ending, StringComparison.Ordinal)))
            ?? throw new InvalidOperationException($"No file of the key {key} holds a {typeof(T).Name}");
    }

    /// <summary>Returns the path by which a key is loaded, in the form that its source expects.</summary>
    public static string GetMapping<T>(object key, bool withExtension = false) where T : EngineObject
    {
        if (TextureParts.Parts.TryGetValue(key, out var part))
            return part.Texture;
        var path = GetPathForType<T>(key);
        if (LoadTypeFromAssetBundle<T>() && UseAssetBundles)
            return BundleFolder + path;
        return withExtension ? path : PathHelper.GetFileNameAndPathWithoutExtension(path);
    }

    public static bool LoadTypeFromAssetBundle<T>() where T : EngineObject => typeof(T) != typeof(Shader);

    private static object? KeyOfFile(string path) =>
        Mappings.FirstOrDefault(pair => pair.Value.Contains(path, StringComparer.OrdinalIgnoreCase)).Key;

    // The folder below "Localised" names the culture.
    private static string WithoutCulture(string path)
    {
        var names = path.Split('/').ToList();
        for (var index = names.IndexOf(LocalisedFolder); index >= 0; index = names.IndexOf(LocalisedFolder))
            names.RemoveRange(index, Math.Min(2, names.Count - index));
        return string.Join('/', names);
    }
}
