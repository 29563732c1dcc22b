using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Engine;
using Tech.General;

namespace Client.GameData.Common;

/// <summary>The words for which one chunk of a lesson shows other pictures than the usual ones.</summary>
/// <remarks>A chunk is the curriculum document with which an activity is played. Only the lesson player loads the table.</remarks>
public sealed class OverridenPictureData
{
    public const Assets.TeacherPlatform TextAsset = Assets.TeacherPlatform.OverridenPictures;

    private static Dictionary<Guid, OverridenPictureData>? _master;

    private readonly Dictionary<string, AssetData> _assetDataList = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The types of asset that a picture can have.</summary>
    public enum AssetType
    {
        Texture2D = 0,
        Sprite = 1,
    }

    /// <summary>Loads the table, unless it has been loaded before.</summary>
    public static IEnumerator Initialize(Scope scope)
    {
        if (_master != null)
            yield break;
        var table = Asset.LoadAsync<GameEngine.TextAsset>(TextAsset, scope);
        yield return table;
        yield return ParseData(table.Value, scope);
    }

    /// <summary>A routine that reads the table in one step. A row without a chunk belongs to the chunk of the row above.</summary>
    /// <param name="textAsset">The table as CSV.</param>
    /// <param name="scope">Not used: the caller has loaded the table.</param>
    public static IEnumerator ParseData(GameEngine.TextAsset textAsset, Scope scope)
    {
        var chunks = new Dictionary<Guid, OverridenPictureData>();
        // The rows above a faulty one count, and the table is not read again.
        _master = chunks;
        OverridenPictureData? chunk = null;
        foreach (var row in CsvParser.Parse<DataBuffer>(textAsset.Text))
        {
            if (!string.IsNullOrEmpty(row.ChunkGuid) && !chunks.TryGetValue(Guid.Parse(row.ChunkGuid), out chunk))
            {
                chunk = new OverridenPictureData();
                chunks[Guid.Parse(row.ChunkGuid)] = chunk;
            }

            if (chunk == null)
                continue;
            var key = AssemblyUtil.EnumParseOrNull(typeof(OverridenPictureData), row.AssetKey);
            Assert.NotNull(key, "No asset found for ' {0}'.", row.AssetKey);
            chunk._assetDataList[row.Word] = new AssetData(key, row.AssetType == nameof(AssetType.Sprite) ? AssetType.Sprite : AssetType.Texture2D);
        }

        yield break;
    }

    public static OverridenPictureData? GetBy(Guid chunk) => _master?.GetValueOrDefault(chunk);

    public AssetData? GetAssetData(string word) => _assetDataList.GetValueOrDefault(word);

    /// <summary>The key and type of a picture.</summary>
    public sealed record AssetData(object assetKey, AssetType assetType);

    /// <summary>One row of the table.</summary>
    private sealed class DataBuffer
    {
        public string ChunkGuid { get; set; } = "";

        public string Word { get; set; } = "";

        public string AssetKey { get; set; } = "";

        public string AssetType { get; set; } = "";
    }
}
