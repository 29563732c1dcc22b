using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>The vocabulary of the program's sounds: which events there are, in which banks, with which parameters and markers.</summary>
public sealed class AudioTable
{
    private const string TableFile = "tables/audio.json";
    private const string PathStart = "event:/";

    private readonly Dictionary<string, SoundParameter[]> _parameters = [];
    private readonly Dictionary<string, string[]> _markers = [];
    private readonly Dictionary<(string Bank, string Path), int> _places = [];

    public AudioTable(SoundSources sources)
    {
        var table = sources.Json(TableFile);
        Banks = Rows(table, "banks").Select(static row => row.Text("key")!).ToArray();
        foreach (var row in Rows(table, "parameterClasses"))
            _parameters.TryAdd(PathOf(row), Rows(row, "parameters").Select(ReadParameter).ToArray());
        foreach (var row in Rows(table, "markerEnumerations"))
            _markers.TryAdd(PathOf(row), Rows(row, "members").Select(static member => member.Text("raw")!).ToArray());
        Cues = Rows(table, "variants").ToLookup(
            static row => row.Text("parameter")!,
            static row => ((float)row.Number("value"), row["cues"]!.AsArray().Select(static cue => cue!.GetValue<string>()).ToArray()));
        var keys = Rows(table, "enumerations").SelectMany(static type => type["members"]!.AsArray().Select(member => $"{type.Text("type")}.{member}"))
            .Index().ToDictionary(static key => key.Item, static key => key.Index);
        foreach (var row in Rows(table, "events"))
        {
            foreach (var (key, bank) in row["keys"]!.AsArray().Zip(row["banks"]!.AsArray()))
                _places[(bank!.GetValue<string>(), PathOf(row))] = keys[key!.GetValue<string>()];
        }

        // Some banks hold a sound for which they have no key of their own.
        var extra = Rows(table, "extraEventClasses").ToLookup(PathOf, static row => row.Text("bank")!);
        Events = Rows(table, "events").Select(row => new AudioEvent(
            PathOf(row),
            row["keys"]!.AsArray().Count,
            row["banks"]!.AsArray().Select(static bank => bank!.GetValue<string>()).Concat(extra[PathOf(row)]).Distinct().ToArray(),
            row.Text("group")!,
            row.Text("playback"),
            row.Text("space"),
            row.Text("use") ?? "")).ToArray();
    }

    public IReadOnlyList<string> Banks { get; }

    public IReadOnlyList<AudioEvent> Events { get; }

    /// <summary>By parameter: its values with the names of the animation events that ask for them.</summary>
    public ILookup<string, (float Value, string[] Names)> Cues { get; }

    /// <summary>The raw markers that the program knows of an event.</summary>
    public IReadOnlyList<string> MarkersOf(string path) => _markers.GetValueOrDefault(path) ?? [];

    public IReadOnlyList<SoundParameter> ParametersOf(string path) => _parameters.GetValueOrDefault(path) ?? [];

    /// <summary>Orders the sounds of a bank like their keys. One without a key comes first, since a folder may have its name.</summary>
    public int PlaceIn(string bank, string path) => _places.GetValueOrDefault((bank, path), -1);

    private static IEnumerable<JsonNode> Rows(JsonNode table, string name) => table[name]!.AsArray().Select(static row => row!);

    private static string PathOf(JsonNode row) => row.Text("path")![PathStart.Length..];

    private static SoundParameter ReadParameter(JsonNode row)
    {
        var name = row.Text("key")!;
        // Nobody sets these: by their names they are metres to the listener.
        var isDistance = name.StartsWith("MeterDistance", StringComparison.Ordinal) || name.StartsWith("Distance", StringComparison.Ordinal);
        return new SoundParameter(
            name, (float)row.Number("min"), (float)row.Number("max"), (float)row.Number("default"),
            isDistance ? SoundParameterType.AUTOMATIC_DISTANCE : SoundParameterType.GAME_CONTROLLED);
    }
}
