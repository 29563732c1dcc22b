using System.Collections.Generic;
using System.IO;
using GameEngine;
using Tech.Engine;

namespace Client;

/// <summary>Loads the table that maps asset keys to files, which depends on the teaching culture.</summary>
public static class AssetMappings
{
    private const string BritishEnglish = "en-UK";

    private static TextAsset? _table;

    /// <summary>The culture whose table <see cref="Initialize"/> loads: "en-UK" or "en-US".</summary>
    public static string TeachingCultureString { get; set; } = BritishEnglish;

    /// <summary>Installs the culture's table in <see cref="Asset"/>, unless it is already in use.</summary>
    /// <exception cref="InvalidDataException">The table is missing or corrupt; the previous one stays in use.</exception>
    public static void Initialize()
    {
        var path = "BuildInfo/Internals/assetmappings" + TeachingCultureString;
        var table = ContentPack.Load<TextAsset>(path) ?? throw new InvalidDataException($"There are no asset mappings at \"{path}\"");
        if (table == _table)
            return;
        var mappings = (Dictionary<object, string[]>)ObjectSerialize.DeSerialize(table.Bytes);
        Asset.SetAssetMappings(mappings, TeachingCultureString);
        _table = table;
    }
}
