/*
 * Turns an EventPlan into finished bank content, or takes it from the cache when nothing that
 * shapes it has changed. Make looks up the text from Describe; on a miss MakeNow builds the
 * content, which is compressed and written as bytes, and in both cases the bytes are read back.
 * Songs, slots and control events leave MakeNow early. All other events go through MakePart, whose
 * cues point by index into one list of sounds that the parts share.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using System.Text.Json;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Makes events with all their sounds, each as a little bank of its own.</summary>
public sealed class EventBuilder(EffectSynthesizer effects, SpeakerCatalog cast, SpeechSynthesizer speech, SongBuilder songs, SoundCache cache)
{
    /// <summary>Control events and placeholders last as long, again and again.</summary>
    private const int SilentFrames = BankFile.Frequency;

    /// <summary>
    /// The choices of a cue are tuples, which keep their items in fields. The serializer skips
    /// fields by default, so their values and sounds would be missing from the cache key.
    /// </summary>
    private static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    private readonly BankCompressor _compressor = new(cache);

    public BankContent Make(EventPlan plan) => BankFile.Read(cache.Get(Describe(plan), () => BankFile.Write(_compressor.Compress(MakeNow(plan)))));

    /// <summary>
    /// Whatever changes the audio must show in this text, or Make would return an outdated bank.
    /// </summary>
    private string Describe(EventPlan plan)
    {
        var text = new StringBuilder(SoundPacker.Encoding);
        text.Append(JsonSerializer.Serialize(plan, WithFields));
        var choices = plan.Parts.SelectMany(static part => part.Cues).SelectMany(static cue => cue.Choices);
        foreach (var sound in choices.Select(static choice => choice.Sound).Distinct())
            text.Append('\n').Append(DescribeSound(sound));
        if (plan.Song != null)
            text.Append('\n').Append(songs.Describe(plan.Song));
        return text.ToString();
    }

    /// <summary>
    /// Half tones are cut off here but still reach the key through the serialized plan.
    /// </summary>
    private string DescribeSound(string sound) =>
        TrySpeaker(sound, out var speaker, out _) ? cast[speaker].ToString() : effects.Describe(Split(sound).Name);

    private BankContent MakeNow(EventPlan plan)
    {
        if (plan.Song != null)
            return songs.Make(plan.Song, plan.Shape, plan.Loudness);
        if (plan.Shape.HasSlot)
            return new BankContent { Events = [plan.Shape] };
        if (plan.Shape.BusEffects != BusEffects.None)
            return new BankContent { Events = [plan.Shape with { Parts = [new BankPart { Length = SilentFrames, Jumps = [new BankJump(0)] }] }] };
        var sounds = new List<BankSound>();
        // Shared by the parts, so a sound that two cues name is made and stored once.
        var known = new Dictionary<string, int>();
        var parts = plan.Parts.Select((part, index) => MakePart(plan, part, index, sounds, known)).ToArray();
        return new BankContent { Events = [plan.Shape with { Parts = parts }], Sounds = sounds };
    }

    private BankPart MakePart(EventPlan plan, PlannedPart part, int index, List<BankSound> sounds, Dictionary<string, int> known)
    {
        // ToArray runs Add for the choices right here, because the length below reads the frames
        // of the stored sounds.
        var cues = part.Cues.Select(cue => new BankCue
        {
            Loops = plan.Loops,
            LayerParameter = cue.Layer,
            PickParameters = cue.Pick,
            Choices = cue.Choices.Select(choice => new BankChoice(Add(choice.Sound), choice.Values)).ToArray(),
        }).ToArray();
        // A jump leads back to the part's own index: under a condition if there is one, else
        // unconditionally in a loop.
        BankJump[] jumps = part.Again is { } again ? [new BankJump(index, again)] : plan.Loops ? [new BankJump(index)] : [];
        // Without fixed seconds the longest choice decides: 900 frames, 1200 frames and a silent
        // choice give 1200, while silence alone gives 1.
        return new BankPart
        {
            Length = part.Seconds > 0
                ? AudioBuffer.FramesOf(part.Seconds)
                : Math.Max(1, cues.SelectMany(static cue => cue.Choices).Max(choice => choice.Sound < 0 ? 1 : sounds[choice.Sound].Frames)),
            FitsSounds = jumps.Length == 0 && part.Seconds == 0,
            Cues = cues,
            Jumps = jumps,
        };

        int Add(string sound)
        {
            // Silence is not stored; the index -1 marks it.
            if (sound.Length == 0)
                return -1;
            if (!known.TryGetValue(sound, out var place))
            {
                known.Add(sound, place = sounds.Count);
                sounds.Add(SoundPacker.Pack(MakeSound(sound), plan.Loudness - (sound.EndsWith('/') ? SpeechClipBuilder.BelowWords : 0)));
            }

            return place;
        }
    }

    private AudioClip MakeSound(string sound)
    {
        if (TrySpeaker(sound, out var speaker, out var text))
            return speech.Speak(cast[speaker], text);
        var (name, up) = Split(sound);
        var strip = effects.Make(name, up);
        return AudioClip.Create(name, strip.Samples.ToArray(), strip.Channels, BankFile.Frequency);
    }

    /// <summary>
    /// Splits at the first ": ", so later colons stay in the text. If the cast does not know the
    /// speaker, the whole string is treated as an effect.
    /// </summary>
    private bool TrySpeaker(string sound, out string speaker, out string text)
    {
        var colon = sound.IndexOf(": ", StringComparison.Ordinal);
        speaker = colon < 0 ? "" : sound[..colon];
        text = colon < 0 ? "" : sound[(colon + 2)..];
        return colon > 0 && cast.Knows(speaker);
    }

    /// <summary>"coin +4" is the coin, four half tones higher.</summary>
    private static (string Name, double Up) Split(string sound)
    {
        // Only a signed number after the last blank is a shift: "big coin" stays whole, with 0.
        var blank = sound.LastIndexOf(' ');
        return blank > 0 && sound[blank + 1] is '+' or '-' && double.TryParse(sound[(blank + 1)..], CultureInfo.InvariantCulture, out var up)
            ? (sound[..blank], up)
            : (sound, 0);
    }
}
