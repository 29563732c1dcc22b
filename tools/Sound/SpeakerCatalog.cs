/*
 * Loads the cast file once, on construction, into a dictionary that both lookups share: the
 * indexer throws for an unknown name, while Knows lets a caller ask first.
 */
using System.Collections.Generic;
using System.Text.Json;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>All speakers by name.</summary>
public sealed class SpeakerCatalog(SoundSources sources)
{
    private const string CastFile = "sounds/cast.json";

    /// <summary>
    /// The web defaults ignore case in property names, but the speakers' names stay case-sensitive.
    /// </summary>
    private readonly Dictionary<string, Speaker> _speakers =
        sources.Json(CastFile).Deserialize<Dictionary<string, Speaker>>(new JsonSerializerOptions(JsonSerializerDefaults.Web))!;

    public Speaker this[string name] => _speakers.GetValueOrDefault(name)
        ?? throw new ContentException($"nobody is called \"{name}\"", CastFile);

    public bool Knows(string name) => _speakers.ContainsKey(name);
}
