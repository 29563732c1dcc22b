using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>The sound events that the program refers to, with their banks, parameters and markers, from <c>tables/audio.json</c>.</summary>
public sealed class AudioTable
{
    /// <summary>The beginning of the full paths of all events.</summary>
    internal const string PathPrefix = "event:/";

    private const string TableFile = "tables/audio.json";

    private readonly Dictionary<string, SoundParameter[]> _parameters = [];
    private readonly Dictionary<string, string[]> _markers = [];
    private readonly Dictionary<(string Bank, string Path), int> _keyPositions = [];

    public AudioTable(SoundSources sources)
    {
        var table = sources.ReadJson(TableFile);
        Banks = Rows(table, "banks").Select(static row => row.Text("key")!).ToArray();
        foreach (var row in Rows(table, "parameterClasses"))
            _parameters.TryAdd(PathOf(row), Rows(row, "parameters").Select(ReadParameter).ToArray());
        foreach (var row in Rows(table, "markerEnumerations"))
            _markers.TryAdd(PathOf(row), Rows(row, "members").Select(static member => member.Text("raw")!).ToArray());
        AnimationVariants = Rows(table, "variants").ToLookup(
            static row => row.Text("parameter")!,
            static row => ((float)row.Number("value"), Texts(row, "cues").ToArray()));
        ReadKeyPositions(table);
        Events = ReadEvents(table);
    }

    public IReadOnlyList<string> Banks { get; }

    public IReadOnlyList<AudioEvent> Events { get; }

    /// <summary>For each parameter that animations set: its values, with the names of the animation events that set them.</summary>
    public ILookup<string, (float Value, string[] AnimationEvents)> AnimationVariants { get; }

    /// <summary>The original names of the markers that the program expects in an event.</summary>
    public IReadOnlyList<string> MarkersOf(string path) => _markers.GetValueOrDefault(path) ?? [];

    public IReadOnlyList<SoundParameter> ParametersOf(string path) => _parameters.GetValueOrDefault(path) ?? [];

    /// <summary>The position by which the events of a bank are sorted, so that keys that are read back from the bank have the order of the table.</summary>
    /// <remarks>
    /// Events without a key in the bank come first. The only one is sfx/World/Footsteps in the bank World, where a folder has the same name.
    /// After the events of that folder, <c>FMODBanksGenerator</c> would take it for the folder and not create its class.
    /// </remarks>
    public int PositionInBank(string bank, string path) => _keyPositions.GetValueOrDefault((bank, path), -1);

    private static IEnumerable<JsonNode> Rows(JsonNode table, string name) => table[name]!.AsArray().Select(static row => row!);

    private static IEnumerable<string> Texts(JsonNode row, string name) => row[name]!.AsArray().Select(static text => text!.GetValue<string>());

    private static string PathOf(JsonNode row) => row.Text("path")![PathPrefix.Length..];

    private static SoundParameter ReadParameter(JsonNode row)
    {
        var name = row.Text("key")!;
        // The program never sets these parameters: they hold the distance to the listener in metres.
        var isDistance = name.StartsWith("MeterDistance", StringComparison.Ordinal) || name.StartsWith("Distance", StringComparison.Ordinal);
        return new SoundParameter(
            name, (float)row.Number("min"), (float)row.Number("max"), (float)row.Number("default"),
            isDistance ? SoundParameterType.AUTOMATIC_DISTANCE : SoundParameterType.GAME_CONTROLLED);
    }

    private static AudioEvent[] ReadEvents(JsonNode table)
    {
        // A bank can contain an event for which it has no key of its own.
        var banksWithoutKey = Rows(table, "extraEventClasses").ToLookup(PathOf, static row => row.Text("bank")!);
        return Rows(table, "events").Select(row => new AudioEvent(
            PathOf(row),
            row["keys"]!.AsArray().Count,
            Texts(row, "banks").Concat(banksWithoutKey[PathOf(row)]).Distinct().ToArray(),
            row.Text("group")!,
            row.Text("playback"),
            row.Text("space"),
            row.Text("use") ?? "")).ToArray();
    }

    private void ReadKeyPositions(JsonNode table)
    {
        var positions = Rows(table, "enumerations").SelectMany(static type => Texts(type, "members").Select(member => $"{type.Text("type")}.{member}"))
            .Index().ToDictionary(static key => key.Item, static key => key.Index);
        foreach (var row in Rows(table, "events"))
        {
            foreach (var (key, bank) in Texts(row, "keys").Zip(Texts(row, "banks")))
                _keyPositions[(bank, PathOf(row))] = positions[key];
        }
    }
}
