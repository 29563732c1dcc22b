using System.Collections.Generic;
using System.Text.Json;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The speakers of <c>sounds/cast.json</c> by name.</summary>
public sealed class SpeakerCatalog(SoundSources sources)
{
    private const string SpeakersFile = "sounds/cast.json";

    private readonly Dictionary<string, Speaker> _speakers =
        sources.ReadJson(SpeakersFile).Deserialize<Dictionary<string, Speaker>>(new JsonSerializerOptions(JsonSerializerDefaults.Web))!;

    public Speaker this[string name] => _speakers.GetValueOrDefault(name) ?? throw new ContentException($"there is no speaker \"{name}\"", SpeakersFile);

    public bool Contains(string name) => _speakers.ContainsKey(name);

    /// <summary>Splits a spoken sound such as "boy: Yummy!" into the name of the speaker and the text. Returns null for an effect.</summary>
    public (string Speaker, string Text)? ParseLine(string sound) =>
        sound.Split(": ", 2) is [var speaker, var text] && Contains(speaker) ? (speaker, text) : null;
}
