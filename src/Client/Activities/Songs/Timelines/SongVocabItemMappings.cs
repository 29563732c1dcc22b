using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Songs.Timelines;

/// <summary>The item mappings file of one song type: the assets of every item name.</summary>
public sealed class SongVocabItemMappings(SongType songType)
{
    public const string UnformattedDataFileProjectPath = "Resources/Activities/Songs_New/{0}/Data/SongItemMappings.bytes";
    public const string Filename = "SongItemMappings";
    public const string UnformattedSongItemMappingsEnum = "Client.Assets.Activities.SongsNew.{0}.Data";

    /// <summary>The mappings that were loaded last; null if their file was malformed.</summary>
    public static SongVocabItemMappings? LoadedMappings { get; private set; }

    public Dictionary<string, SongVocabItemMapping> Mappings { get; } = [];

    public List<string> AllTags { get; } = [];

    public SongType SongType { get; private set; } = songType;

    /// <summary>Loads the built-in file. If it is malformed, an error is logged and the future ends without a value.</summary>
    public static Future<SongVocabItemMappings> LoadEngineAsync(Scope scope, SongType song)
    {
        var keyType = typeof(SongVocabItemMappings).Assembly.GetType(string.Format(UnformattedSongItemMappingsEnum, song), throwOnError: true)!;
        var result = new Future<SongVocabItemMappings>();
        Asset.LoadAsync<TextAsset>(Enum.Parse(keyType, Filename), scope, file => Deliver(result, file));
        return result;
    }

    public static SongVocabItemMappings LoadFromStream(Stream stream)
    {
        using var reader = new BinaryReader(stream, Encoding.UTF8, leaveOpen: true);
        var loaded = new SongVocabItemMappings(default);
        for (var left = reader.ReadInt32(); left > 0; left--)
            loaded.Mappings[reader.ReadString()] = SongVocabItemMapping.Load(reader);
        for (var left = reader.ReadInt32(); left > 0; left--)
            loaded.AllTags.Add(reader.ReadString());
        loaded.SongType = Enum.Parse<SongType>(reader.ReadString());
        return loaded;
    }

    /// <summary>The path of the file that authoring tools edit.</summary>
    public static string GetDataFilePath(SongType song) => $"{Application.ProgramFolder}/{string.Format(UnformattedDataFileProjectPath, song)}";

    /// <summary>Reads the authoring file, or creates an empty one. Not used at present.</summary>
    public static SongVocabItemMappings LoadOrCreate(SongType song)
    {
        var path = GetDataFilePath(song);
        if (File.Exists(path))
        {
            using var file = File.OpenRead(path);
            LoadedMappings = LoadFromStream(file);
            return LoadedMappings;
        }

        LoadedMappings = new SongVocabItemMappings(song);
        LoadedMappings.Save();
        return LoadedMappings;
    }

    /// <summary>Writes the authoring file.</summary>
    public void Save()
    {
        var path = GetDataFilePath(SongType);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = File.Create(path);
        Save(file);
    }

    public void Save(Stream stream)
    {
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(Mappings.Count);
        foreach (var (itemName, item) in Mappings)
        {
            writer.Write(itemName);
            item.Save(writer);
        }

        writer.Write(AllTags.Count);
        AllTags.ForEach(writer.Write);
        writer.Write(SongType.ToString());
    }

    /// <summary>The mappings of an item name; none when it has no entry.</summary>
    public IReadOnlyList<SongItemMapping> MappingsOf(string itemName) => Mappings.GetValueOrDefault(itemName)?.ItemMappings ?? [];

    private static void Deliver(Future<SongVocabItemMappings> result, TextAsset file)
    {
        // The mappings of the previous song must not be used for this one.
        LoadedMappings = null;
        try
        {
            LoadedMappings = LoadFromStream(new MemoryStream(file.Bytes));
        }
        catch (Exception exception)
        {
            Log.Error($"Failed to read {Filename}: {exception}");
            result.Delete();
            return;
        }

        result.Value = LoadedMappings;
    }
}
