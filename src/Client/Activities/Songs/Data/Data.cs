using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using SongParameters = System.Collections.Generic.Dictionary<string, System.Collections.Generic.Dictionary<string, System.Collections.Generic.List<string>>>;

namespace Client.Activities.Songs.Legacy.Data;

/// <summary>Reads and writes the song data file: one chunk for each song, and the word list of each song parameter.</summary>
public static class Data
{
    /// <summary>Not used at present.</summary>
    public const string LocalPath = @"Activities\Songs\SongsData";

    public const string EnginePath = @"Activities\Songs\SongsData.bytes";

    /// <summary>The path of the file that <see cref="Save()"/> writes. Not used at present.</summary>
    public static string EditorPath =>
        Directory.GetCurrentDirectory().Contains("EngineProject", StringComparison.Ordinal) ? @"Assets\Resources\" + EnginePath : "SongsData.bytes";

    /// <summary>The chunks in file order; null until the first load.</summary>
    public static List<LegacySongSerializableChunk>? ChunkMaster { get; private set; }

    /// <summary>The ordered item names by song and parameter; null until the first load.</summary>
    public static SongParameters? Parameters { get; private set; }

    /// <summary>Loads the built-in file. The future always completes. If the file is broken, an error is logged and the value is false.</summary>
    public static Future<bool> LoadAsync()
    {
        var loaded = new Future<bool>("Load SongsData");
        Asset.LoadAsync<TextAsset>(EnginePath, assetLoaded: file => loaded.Value = TryLoad(file));
        return loaded;
    }

    /// <summary>Replaces the chunks and parameters. If the stream is broken, this throws and changes nothing.</summary>
    public static void Load(Stream stream)
    {
        using var reader = new BinaryReader(stream, Encoding.UTF8, leaveOpen: true);
        var chunks = new List<LegacySongSerializableChunk>();
        for (var left = reader.ReadInt32(); left > 0; left--)
            chunks.Add(LegacySongSerializableChunk.Load(reader));
        Parameters = LoadParameters(reader);
        ChunkMaster = chunks;
    }

    /// <summary>Writes the loaded data to <see cref="EditorPath"/>. Not used at present.</summary>
    public static void Save()
    {
        using var file = File.Create(EditorPath);
        Save(file, ChunkMaster ?? [], Parameters ?? []);
    }

    public static void Save(Stream stream, IReadOnlyList<LegacySongSerializableChunk> chunks, SongParameters parameters)
    {
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(chunks.Count);
        foreach (var chunk in chunks)
            chunk.Save(writer);
        SaveParameters(writer, parameters);
    }

    public static LegacySongSerializableChunk? GetSongData(Guid songId) => ChunkMaster!.Find(chunk => chunk.Guid == songId);

    /// <summary>The value of the music's parameter for an item: its position in the list, counted from 1, or 0 if it is not listed.</summary>
    public static int GetParameterItemID(string song, string param, string item) => Parameters![song][param].IndexOf(item) + 1;

    public static string GetRandomItem(string song, string param, List<string>? exclude = null) => Rand.RandomItem(Parameters![song][param], exclude);

    /// <summary>Reads the parameter section. Of a song or parameter that occurs twice, the last entry is kept.</summary>
    public static SongParameters LoadParameters(BinaryReader reader)
    {
        var songs = new SongParameters();
        for (var songsLeft = reader.ReadInt32(); songsLeft > 0; songsLeft--)
        {
            var parameters = songs[reader.ReadString()] = [];
            for (var parametersLeft = reader.ReadInt32(); parametersLeft > 0; parametersLeft--)
            {
                var items = parameters[reader.ReadString()] = [];
                for (var itemsLeft = reader.ReadInt32(); itemsLeft > 0; itemsLeft--)
                    items.Add(reader.ReadString());
            }
        }

        return songs;
    }

    public static void SaveParameters(BinaryWriter writer, SongParameters songs)
    {
        writer.Write(songs.Count);
        foreach (var (song, parameters) in songs)
        {
            writer.Write(song);
            writer.Write(parameters.Count);
            foreach (var (parameter, items) in parameters)
            {
                writer.Write(parameter);
                writer.Write(items.Count);
                items.ForEach(writer.Write);
            }
        }
    }

    private static bool TryLoad(TextAsset file)
    {
        try
        {
            Load(new MemoryStream(file.Bytes));
            return true;
        }
        catch (Exception exception) when (exception is IOException or FormatException)
        {
            Log.Error($"Failed to read {EnginePath}: {exception.Message}");
            return false;
        }
    }
}
