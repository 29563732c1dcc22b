using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Nodes;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The source files of sounds, with names relative to the content folder.</summary>
/// <param name="Read">Returns the text of a file, or null if there is none.</param>
/// <param name="ReadBytes">Returns the bytes of a file, or null if there is none.</param>
/// <param name="List">Returns the names of the files in a folder.</param>
public sealed record SoundSources(Func<string, string?> Read, Func<string, byte[]?> ReadBytes, Func<string, IReadOnlyList<string>> List)
{
    /// <summary>The sources as a step of the content build sees them.</summary>
    public static SoundSources Of(ContentContext context) => new(
        file => context.Exists(file) ? context.ReadText(file) : null,
        file => context.Exists(file) ? context.Read(file) : null,
        context.List);

    /// <summary>The sources in a content folder.</summary>
    public static SoundSources In(string contentFolder) => new(
        file => File.Exists(Path.Combine(contentFolder, file)) ? File.ReadAllText(Path.Combine(contentFolder, file)) : null,
        file => File.Exists(Path.Combine(contentFolder, file)) ? File.ReadAllBytes(Path.Combine(contentFolder, file)) : null,
        folder => ListFiles(contentFolder, folder));

    public string ReadRequired(string file) => Read(file) ?? throw new ContentException("the file is missing", file);

    /// <summary>Reads a JSON object, which may contain comments.</summary>
    public JsonObject ReadJson(string file)
    {
        try
        {
            var options = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
            return JsonNode.Parse(ReadRequired(file), null, options) as JsonObject
                ?? throw new ContentException("this is no JSON object", file);
        }
        catch (JsonException exception)
        {
            throw new ContentException(exception.Message, file, (int)(exception.LineNumber ?? 0) + 1);
        }
    }

    private static string[] ListFiles(string contentFolder, string folder)
    {
        var path = Path.Combine(contentFolder, folder);
        return Directory.Exists(path)
            ? [.. Directory.GetFiles(path).Select(file => $"{folder}/{Path.GetFileName(file)}").Order(StringComparer.Ordinal)]
            : [];
    }
}
