using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Plans all events. A hand-written definition in <c>sounds/events</c> takes precedence over what the table says about an event.</summary>
public sealed class EventPlanner
{
    private const string Folder = "sounds/events";

    // The distances in metres at which attenuation begins and ends, for events without others.
    private const float NearMetres = 4;
    private const float FarMetres = 30;

    // For events with a distance parameter, attenuation begins and ends at a fraction and a multiple of the parameter's maximum.
    // The parameter has then changed the sound completely before it becomes inaudible.
    private const int NearDivisor = 3;
    private const int FarMultiple = 2;

    /// <summary>A distance that keeps an ambience audible in its whole area.</summary>
    private const float WholeAreaMetres = 10_000;

    private const double MusicFadeSeconds = 0.8;
    private const double LoopFadeSeconds = 0.6;

    /// <summary>The shortest and the longest pause between the idle sounds of a character.</summary>
    private static readonly double[] IdleRestSeconds = [8, 20];

    /// <summary>The folders whose effects belong to the world's bus.</summary>
    private static readonly string[] WorldFolders = ["sfx/Ambience", "sfx/World/NPC"];

    /// <summary>The beginnings of the names of events in "sfx/World" that also belong to the world's bus.</summary>
    private static readonly string[] WorldNames = ["sfx_IW_", "Bulldog", "Mole", "TeslaCoils", "sfx_WorldGlobe", "sfx_RadarTower"];

    private readonly AudioTable _table;
    private readonly MixSettings _mix;
    private readonly SongCatalog _songs;
    private readonly EventPartPlanner _partPlanner;
    private readonly Dictionary<string, (string File, int Line, JsonNode Definition)> _definitions = new(StringComparer.OrdinalIgnoreCase);

    public EventPlanner(SoundSources sources, AudioTable table, MixSettings mix, SongCatalog songs)
    {
        _table = table;
        _mix = mix;
        _songs = songs;
        _partPlanner = new EventPartPlanner(table, new SoundRuleCatalog(sources), new TutorLineCatalog(sources, table));
        foreach (var file in sources.List(Folder))
            ReadDefinitions(file, sources.ReadRequired(file).Split('\n'), sources.ReadJson(file));
        Plans = table.Events.Select(audioEvent => Plan(audioEvent)).ToArray();
    }

    public IReadOnlyList<EventPlan> Plans { get; }

    private void ReadDefinitions(string file, string[] lines, JsonObject definitions)
    {
        foreach (var (path, definition) in definitions)
        {
            var line = Array.FindIndex(lines, text => text.Contains($"\"{path}\":", StringComparison.Ordinal)) + 1;
            if (!_definitions.TryAdd(path, (file, line, definition!)))
                throw new ContentException($"{path} is also defined in {_definitions[path].File}", file, line);
            if (!_table.Events.Any(known => known.Path.Equals(path, StringComparison.OrdinalIgnoreCase)))
                throw new ContentException($"there is no event {path}", file, line);
        }
    }

    private EventPlan Plan(AudioEvent audioEvent)
    {
        var (file, line, definition) = _definitions.GetValueOrDefault(audioEvent.Path);
        try
        {
            var plan = Plan(audioEvent, definition.Text("like") is { } other ? Inherit(definition!.AsObject(), other) : definition);
            return plan with { File = file, Line = line };
        }
        // Thrown for wrong values, unknown names and wrong JSON types.
        catch (Exception exception) when (exception is FormatException or ArgumentException or InvalidOperationException)
        {
            throw new ContentException(exception.Message, file, line, audioEvent.Path);
        }
    }

    /// <summary>Returns the definition of another event, with the values of this one in place of its own.</summary>
    private JsonObject Inherit(JsonObject definition, string other)
    {
        if (!_definitions.TryGetValue(other, out var inherited) || inherited.Definition.Text("like") != null)
            throw new FormatException($"\"{other}\" has no definition of its own that this event could be like");
        var merged = inherited.Definition.DeepClone().AsObject();
        foreach (var (key, value) in definition.Where(static pair => pair.Key != "like"))
            merged[key] = value?.DeepClone();
        return merged;
    }

    private EventPlan Plan(AudioEvent audioEvent, JsonNode? definition)
    {
        var song = FindSong(audioEvent.Path);
        var bus = song != null ? BusKind.Music : BusOf(audioEvent, definition.Text("bus"));
        var isLoop = definition?["loop"]?.GetValue<bool>() ?? audioEvent.Playback == "loop";
        var plan = new EventPlan
        {
            Event = audioEvent,
            Template = CreateTemplate(audioEvent, definition, bus, isLoop, song),
            IsLoop = isLoop,
            Loudness = LoudnessOf(audioEvent, bus, isLoop, song) + definition.Number("db"),
            Song = song,
        };
        return song != null || plan.IsSilent ? plan : plan with { Parts = _partPlanner.Plan(audioEvent, definition) };
    }

    /// <summary>Finds the song of an event, and checks that it has all markers that the program waits for.</summary>
    private Song? FindSong(string path)
    {
        if (_songs.Find(path) is not { } song)
            return null;
        var markers = song.Parts.SelectMany(static part => part.Markers).Select(static marker => marker.Name);
        return _table.MarkersOf(path).Except(markers).FirstOrDefault() is { } missing
            ? throw song.Fault($"the song never reaches the marker \"{missing}\"")
            : song;
    }

