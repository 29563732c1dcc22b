using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using System.Text.Json;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Builds a small bank for each planned event, with all sounds of the event.</summary>
public sealed class EventBuilder(
    EffectCatalog catalog, EffectSynthesizer effects, SpeakerCatalog speakers, SpeechSynthesizer speech, SongBuilder songs, SoundCache cache)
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
            text.Append('\n').Append(DescribeSound(sound));
        if (plan.Song != null)
            text.Append('\n').Append(songs.Describe(plan.Song));
        return text.ToString();
    }

    private string DescribeSound(string sound) =>
        speakers.ParseLine(sound) is { } line ? speakers[line.Speaker].DescribeSpeech(line.Text) : catalog.Describe(ParseEffect(sound).Name);

    private BankContent SynthesizeEvent(EventPlan plan)
    {
        if (plan.Song != null)
            return songs.Build(plan.Song, plan.Template, plan.Loudness);
        if (plan.Template.HasSlot)
            return new BankContent { Events = [plan.Template] };
        if (plan.IsSilent)
            return new BankContent { Events = [plan.Template with { Parts = [new BankPart { Length = SilentFrames, Jumps = [new BankJump(0)] }] }] };
        var sounds = new List<BankSound>();
        var indices = new Dictionary<string, int>();
        foreach (var sound in plan.Choices.Select(static choice => choice.Sound))
        {
            if (sound.Length > 0 && indices.TryAdd(sound, sounds.Count))
                sounds.Add(SoundPacker.Pack(SynthesizeSound(sound), LoudnessOf(sound, plan)));
        }

        var parts = plan.Parts.Select((part, index) => CreatePart(plan, part, index, sounds, indices)).ToArray();
        return new BankContent { Events = [plan.Template with { Parts = parts }], Sounds = sounds };
    }

    private static double LoudnessOf(string sound, EventPlan plan)
    {
        var isPhoneme = sound.EndsWith('/');
        return isPhoneme ? plan.Loudness - SpeechClipBuilder.PhonemeAttenuation : plan.Loudness;
    }

    /// <param name="indices">The index of each sound in the bank.</param>
    private static BankPart CreatePart(EventPlan plan, PlannedPart part, int partIndex, List<BankSound> sounds, Dictionary<string, int> indices)
    {
        var cues = part.Cues.Select(cue => new BankCue
        {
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

    private AudioClip SynthesizeSound(string sound)
    {
        if (speakers.ParseLine(sound) is { } line)
            return speech.Speak(speakers[line.Speaker], line.Text);
        var (effect, transpose) = ParseEffect(sound);
        return effects.Synthesize(effect, transpose).ToClip(effect);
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
