using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using System.Text.Json;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Builds a small bank for each planned event, with all sounds of the event.</summary>
/// <param name="recordedLoudness">The loudness of all recordings in LUFS.</param>
public sealed class EventBuilder(
    EffectCatalog catalog,
    EffectSynthesizer effects,
    SpeakerCatalog speakers,
    UtteranceSounds sounds,
    double recordedLoudness,
    SongBuilder songs,
    SoundCache cache)
{
    /// <summary>The value of <see cref="BankChoice.Sound"/> for silence.</summary>
    internal const int Silence = -1;

    /// <summary>The length of the part that repeats while an event without sounds affects the buses.</summary>
    private const int SilentFrames = BankFile.Frequency;

    private static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    private readonly BankCompressor _compressor = new(cache);

    /// <summary>Returns a bank with the event and its sounds.</summary>
    public BankContent Build(EventPlan plan) =>
        BankFile.Read(cache.Get(Describe(plan), () => BankFile.Write(_compressor.Compress(SynthesizeEvent(plan)))));

    /// <summary>Describes everything that an event is made from. The text changes whenever the sound may change.</summary>
    private string Describe(EventPlan plan)
    {
        var text = new StringBuilder(SoundPacker.DescribeEncoding(plan.Template.Bus));
        text.Append(JsonSerializer.Serialize(plan, WithFields));
        foreach (var sound in plan.Choices.Select(static choice => choice.Sound).Distinct())
            text.Append('\n').Append(DescribeSound(plan, sound));
        if (plan.Song != null)
            text.Append('\n').Append(songs.Describe(plan.Song));
        return text.ToString();
    }

    private string DescribeSound(EventPlan plan, string sound) => FindSpeech(plan, sound)?.Description ?? catalog.Describe(ParseEffect(sound).Name);

    /// <summary>Finds the speech of a sound such as "boy: Yummy!". Returns null for an effect.</summary>
    private UtteranceSound? FindSpeech(EventPlan plan, string sound) =>
        speakers.ParseLine(sound) is { } line ? sounds.Find(new Utterance(line.Speaker, line.Text, plan.Event.Culture)) : null;

    private BankContent SynthesizeEvent(EventPlan plan)
    {
        if (plan.Song != null)
            return songs.Build(plan.Song, plan.Template, plan.Loudness);
        if (plan.Template.HasSlot)
            return new BankContent { Events = [plan.Template] };
        if (plan.IsSilent)
            return new BankContent { Events = [plan.Template with { Parts = [new BankPart { Length = SilentFrames, Jumps = [new BankJump(0)] }] }] };
        var names = plan.Choices.Select(static choice => choice.Sound).Distinct().Where(static sound => sound.Length > 0).ToArray();
        // Recordings are stored as they are. So the cues of their event bring them to its loudness, and its other sounds are packed to suit that.
        var decibels = Array.Exists(names, name => FindSpeech(plan, name)?.Recording != null) ? plan.Loudness - recordedLoudness : 0;
        var packed = names.Select(name => PackSound(plan, name, plan.Loudness - decibels)).ToArray();
        var indices = names.Index().ToDictionary(static name => name.Item, static name => name.Index);
        var parts = plan.Parts.Select((part, index) => CreatePart(plan, part, index, (float)Amplitude.FromDecibels(decibels), packed, indices)).ToArray();
        return new BankContent { Events = [plan.Template with { Parts = parts }], Sounds = packed };
    }

    /// <param name="gain">The gain of all sounds.</param>
    /// <param name="indices">The index of each sound in the bank.</param>
    private static BankPart CreatePart(
        EventPlan plan, PlannedPart part, int partIndex, float gain, BankSound[] sounds, Dictionary<string, int> indices)
    {
        var cues = part.Cues.Select(cue => new BankCue
        {
            Gain = gain,
            Loops = plan.IsLoop,
            LayerParameter = cue.LayerParameter,
            PickParameters = cue.PickParameters,
            Choices = cue.Choices.Select(choice => new BankChoice(indices.GetValueOrDefault(choice.Sound, Silence), choice.Values)).ToArray(),
        }).ToArray();
        var repeats = plan.IsLoop || part.RepeatCondition != null;
        BankCondition[] conditions = part.RepeatCondition is { } condition ? [condition] : [];
        var longestSound = cues.SelectMany(static cue => cue.Choices)
            .Select(choice => choice.Sound == Silence ? 1 : sounds[choice.Sound].Frames).DefaultIfEmpty(1).Max();
        return new BankPart
        {
            Length = part.Seconds > 0 ? AudioBuffer.FramesIn(part.Seconds) : Math.Max(1, longestSound),
            FitsSounds = !repeats && part.Seconds == 0,
            Cues = cues,
            Jumps = repeats ? [new BankJump(partIndex, conditions)] : [],
        };
    }

    private BankSound PackSound(EventPlan plan, string sound, double loudness)
    {
        if (FindSpeech(plan, sound) is { } speech)
            return speech.Pack(loudness);
        var (effect, transpose) = ParseEffect(sound);
        if (!catalog.HasEffect(effect))
            throw new ContentException($"there is no effect or speaker \"{effect}\"", plan.File ?? SoundRuleCatalog.RulesFile, plan.Line, plan.Event.Path);
        return SoundPacker.Pack(effects.Synthesize(effect, transpose).ToClip(effect), loudness);
    }

    /// <summary>Splits a sound such as "coin +4" into an effect and the semitones by which it is transposed.</summary>
    private static (string Name, double Transpose) ParseEffect(string sound)
    {
        var blank = sound.LastIndexOf(' ');
        return blank > 0 && sound[(blank + 1)..] is ['+' or '-', ..] && double.TryParse(sound[(blank + 1)..], CultureInfo.InvariantCulture, out var semitones)
            ? (sound[..blank], semitones)
            : (sound, 0);
    }
}
