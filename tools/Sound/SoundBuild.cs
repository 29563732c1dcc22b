using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Builds the sounds of the program from their sources: single events, banks and clips.</summary>
public sealed class SoundBuild
{
    /// <summary>The bank that the program loads first, and that says how the buses behave.</summary>
    private const string FirstBank = "MasterBank";

    private readonly EventBuilder _events;
    private readonly SongBuilder _songs;
    private readonly SoundCache _cache;
    private readonly MixSettings _mix;

    public SoundBuild(SoundSources sources, string cacheFolder)
    {
        _cache = new SoundCache(cacheFolder);
        Table = new AudioTable(sources);
        Speakers = new SpeakerCatalog(sources);
        Speech = new SpeechSynthesizer(_cache);
        var effects = new EffectSynthesizer(sources, Speakers, Speech);
        Songs = new SongCatalog(sources, Speakers);
        _songs = new SongBuilder(effects, Speakers, Speech, new SongWords(sources));
        _events = new EventBuilder(effects, Speakers, Speech, _songs, _cache);
        _mix = new MixSettings(sources);
        Plans = new EventPlanner(sources, Table, _mix, Songs).Plans;
    }

    public AudioTable Table { get; }

    public SpeakerCatalog Speakers { get; }

    public SpeechSynthesizer Speech { get; }

    public SongCatalog Songs { get; }

    public IReadOnlyList<EventPlan> Plans { get; }

    /// <summary>The event of that path, with or without "event:/" before it.</summary>
    public EventPlan Find(string path) =>
        Plans.FirstOrDefault(plan => plan.Event.Path.Equals(path.Replace("event:/", ""), StringComparison.OrdinalIgnoreCase))
        ?? throw new ArgumentException($"There is no event {path}.");

    /// <summary>The events of a bank of that name, or else those whose path contains the text.</summary>
    public IReadOnlyList<EventPlan> FindAll(string filter) => Table.Banks.Contains(filter)
        ? Plans.Where(plan => plan.Event.Banks.Contains(filter)).ToArray()
        : Plans.Where(plan => plan.Event.Path.Contains(filter, StringComparison.OrdinalIgnoreCase)).ToArray();

    /// <summary>A bank with this one event.</summary>
    public byte[] MakeEvent(EventPlan plan)
    {
        var made = _events.Make(plan);
        return BankFile.Write(new BankContent { Events = made.Events, Sounds = made.Sounds, Mix = _mix.Rules });
    }

    public byte[] MakeBank(string bank)
    {
        var events = new List<BankEvent>();
        var sounds = new List<BankSound>();
        var known = new Dictionary<BankSound, int>(new BankSoundComparer());
        foreach (var plan in Plans.Where(plan => plan.Event.Banks.Contains(bank)).OrderBy(plan => Table.PlaceIn(bank, plan.Event.Path)))
        {
            var made = _events.Make(plan);
            // Many events share a sound, and the program should hold it once.
            var places = made.Sounds.Select(Keep).ToArray();
            events.AddRange(made.Events.Select(described => described with { Parts = described.Parts.Select(part => Move(part, places)).ToArray() }));
        }

        return BankFile.Write(new BankContent { Events = events, Sounds = sounds, Mix = bank == FirstBank ? _mix.Rules : null });

        int Keep(BankSound sound)
        {
            if (known.TryAdd(sound, sounds.Count))
                sounds.Add(sound);
            return known[sound];
        }
    }

    /// <summary>A song that timelines play, as an Ogg file.</summary>
    public byte[] MakeClip(Song song) => _cache.Get(
        $"clip {SoundPacker.Encoding} " + JsonSerializer.Serialize(song, new JsonSerializerOptions { IncludeFields = true }) + _songs.Describe(song),
        () => SoundPacker.Ogg(_songs.MakeClip(song, _mix["song"])));

    private static BankPart Move(BankPart part, int[] places) => new()
    {
        Length = part.Length,
        FitsSounds = part.FitsSounds,
        Markers = part.Markers,
        Jumps = part.Jumps,
        Cues = part.Cues.Select(cue => new BankCue
        {
            At = cue.At,
            Gain = cue.Gain,
            Loops = cue.Loops,
            LayerParameter = cue.LayerParameter,
            PickParameters = cue.PickParameters,
            Choices = cue.Choices.Select(choice => choice.Sound < 0 ? choice : choice with { Sound = places[choice.Sound] }).ToArray(),
        }).ToArray(),
    };
}
