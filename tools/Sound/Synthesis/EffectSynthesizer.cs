using System;
using System.Text.Json.Nodes;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Synthesises effects by mixing the layers of their recipes.</summary>
public sealed class EffectSynthesizer(EffectCatalog catalog)
{
    /// <summary>Part of the cache key of every effect. Increase it when the code makes a different sound from the same recipe.</summary>
    public const int Version = 9;

    /// <summary>The pan of the two channels of a continuous sound.</summary>
    private const double StereoWidth = 0.8;

    /// <summary>The widest pan of a sound that repeats in a loop.</summary>
    private const double WidestPan = 0.7;

    /// <summary>The lowest level of a sound that repeats, compared with its full one. The levels vary, so that the sound is less mechanical.</summary>
    private const double QuietestRepeat = 0.6;

    private const float ReverbDecaySeconds = 1.2f;

    /// <summary>Synthesises an effect. Loops and effects with reverb are in stereo.</summary>
    /// <param name="effect">The name of the effect's recipe.</param>
    /// <param name="transpose">The number of semitones by which the effect is raised.</param>
    public AudioBuffer Synthesize(string effect, double transpose = 0)
    {
        var buffer = SynthesizeDry(effect, transpose);
        var settings = catalog.Recipe(effect) as JsonObject;
        var reverb = settings.Number("reverb");
        if (reverb > 0)
        {
            buffer = buffer.ToStereo();
            buffer.AddReverb(reverb, ReverbDecaySeconds);
        }

        var end = settings?["layers"] != null ? settings.Number("ms") / 1000 : 0;
        // An effect with a fixed length fades out in its last third.
        if (end > 0)
            buffer.FadeOut(end * 2 / 3, end);
        if (!buffer.IsLoop)
            buffer.TrimTail();
        return buffer;
    }

    private AudioBuffer SynthesizeDry(string effect, double transpose)
    {
        var recipe = catalog.Recipe(effect);
        var random = new SeededRandom(effect);
        var loopSeconds = (recipe as JsonObject).Number("loop");
        var buffer = loopSeconds > 0 ? new AudioBuffer(2, loopSeconds) { IsLoop = true } : new AudioBuffer(1);
        foreach (var layer in EffectCatalog.LayersOf(recipe))
        {
            if (buffer.IsLoop && layer["every"] == null)
                MixContinuousLayer(buffer, layer, transpose, random, effect);
            else
                MixLayer(buffer, layer, transpose, random, effect);
        }

        return buffer;
    }

    /// <summary>Mixes a layer that sounds for the whole loop. Each channel gets a version of its own, which sounds wide.</summary>
    private void MixContinuousLayer(AudioBuffer buffer, JsonNode layer, double transpose, SeededRandom random, string effect)
    {
        var gain = Amplitude.FromDecibels(layer.Number("db"));
        buffer.Mix(SynthesizeLayer(layer, transpose, buffer.Frames, random, effect), 0, gain, -StereoWidth);
        buffer.Mix(SynthesizeLayer(layer, transpose, buffer.Frames, random, effect), 0, gain, StereoWidth);
    }

    /// <summary>Mixes a layer that sounds once or repeatedly. In a loop it repeats until the end.</summary>
    private void MixLayer(AudioBuffer buffer, JsonNode layer, double transpose, SeededRandom random, string effect)
    {
        var layerGain = Amplitude.FromDecibels(layer.Number("db"));
        var start = layer.Number("at") / 1000;
        var intervals = layer.Numbers("every");
        // Irregular sounds should not all begin with the loop.
        if (buffer.IsLoop && intervals!.Length > 1)
            start += random.Between(0, intervals[0]);
        var count = buffer.IsLoop ? int.MaxValue : (int)layer.Number("times", 1);
        for (var repeat = 0; repeat < count; repeat++)
        {
            if (buffer.IsLoop && start >= (double)buffer.Frames / BankFile.Frequency)
                break;
            var semitones = transpose + layer.Number("transpose") + layer.Number("transposeEach") * repeat + random.Between(-1, 1) * layer.Number("detune");
            var samples = SynthesizeLayer(layer, semitones, loopFrames: 0, random, effect);
            var pan = buffer.IsLoop ? random.Between(-WidestPan, WidestPan) : 0;
            var gain = intervals == null ? layerGain : layerGain * random.Between(QuietestRepeat, 1);
            buffer.Mix(samples, AudioBuffer.FramesIn(start), gain, pan);
            if (intervals != null)
                start += intervals.Length > 1 ? random.Between(intervals[0], intervals[1]) : intervals[0];
        }
    }

    /// <summary>Synthesises a layer with a peak of 1, so that its "db" means the same for all kinds of layers.</summary>
    /// <param name="loopFrames">The length of a continuous sound that loops, or 0.</param>
    private float[] SynthesizeLayer(JsonNode layer, double transpose, int loopFrames, SeededRandom random, string effect)
    {
        var samples = SynthesizeUnscaled(layer, transpose, loopFrames, random, effect);
        var peak = Math.Max(1e-6f, Amplitude.Peak(samples));
        foreach (ref var sample in samples.AsSpan())
            sample /= peak;
        return samples;
    }

    private float[] SynthesizeUnscaled(JsonNode layer, double transpose, int loopFrames, SeededRandom random, string effect)
    {
        var pitchRatio = Math.Pow(2, transpose / 12);
        if (layer.Text("use") is { } other)
        {
            var used = SynthesizeDry(other, transpose);
            return used.Channels == 1
                ? used.Samples.ToArray()
                : throw new ContentException($"\"{effect}\" uses the loop \"{other}\"", EffectCatalog.EffectsFile);
        }

        if (layer.Text("play") is { } instrument)
            return PlayNotes(catalog.Instrument(instrument), layer, transpose, random, effect);
        // Speech keeps its pitch when its effect is transposed.
        if (catalog.SpeechOf(layer) is { } speech)
            return Resampler.ToMono(speech.Decode(), BankFile.Frequency);
        return LayerSynthesizer.Synthesize(layer, pitchRatio, loopFrames, random)
            ?? throw new ContentException($"a layer of \"{effect}\" makes no sound", EffectCatalog.EffectsFile);
    }

    private static float[] PlayNotes(Instrument instrument, JsonNode layer, double transpose, SeededRandom random, string effect)
    {
        var buffer = new AudioBuffer(1);
        var stepSeconds = layer.Number("step", 0.12);
        var noteSeconds = layer.Number("hold", stepSeconds);
        var start = 0.0;
        foreach (var chord in (layer.Text("notes") ?? "C5").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            foreach (var name in chord == "-" ? [] : chord.Split('+'))
            {
                var note = MidiNote.Parse(name) ?? throw new ContentException($"\"{name}\" in \"{effect}\" is no note", EffectCatalog.EffectsFile);
                buffer.Mix(instrument.Play(MidiNote.ToHertz(note + transpose), noteSeconds, random), AudioBuffer.FramesIn(start));
            }

            start += stepSeconds;
        }

        return buffer.Samples.ToArray();
    }
}
