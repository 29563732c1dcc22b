using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Nodes;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The files that sounds are made from; names are relative to the content folder.</summary>
public sealed record SoundSources(Func<string, string?> Read, Func<string, IReadOnlyList<string>> List)
{
    /// <summary>The sources as a step of the build sees them.</summary>
    public static SoundSources Of(ContentContext context) =>
        new(file => context.Exists(file) ? context.ReadText(file) : null, context.List);

    /// <summary>The sources as they lie in a folder.</summary>
    public static SoundSources In(string folder) => new(
        file => File.Exists(Path.Combine(folder, file)) ? File.ReadAllText(Path.Combine(folder, file)) : null,
        below => Directory.Exists(Path.Combine(folder, below))
            ? Directory.GetFiles(Path.Combine(folder, below)).Select(file => below + "/" + Path.GetFileName(file)).Order(StringComparer.Ordinal).ToArray()
            : []);

    public string Need(string file) => Read(file) ?? throw new ContentException("the file is missing", file);

    /// <summary>Reads a JSON object; comments are allowed.</summary>
    public JsonObject Json(string file)
    {
        try
        {
            var options = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
            return JsonNode.Parse(Need(file), null, options) as JsonObject
                ?? throw new ContentException("this is no JSON object", file);
        }
        catch (JsonException exception)
        {
            throw new ContentException(exception.Message, file, (int)(exception.LineNumber ?? 0) + 1);
        }
    }
}
