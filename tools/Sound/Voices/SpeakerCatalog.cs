using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Serialization;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The speakers of <c>sounds/cast.json</c> by name.</summary>
public sealed class SpeakerCatalog(SoundSources sources)
{
    private const string SpeakersFile = "sounds/cast.json";

    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    private readonly Dictionary<string, Speaker> _speakers = Read(sources);

    /// <summary>The voices of the speech model that the speakers have.</summary>
    public IEnumerable<string> ModelVoices => _speakers.Values.SelectMany(static speaker => speaker.Voice?.Split(' ') ?? []).Distinct();

    public Speaker this[string name] => _speakers.GetValueOrDefault(name) ?? throw new ContentException($"there is no speaker \"{name}\"", SpeakersFile);

    public bool Contains(string name) => _speakers.ContainsKey(name);

    /// <summary>Splits a spoken sound such as "boy: Yummy!" into the name of the speaker and the text. Returns null for an effect.</summary>
    public (string Speaker, string Text)? ParseLine(string sound) =>
        sound.Split(": ", 2) is [var speaker, var text] && Contains(speaker) ? (speaker, text) : null;

    private static Dictionary<string, Speaker> Read(SoundSources sources)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, Speaker>>(sources.ReadRequired(SpeakersFile), Options)!;
        }
        catch (JsonException fault)
        {
            throw new ContentException("a speaker has no such key, or not this value", SpeakersFile, (int)(fault.LineNumber ?? 0) + 1, fault.Path ?? "");
        }
    }
}
