using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.Json;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Builds the program's events, banks and songs from their sources.</summary>
public sealed class SoundBuild
{
    /// <summary>The bank that the program loads first. It also contains the settings of the buses.</summary>
    private const string MasterBank = "MasterBank";

    private static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    private readonly EventBuilder _events;
    private readonly SongBuilder _songBuilder;
    private readonly SoundCache _cache;
    private readonly MixSettings _mix;
    private readonly UtteranceSounds _utterances;
    private readonly IEnumerable<Utterance> _utterancesOfEffects;

    public SoundBuild(SoundSources sources, string cacheFolder)
    {
        _cache = new SoundCache(cacheFolder);
        _mix = new MixSettings(sources);
        Table = new AudioTable(sources);
        Speakers = new SpeakerCatalog(sources);
        Songs = new SongCatalog(sources, Speakers);
        Plans = new EventPlanner(sources, Table, _mix, Songs).Plans;
        _utterances = new UtteranceSounds(Speakers, new RecordingStore(sources));
        var catalog = new EffectCatalog(sources, _utterances);
        var effects = new EffectSynthesizer(catalog);
        _utterancesOfEffects = catalog.Utterances;
        _songBuilder = new SongBuilder(catalog, effects, _utterances, new SongWords(sources));
        _events = new EventBuilder(catalog, effects, Speakers, _utterances, _mix.LoudnessOf("voice"), _songBuilder, _cache);
    }

    public AudioTable Table { get; }

    public SpeakerCatalog Speakers { get; }

    public SongCatalog Songs { get; }

    public IReadOnlyList<EventPlan> Plans { get; }

    /// <summary>Everything that events, effects and songs say or sing.</summary>
    public IEnumerable<Utterance> Utterances => Plans.SelectMany(UtterancesOf).Concat(_utterancesOfEffects)
        .Concat(Plans.Select(static plan => plan.Song).OfType<Song>().Concat(Songs.Clips).SelectMany(_songBuilder.UtterancesOf));

    /// <summary>Everything that an event says.</summary>
    public IEnumerable<Utterance> UtterancesOf(EventPlan plan) =>
        from choice in plan.Choices
        let line = Speakers.ParseLine(choice.Sound)
        where line != null
        select new Utterance(line.Value.Speaker, line.Value.Text, plan.Event.Culture);

    /// <summary>Returns an utterance as the program plays it.</summary>
    public AudioClip Say(Utterance utterance) => _utterances.Find(utterance).Decode();

    /// <summary>Finds an event by its path, with or without "event:/" before it.</summary>
    public EventPlan Find(string path) =>
        Plans.FirstOrDefault(plan => plan.Event.Path.Equals(path.Replace(AudioTable.PathPrefix, ""), StringComparison.OrdinalIgnoreCase))
        ?? throw new ArgumentException($"There is no event {path}.");

    /// <summary>Finds the events of a bank, or else those whose path contains a text. Throws if there are none.</summary>
    public IReadOnlyList<EventPlan> FindAll(string bankOrText)
    {
        var isBank = Table.Banks.Contains(bankOrText);
        var found = Plans
            .Where(plan => isBank ? plan.Event.Banks.Contains(bankOrText) : plan.Event.Path.Contains(bankOrText, StringComparison.OrdinalIgnoreCase))
            .ToArray();
        return found.Length > 0 ? found : throw new ArgumentException($"There is no bank and no event \"{bankOrText}\".");
    }

