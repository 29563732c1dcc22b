using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Storybook;

// Reads and writes scripts, which are JSON in the content and can also be stored in a binary form.
public sealed partial class ScriptPart
{
    private const string WrittenOutLineBreak = @"\r\n";

    /// <summary>The version of the speech data that was read last, for the writers.</summary>
    private static ushort _version;

    /// <summary>Loads the script of a page. A script that can't be read is logged and comes out empty.</summary>
    /// <param name="key">The asset key of the script's text.</param>
    public static Future<ScriptPart> LoadDataEngine(object key)
    {
        var future = new Future<ScriptPart>();
        var loading = Asset.LoadAsync<TextAsset>(key);
        loading.Deleted += _ =>
        {
            future.SetValue(loading.Available ? ReadOrLog(loading.Value, key) : new ScriptPart());
            if (loading.Available)
                ContentPack.Release(loading.Value);
        };
        return future;
    }

    /// <summary>Reads a script in its JSON form, and closes the stream. Pictures and sounds that the program does not know are left out.</summary>
    /// <returns>Null if the text is empty.</returns>
    public static ScriptPart? LoadDataJSON(Stream stream)
    {
        using var reader = new StreamReader(stream, Encoding.UTF8);
        var text = reader.ReadToEnd();
        if (string.IsNullOrWhiteSpace(text))
            return null;
        return JToken.Parse(text) switch
        {
            JObject page => ParseScriptPartFromObject(page),
            { Type: JTokenType.Null } => null,
            var other => throw new FormatException($"A script must be a JSON object, not {other.Type}"),
        };
    }

    /// <summary>Reads a script from a file. Not used at present.</summary>
    /// <param name="isJSON">Whether the file has the JSON form; otherwise it is binary.</param>
    public static ScriptPart? LoadData(string filePath, bool isJSON)
    {
        using var stream = File.OpenRead(filePath);
        return isJSON ? LoadDataJSON(stream) : LoadDataBinary(stream);
    }

    /// <summary>Not used at present.</summary>
    public static JObject DumpSpeechDataToObject(IEnumerable<ScriptPartSpeechData> parts) => new()
    {
        ["version"] = _version,
        ["speechParts"] = new JArray(parts.Select(static part => part.DumpToObject())),
    };

    /// <summary>Not used at present.</summary>
    public static JArray DumpEnumListToObject(IEnumerable<object> items) =>
        new(items.Select(static item => new JObject { ["itemType"] = item.GetType().FullName, ["itemValue"] = item.ToString() }));

    /// <summary>Writes the first section of the binary form. Not used at present.</summary>
    public static void WriteSpeechData(IReadOnlyCollection<ScriptPartSpeechData> parts, BinaryWriter writer)
    {
        writer.Write(_version);
        writer.Write(parts.Count);
        foreach (var part in parts)
            part.Write(writer);
    }

    /// <summary>Writes the second section of the binary form, the pictures. Not used at present.</summary>
    public static void WriteEnumList(IReadOnlyCollection<object> items, BinaryWriter writer)
    {
        writer.Write(items.Count);
        foreach (var item in items)
        {
            writer.Write(item.GetType().FullName!);
            writer.Write(item.ToString()!);
        }
    }

    private static ScriptPart ReadOrLog(TextAsset text, object key)
    {
        try
        {
            return LoadDataJSON(new MemoryStream(text.Bytes)) ?? new ScriptPart();
        }
        catch (Exception exception)
        {
            Log.Error($"The storybook script {key.GetType().FullName}.{key} can't be read: {exception}");
            return new ScriptPart();
        }
    }

    private static ScriptPart ParseScriptPartFromObject(JObject page)
    {
        var speech = page.Required("speechData");
        _version = ushort.Parse(speech.RequiredText("version"));
        var speechParts = speech.Required("speechParts").Select(ScriptPartSpeechData.ParseFromObject).OfType<ScriptPartSpeechData>();
        var pictures = page.Required("pictureButtons").Select(static item => FindPicture(item.RequiredText("itemType"), item.RequiredText("itemValue")));
        return new ScriptPart
        {
            SpeechParts = [.. speechParts],
            PictureButtons = [.. pictures.OfType<object>()],
            AllowMultipleAnswers = bool.Parse(page.RequiredText("allowAnyAnswer")),
            Text = page.RequiredText("text").Replace(WrittenOutLineBreak, "\n"),
        };
    }

    private static ScriptPart LoadDataBinary(Stream stream)
    {
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        _version = reader.ReadUInt16();
        return new ScriptPart
        {
            SpeechParts = [.. ReadList(reader, ScriptPartSpeechData.Read).OfType<ScriptPartSpeechData>()],
            PictureButtons = [.. ReadList(reader, static reader => FindPicture(reader.ReadString(), reader.ReadString())).OfType<object>()],
            AllowMultipleAnswers = reader.ReadBoolean(),
            SpeechAnswers = ReadList(reader, static reader => reader.ReadString()),
            Text = reader.ReadString(),
        };
    }

    private static List<T> ReadList<T>(BinaryReader reader, Func<BinaryReader, T> readItem)
    {
        var items = new List<T>();
        for (var left = reader.ReadInt32(); left > 0; left--)
            items.Add(readItem(reader));
        return items;
    }

    /// <summary>Returns the asset key of a picture, or null. Each call gives a new object, by which a page tells two equal pictures apart.</summary>
    private static object? FindPicture(string type, string member) =>
        AssemblyUtil.ClassParse(typeof(ScriptPart), type) is { IsEnum: true } keys && Enum.IsDefined(keys, member) ? Enum.Parse(keys, member) : null;
}
