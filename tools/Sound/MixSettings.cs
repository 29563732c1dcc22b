using System.Collections.Generic;
using System.Text.Json;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>How loud each kind of sound is, and how the buses act upon each other: mix.json.</summary>
public sealed class MixSettings
{
    private const string MixFile = "sounds/mix.json";

    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web);

    private readonly Dictionary<string, double> _loudness;

    public MixSettings(SoundSources sources)
    {
        var book = sources.Json(MixFile);
        _loudness = book["loudness"].Deserialize<Dictionary<string, double>>(Options)!;
        Rules = book["rules"].Deserialize<BankMix>(Options)!;
    }

    public BankMix Rules { get; }

    /// <summary>In LUFS, by "voice", "song", "effects", "music" or "ambience".</summary>
    public double this[string kind] => _loudness[kind];
}
