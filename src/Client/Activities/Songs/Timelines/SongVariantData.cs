using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using SheetKeys = Client.Assets.Activities.SongsNew.Data;

namespace Client.Activities.Songs.Timelines;

/// <summary>One row of the songs sheet: a song with its scene and the six items of each parameter.</summary>
public sealed class SongVariantData
{
    /// <summary>Not used at present.</summary>
    public const string ResourcesRelativeSongsDataCSVDataPath = @"Activities\Songs_New\Data\SongsData";

    /// <summary>Not used at present.</summary>
    public const string ResourcesRelativeFMODParameterDataCSVDataPath = @"Activities\Songs_New\Data\FMODParameterData";

    public const string UndefinedSongName = "Undefined";

    /// <summary>The number of items that a song offers.</summary>
    public const int SlotCount = 6;

    /// <summary>The first character of an item that is drawn at random.</summary>
    public const char RandomItemMark = '*';

    // The columns of the songs sheet.
    private const int IdCell = 1;
    private const int NameCell = 2;
    private const int SongTypeCell = 3;
    private const int VariantCell = 4;
    private const int VerseCountCell = 5;
    private const int LearningLevelCell = 6;
    private const int FirstParameterCell = 7;
    private const int CellsPerParameter = 2 + SlotCount;

    /// <summary>The song's id; empty when its cell is.</summary>
    public Guid ChunkGuid { get; init; }

    public required string Name { get; init; }

    public SongType Song { get; init; }

    /// <summary>The name of the baked scene.</summary>
    public required string Variant { get; init; }

    /// <summary>The number of verses: at most four, one for each chosen slot of the board.</summary>
    public int NumVerses { get; init; }

    public int LearningLevel { get; init; }

    /// <summary>The parameters of the music. The asset keys of the first one name the pictures on the board.</summary>
    public List<Parameter> Parameters { get; init; } = [];

    /// <summary>Loads and parses both sheets. If they are malformed, an error is logged and the future ends without a value.</summary>
    public static Future<AllSongVariantData> LoadDataAsync(Scope? scope)
    {
        var result = new Future<AllSongVariantData>();
        Asset.LoadAsync<TextAsset>(SheetKeys.SongsData, scope, songs =>
            Asset.LoadAsync<TextAsset>(SheetKeys.FMODParameterData, scope, parameters => Deliver(result, songs, parameters)));
        return result;
    }

    /// <summary>Loads and parses both sheets synchronously; null when the songs sheet is missing. Not used at present.</summary>
    public static AllSongVariantData? LoadData()
    {
        if (ContentPack.Load<TextAsset>(ResourcesRelativeSongsDataCSVDataPath) is not { } songs)
        {
            Log.Error("Failed to load songs data asset at path: " + ResourcesRelativeSongsDataCSVDataPath);
            return null;
        }

        return ParseCSVSheet(songs.Text, ContentPack.LoadOrPlaceholder<TextAsset>(ResourcesRelativeFMODParameterDataCSVDataPath).Text);
    }

    public static AllSongVariantData ParseCSVSheet(string masterSheetData, string fmodParameterSheetData)
    {
        var variants = SplitSheet(masterSheetData).Skip(1)
            .Where(static cells => cells.Length >= FirstParameterCell && cells[SongTypeCell] != UndefinedSongName)
            .Select(ParseRow);
        return new AllSongVariantData([.. variants], ParseParameterSheet(fmodParameterSheetData));
    }

    /// <summary>Reads a cell of the form "item" or "item | asset key".</summary>
    public static void ProcessItemName(string itemData, out string itemName, out string assetKeyName)
    {
        var parts = itemData.Split('|');
        itemName = parts[0].TrimEnd(' ');
        assetKeyName = parts.Length > 1 ? parts[1].TrimStart(' ') : itemName;
    }