    /// <summary>Builds all banks, and the songs that timelines play.</summary>
    public ((string Bank, byte[] Bytes)[] Banks, (Song Song, byte[] Bytes)[] Clips) BuildAll()
    {
        // Banks differ too much in size to be built in parallel from the start. So single events and songs are built in parallel first, and the
        // banks then take them from the cache. The longest song is first and short sounds are last, so that no core idles at the end.
        var music = Plans.Where(static plan => plan.Song != null).Select(plan => (Song: plan.Song!, Build: (Func<byte[]>)(() => BuildEvent(plan))))
            .Concat(Songs.Clips.Select(song => (Song: song, Build: (Func<byte[]>)(() => BuildClip(song)))))
            .OrderByDescending(static entry => entry.Song.Parts.Sum(entry.Song.SecondsOf))
            .Select(static entry => entry.Build);
        var other = Plans.Where(static plan => plan.Song == null).Select(plan => (Func<byte[]>)(() => BuildEvent(plan)));
        Func<byte[]>[] jobs = [.. music, .. other];
        _ = Workers.Map(jobs, static job => job());
        string[] banks = [.. Table.Banks];
        return ([.. banks.Zip(Workers.Map(banks, BuildBank))], [.. Songs.Clips.Select(song => (song, BuildClip(song)))]);
    }

    /// <summary>Builds a bank that contains only one event, and the settings of the buses.</summary>
    public byte[] BuildEvent(EventPlan plan)
    {
        var content = _events.Build(plan);
        return BankFile.Write(new BankContent { Events = content.Events, Sounds = content.Sounds, Mix = _mix.Buses });
    }

    public byte[] BuildBank(string bank)
    {
        var events = new List<BankEvent>();
        var sounds = new List<BankSound>();
        var indices = new Dictionary<BankSound, int>(new BankSoundComparer());
        foreach (var plan in Plans.Where(plan => plan.Event.Banks.Contains(bank)).OrderBy(plan => Table.PositionInBank(bank, plan.Event.Path)))
        {
            var content = _events.Build(plan);
            var newIndices = content.Sounds.Select(AddSound).ToArray();
            events.AddRange(content.Events.Select(bankEvent => bankEvent with { Parts = bankEvent.Parts.Select(part => Reindex(part, newIndices)).ToArray() }));
        }

        return BankFile.Write(new BankContent { Events = events, Sounds = sounds, Mix = bank == MasterBank ? _mix.Buses : null });

        // Many events share a sound, which the bank should contain once.
        int AddSound(BankSound sound)
        {
            if (indices.TryAdd(sound, sounds.Count))
                sounds.Add(sound);
            return indices[sound];
        }
    }

    /// <summary>Builds a song that timelines play, as an Ogg file.</summary>
    public byte[] BuildClip(Song song)
    {
        var loudness = _mix.LoudnessOf("song");
        var encoding = SoundPacker.DescribeEncoding(BusKind.Music);
        var description = string.Create(
            CultureInfo.InvariantCulture,
            $"clip {loudness} {encoding} {JsonSerializer.Serialize(song, WithFields)}{_songBuilder.Describe(song)}");
        return _cache.Get(description, () => SoundPacker.EncodeMusic(_songBuilder.BuildClip(song, loudness)));
    }

    /// <summary>Creates a renderer that plays an event at its full volume.</summary>
    /// <param name="bank">A bank with the event, see <see cref="BuildEvent"/>.</param>
    public static SoundRenderer CreateRenderer(EventPlan plan, byte[] bank)
    {
        var renderer = new SoundRenderer([bank]);
        // An event whose volume follows a parameter may be silent at the parameter's default value.
        if (plan.Template.GainParameter >= 0)
        {
            var parameter = plan.Template.Parameters[plan.Template.GainParameter];
            renderer.At(0, instance => instance.SetParameterByName(parameter.Name, parameter.Maximum));
        }

        return renderer;
    }

    /// <summary>Copies a part whose sounds have new indices.</summary>
    private static BankPart Reindex(BankPart part, int[] newIndices) => part with
    {
        Cues = part.Cues.Select(cue => cue with
        {
            Choices = cue.Choices.Select(choice => choice.Sound < 0 ? choice : choice with { Sound = newIndices[choice.Sound] }).ToArray(),
        }).ToArray(),
    };
}
