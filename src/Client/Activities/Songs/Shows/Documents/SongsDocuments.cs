using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>All song documents of the program, by name.</summary>
public static class SongsDocuments
{
    public const string LocalPath = "Activities/Songs/SongsDocuments";
    public const string EnginePath = "Activities/Songs/SongsDocuments.json";

    /// <summary>The path of the authoring tool's file. Not used at present.</summary>
    public const string ToolPath = "../../../../EngineProject/Assets/Resources/Activities/Songs/SongsDocuments.json";

    private static OrderedDictionary<string, SongsDocument> _documents = [];

    /// <summary>Not used at present.</summary>
    public static List<string> DocumentNames => [.. _documents.Keys];

    /// <summary>Loads the built-in file.</summary>
    /// <returns>A future that always completes; its value is false if the file could not be read.</returns>
    public static Future<bool> LoadAsync()
    {
        var result = new Future<bool>("Load Songs Documents");
        var file = Asset.LoadAsyncUnmanaged<TextAsset>(EnginePath);
        file.Deleted += _ => result.Value = TryLoad(file);
        return result;
    }

    /// <summary>Reads the file of the authoring tool, which is created if it is missing. Not used at present.</summary>
    public static void Load()
    {
        using var stream = File.Open(ToolPath, FileMode.OpenOrCreate);
        Load(stream);
    }

    /// <summary>Replaces the collection. A broken document is an error and leaves the collection as it was.</summary>
    /// <returns>False, with nothing changed, if the text is not valid JSON.</returns>
    public static bool Load(Stream stream)
    {
        if (Decode(stream) is not { } root)
            return false;
        var documents = new OrderedDictionary<string, SongsDocument>();
        foreach (var member in ((JObject)root).Properties())
        {
            var document = SongsDocument.Load((JObject)member.Value);
            documents[document.Name] = document;
        }

        _documents = documents;
        return true;
    }

    /// <summary>Writes the file of the authoring tool. Not used at present.</summary>
    public static void Save()
    {
        using var stream = File.Create(ToolPath);
        Save(stream, _documents);
    }

    /// <summary>Writes documents in the format of the file, each as a member named after its key.</summary>
    public static void Save(Stream stream, IEnumerable<KeyValuePair<string, SongsDocument>> documents)
    {
        var root = new JObject(documents.Select(static entry => new JProperty(entry.Key, entry.Value.ToObject())));
        using var writer = new StreamWriter(stream, leaveOpen: true);
        writer.Write(root.ToString(Formatting.Indented));
    }

    public static SongsDocument? GetByName(string name) => _documents.GetValueOrDefault(name);

    public static bool Contains(string name) => _documents.ContainsKey(name);

    /// <summary>Not used at present.</summary>
    public static bool isExisted(SongsDocument doc) => Contains(doc.Name);

    /// <summary>Not used at present.</summary>
    public static void Upsert(SongsDocument doc) => _documents[doc.Name] = doc;

    /// <summary>Not used at present.</summary>
    public static void Remove(SongsDocument doc) => _documents.Remove(doc.Name);

    private static bool TryLoad(Future<TextAsset> file)
    {
        try
        {
            if (Load(new MemoryStream(file.Value.Bytes)))
                return true;
            Log.Error($"{EnginePath} is missing or is not valid JSON.");
        }
        catch (Exception exception)
        {
            Log.Error($"{EnginePath} can't be read: {exception}");
        }

        return false;
    }

    private static JToken? Decode(Stream stream)
    {
        using var reader = new JsonTextReader(new StreamReader(stream, leaveOpen: true)) { DateParseHandling = DateParseHandling.None };
        try
        {
            return JToken.ReadFrom(reader) is { Type: not JTokenType.Null } root ? root : null;
        }
        catch (JsonReaderException)
        {
            return null;
        }
    }
}
