using System.Collections.Generic;
using System.Text.Json;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>The loudness of each kind of sound, and the settings of the buses, from <c>sounds/mix.json</c>.</summary>
public sealed class MixSettings
{
    private const string MixFile = "sounds/mix.json";

    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web);

    private readonly Dictionary<string, double> _loudness;

    public MixSettings(SoundSources sources)
    {
        var settings = sources.ReadJson(MixFile);
        _loudness = settings["loudness"].Deserialize<Dictionary<string, double>>(Options)!;
        Buses = settings["rules"].Deserialize<BankMix>(Options)!;
    }

    public BankMix Buses { get; }

    /// <summary>The loudness in LUFS of a kind of sound: "voice", "song", "effects", "music" or "ambience".</summary>
    public double LoudnessOf(string kind) => _loudness[kind];
}