    private BankEvent CreateTemplate(AudioEvent audioEvent, JsonNode? definition, BusKind bus, bool isLoop, Song? song)
    {
        var parameters = _table.ParametersOf(audioEvent.Path);
        var busEffects = ReadBusEffects(definition?["holds"]);
        var range = definition.Numbers("range") ?? RangeOf(audioEvent, parameters);
        var isIdleSound = audioEvent.Name.Contains("_idle", StringComparison.OrdinalIgnoreCase) && !isLoop;
        var restSeconds = definition.Numbers("rest") ?? (isIdleSound ? IdleRestSeconds : [0]);
        var loopFade = isLoop && busEffects == BusEffects.None ? LoopFadeSeconds : 0;
        return new BankEvent
        {
            Id = audioEvent.Id,
            Path = AudioTable.PathPrefix + audioEvent.Path,
            Bus = bus,
            BusEffects = busEffects,
            HasSlot = definition?["slot"]?.GetValue<bool>() ?? audioEvent.Name.EndsWith("ProgrammerSound", StringComparison.Ordinal),
            Is3D = range.Length == 2,
            MinimumDistance = range.Length == 2 ? (float)range[0] : 0,
            MaximumDistance = range.Length == 2 ? (float)range[1] : 0,
            Fade = (float)definition.Number("fade", song != null ? MusicFadeSeconds : loopFade),
            RestFrom = (float)restSeconds[0],
            RestTo = (float)restSeconds[^1],
            Varies = definition?["varies"]?.GetValue<bool>() ?? (bus == BusKind.World && !isLoop),
            GainParameter = EventPartPlanner.IndexOfParameter(parameters, definition.Text("gain")),
            PitchParameter = EventPartPlanner.IndexOfParameter(parameters, definition.Text("pitch")),
            Parameters = parameters,
        };
    }

    private double LoudnessOf(AudioEvent audioEvent, BusKind bus, bool isLoop, Song? song)
    {
        if (bus == BusKind.Voice)
            return _mix.LoudnessOf("voice");
        if (bus == BusKind.Music)
            return _mix.LoudnessOf(song is { IsSung: true } || audioEvent.Folder == "bgm/Songs" ? "song" : "music");
        return _mix.LoudnessOf(isLoop && audioEvent.Folder.StartsWith("sfx/Ambience", StringComparison.Ordinal) ? "ambience" : "effects");
    }

    private static BusKind BusOf(AudioEvent audioEvent, string? definedBus)
    {
        if (definedBus != null)
            return Enum.Parse<BusKind>(definedBus, ignoreCase: true);
        if (audioEvent.Group != "effects")
            return audioEvent.Group == "music" ? BusKind.Music : BusKind.Voice;
        var isWorld = WorldFolders.Any(folder => audioEvent.Folder.StartsWith(folder, StringComparison.Ordinal))
            || (audioEvent.Folder == "sfx/World" && WorldNames.Any(name => audioEvent.Name.StartsWith(name, StringComparison.Ordinal)));
        return isWorld ? BusKind.World : BusKind.Effects;
    }

    private static BusEffects ReadBusEffects(JsonNode? definition)
    {
        var effects = BusEffects.None;
        foreach (var (bus, effect) in definition as JsonObject ?? [])
        {
            effects |= (bus, effect!.GetValue<string>()) switch
            {
                ("all", "silent at once") => BusEffects.MuteAll | BusEffects.MuteImmediately,
                ("reverb", "open") => BusEffects.Reverb,
                ("music", "low") => BusEffects.DuckMusic,
                // The flags that mute a bus have the order of the buses.
                (_, "silent") => (BusEffects)(1 << (int)Enum.Parse<BusKind>(bus, ignoreCase: true)),
                _ => throw new FormatException($"\"{bus}\" cannot be \"{effect}\""),
            };
        }

        return effects;
    }

    /// <summary>The distances in metres at which attenuation begins and ends; none for an event that is audible everywhere.</summary>
    private static double[] RangeOf(AudioEvent audioEvent, IReadOnlyList<SoundParameter> parameters)
    {
        if (audioEvent.Use.StartsWith("ambience of", StringComparison.Ordinal))
            return [WholeAreaMetres, WholeAreaMetres];
        var is3D = audioEvent.Space is "3D" or "mixed"
            || (audioEvent.Space == null && audioEvent.Folder.Split('/') is ["sfx", "Character" or "Ambience" or "World", ..]);
        if (!is3D)
            return [];
        var distance = parameters.FirstOrDefault(static parameter => parameter.Type == SoundParameterType.AUTOMATIC_DISTANCE);
        // Children tap things from far away and should hear the reaction.
        var isReaction = audioEvent.Name.EndsWith("_reaction", StringComparison.OrdinalIgnoreCase);
        return distance == null
            ? [NearMetres, FarMetres]
            : [distance.Maximum / NearDivisor, isReaction ? FarMetres : distance.Maximum * FarMultiple];
    }
}
