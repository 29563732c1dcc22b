using System.Collections.Generic;
using System.IO;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client;

/// <summary>Reads the table that leads from asset keys to files, which differs with the kind of English that is taught.</summary>
public static class AssetMappings
{
    private const string BritishEnglish = "en-UK";

    /// <summary>"en-UK" or "en-US"; <see cref="Initialize"/> reads the table of it.</summary>
    public static string TeachingCultureString { get; set; } = BritishEnglish;

    /// <exception cref="InvalidDataException">The table is missing or damaged; the former one stays.</exception>
    public static void Initialize()
    {
        var path = "BuildInfo/Internals/assetmappings" + TeachingCultureString;
        var table = ContentPack.Load<TextAsset>(path) ?? throw new FileNotFoundException($"There are no asset mappings at \"{path}\"");
        Asset.SetAssetMappings((Dictionary<object, string[]>)ObjectSerialize.DeSerialize(table.Bytes), TeachingCultureString);
    }

    static AssetMappings() => StaticState.Register(static () => TeachingCultureString = BritishEnglish);
}
