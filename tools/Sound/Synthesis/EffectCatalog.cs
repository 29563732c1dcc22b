/*
 * Looks up effect recipes and instruments by name in two JSON files, which are read once when the
 * catalog is created. The synthesiser takes recipes, layers, instruments and speech from here.
 * Instruments are deserialised on first use and then shared, while recipes stay raw JSON nodes.
 * Describe follows the references between recipes, instruments and speech, and gathers them into
 * one text that stands for the whole sound.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Nodes;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The recipes of <c>sounds/effects.json</c> and the instruments of <c>sounds/instruments.json</c>.</summary>
public sealed class EffectCatalog(SoundSources sources, UtteranceSounds sounds)
{
    public const string EffectsFile = "sounds/effects.json";

    private const string InstrumentsFile = "sounds/instruments.json";

    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web);

    private readonly JsonObject _recipes = sources.ReadJson(EffectsFile);
    private readonly JsonObject _instrumentSources = sources.ReadJson(InstrumentsFile);
    private readonly ConcurrentDictionary<string, Instrument> _instruments = new();

    /// <summary>The layers of a recipe, which may itself be its only layer.</summary>
    public static IEnumerable<JsonNode> LayersOf(JsonNode recipe) =>
        (recipe as JsonArray ?? recipe["layers"] as JsonArray)?.Select(static layer => layer!) ?? [recipe];

    public JsonNode Recipe(string effect) => _recipes[effect] ?? throw new ContentException($"there is no effect \"{effect}\"", EffectsFile);

    public bool HasEffect(string name) => _recipes.ContainsKey(name);

    public bool HasInstrument(string name) => _instrumentSources.ContainsKey(name);

    /// <summary>
    /// A missing name deserialises to null and so throws, which leaves nothing in the cache.
    /// Threads that ask at the same time may each deserialise the instrument, but all get the one
    /// that was stored first.
    /// </summary>
    public Instrument Instrument(string name) => _instruments.GetOrAdd(name, key =>
        _instrumentSources[key].Deserialize<Instrument>(Options) ?? throw new ContentException($"there is no instrument \"{key}\"", InstrumentsFile));

    /// <summary>What the layers of all recipes say.</summary>
    public IEnumerable<Utterance> Utterances => _recipes.SelectMany(static recipe => LayersOf(recipe.Value!)).Select(UtteranceOf).OfType<Utterance>();

    /// <summary>The speech of a layer; null if it says nothing.</summary>
    public UtteranceSound? SpeechOf(JsonNode layer) => UtteranceOf(layer) is { } utterance ? sounds.Find(utterance) : null;

    /// <summary>Describes an effect or instrument with everything that it uses. The text changes whenever the sound may change.</summary>
    public string Describe(string name)
    {
        // Ordinal order keeps the lines the same whatever the culture or the order of visits. The
        // version changes the text when the code, not the recipe, alters the sound.
        var descriptions = new SortedDictionary<string, string>(StringComparer.Ordinal) { ["version"] = $"{EffectSynthesizer.Version}" };
        if (HasInstrument(name))
            DescribeInstrument(name, descriptions);
        DescribeEffect(name, descriptions);
        return string.Join('\n', descriptions.Select(static pair => pair.Key + " " + pair.Value));
    }

    /// <summary>
    /// A layer with "say" but no "by" is spoken by "narrator".
    /// </summary>
    private static Utterance? UtteranceOf(JsonNode layer) => layer.Text("say") is { } text ? new Utterance(layer.Text("by") ?? "narrator", text) : null;

    private void DescribeEffect(string name, SortedDictionary<string, string> descriptions)
    {
        // An unknown name adds nothing. TryAdd fails for a recipe already described, so a recipe
        // used twice appears once, and recipes that use each other in a circle don't recurse
        // forever.
        if (_recipes[name] is not { } recipe || !descriptions.TryAdd("effect " + name, recipe.ToJsonString()))
            return;
        foreach (var layer in LayersOf(recipe))
        {
            if (layer.Text("use") is { } other)
                DescribeEffect(other, descriptions);
            if (layer.Text("play") is { } instrument)
                DescribeInstrument(instrument, descriptions);
            if (SpeechOf(layer) is { } speech)
            {
                // A speaker can say something in several layers.
                var speaker = "speaker " + layer.Text("by");
                // The first speech finds no entry, and null joins as empty text; later ones are
                // appended in layer order.
                descriptions[speaker] = descriptions.GetValueOrDefault(speaker) + speech.Description;
            }
        }
    }

    /// <summary>
    /// An unknown instrument gets an empty description instead of an exception, unlike in
    /// Instrument.
    /// </summary>
    private void DescribeInstrument(string name, SortedDictionary<string, string> descriptions) =>
        descriptions["instrument " + name] = _instrumentSources[name]?.ToJsonString() ?? "";
}