    /// <summary>The six item names of each parameter type. The items of parameters that share a type are joined with "_".</summary>
    public Dictionary<string, string[]> GetObjectItemsDictionary()
    {
        var namesByType = new Dictionary<string, string[]>();
        foreach (var parameter in Parameters)
        {
            namesByType[parameter.ParameterType] = namesByType.TryGetValue(parameter.ParameterType, out var names)
                ? [.. names.Zip(parameter.Items, static (name, item) => $"{name}_{item}")]
                : [.. parameter.Items];
        }

        return namesByType;
    }

    /// <summary>The item names of each of the six slots, one for every parameter type.</summary>
    public List<List<string>> GetObjectItemsForParameters()
    {
        var namesByType = GetObjectItemsDictionary().Values;
        return [.. Enumerable.Range(0, SlotCount).Select(slot => namesByType.Select(names => names[slot]).ToList())];
    }

    /// <summary>Not used at present.</summary>
    public List<string> GetObjectItems() => [.. GetObjectItemsDictionary().Values.SelectMany(static names => names)];

    private static void Deliver(Future<AllSongVariantData> result, TextAsset songs, TextAsset parameters)
    {
        AllSongVariantData sheets;
        try
        {
            sheets = ParseCSVSheet(songs.Text, parameters.Text);
        }
        catch (Exception exception)
        {
            Log.Error($"Failed to parse the song sheets: {exception}");
            result.Delete();
            return;
        }

        result.Value = sheets;
    }

    private static string[][] SplitSheet(string sheet) => [.. sheet.Replace("\r", "").Split('\n').Select(static line => line.Split(','))];

    private static SongVariantData ParseRow(string[] cells) => new()
    {
        ChunkGuid = cells[IdCell].Length == 0 ? Guid.Empty : Guid.Parse(cells[IdCell]),
        Name = cells[NameCell],
        Song = ParseSongType(cells[SongTypeCell]),
        Variant = cells[VariantCell],
        NumVerses = int.Parse(cells[VerseCountCell], CultureInfo.InvariantCulture),
        LearningLevel = int.Parse(cells[LearningLevelCell], CultureInfo.InvariantCulture),
        Parameters =
        [
            .. cells[FirstParameterCell..].Chunk(CellsPerParameter)
                .Where(static group => group[0].Length > 0)
                .Select(static group => new Parameter(group[0], group.ElementAtOrDefault(1) ?? "", [.. group.Skip(2)])),
        ],
    };

    // Enum.Parse alone would also accept any number.
    private static SongType ParseSongType(string name) =>
        Enum.IsDefined(typeof(SongType), name) ? Enum.Parse<SongType>(name) : throw new ArgumentException($"'{name}' is not a song type.");

    private static List<FMODParameterInfo> ParseParameterSheet(string sheet)
    {
        var lines = SplitSheet(sheet);
        var parameters = lines[0].Skip(1).Select(static name => new FMODParameterInfo(name)).ToList();
        foreach (var cells in lines.Skip(1))
        {
            for (var column = 1; column < cells.Length; column++)
            {
                if (cells[column].Length == 0)
                    continue;
                ProcessItemName(cells[column], out var itemName, out var assetKeyName);
                parameters[column - 1].FMODOptions.Add(new(itemName, assetKeyName));
            }
        }

        return parameters;
    }

    /// <summary>An audio parameter of a song with its item for each of the six slots.</summary>
    public sealed class Parameter
    {
        public Parameter(string name, string parameterType, string[] items)
        {
            Assert.True(items.Length == SlotCount, "Parameters must contain exactly 6 items.");
            Name = name;
            ParameterType = parameterType;
            Items = [.. items];
            AssetKeys = [.. items];
            for (var slot = 0; slot < SlotCount; slot++)
            {
                if (!items[slot].StartsWith(RandomItemMark))
                    ProcessItemName(items[slot], out Items[slot], out AssetKeys[slot]);
            }
        }

        public string Name { get; }

        /// <summary>The type of the parameter. Parameters of one type together name one item of the scene.</summary>
        public string ParameterType { get; }

        /// <summary>The item names. A random-item selector stands here and in <see cref="AssetKeys"/> until it is resolved.</summary>
        public string[] Items { get; }

        public string[] AssetKeys { get; }
    }
}
