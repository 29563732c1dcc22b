using System;
using System.Text.Json;
using System.Text.Json.Nodes;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Synthesises the layers of effects that need neither an instrument nor a speaker: tones, noise, grains and formants.</summary>
internal static class LayerSynthesizer
{
    private const int FramesBetweenFilterUpdates = 32;

    /// <summary>Noise that is shorter than this has the envelope of a hit unless its recipe names another.</summary>
    private const double ShortNoiseSeconds = 0.15;

    /// <summary>The time in which hits and envelopes of levels rise, so that they do not click.</summary>
    private const double AttackSeconds = 0.002;

    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web);

    /// <param name="layer">The layer's recipe.</param>
    /// <param name="pitchRatio">The factor by which the pitch is raised.</param>
    /// <param name="loopFrames">The length of a continuous sound that loops, or 0.</param>
    /// <param name="random">The source of all random values.</param>
    /// <returns>The samples; null if the recipe names no sound.</returns>
    public static float[]? Synthesize(JsonNode layer, double pitchRatio, int loopFrames, SeededRandom random)
    {
        if (layer.Text("tone") is { } waveform)
            return Tone(waveform, layer, pitchRatio);
        if (layer["noise"] != null)
            return Noise(layer, pitchRatio, loopFrames, random);
        if (layer["bubbles"] != null || layer["crackle"] != null)
            return Grains(layer, pitchRatio, loopFrames, random);
        return layer["formants"] is { } formants ? Formants(formants, layer, pitchRatio, random) : null;
    }

    private static float[] Tone(string waveform, JsonNode layer, double pitchRatio)
    {
        double[] partialLevels = waveform switch
        {
            "sine" => [1],
            "soft" => [1, 0.25, 0.08],
            "hollow" => [1, 0, 0.3, 0, 0.12, 0, 0.05],
            _ => throw new ContentException($"there is no tone \"{waveform}\"", EffectCatalog.EffectsFile),
        };
        var hertz = layer.Numbers("hz") ?? [440];
        var vibrato = layer.Numbers("vibrato") ?? [0, 0];
        var samples = new float[AudioBuffer.FramesIn(layer.Number("ms", 120) / 1000)];
        double phase = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var vibratoRatio = 1 + vibrato[1] * Math.Sin(Math.Tau * vibrato[0] * i / BankFile.Frequency);
            phase += Envelope.FrequencyAt(hertz, (double)i / samples.Length) * pitchRatio * vibratoRatio / BankFile.Frequency;
            double value = 0;
            for (var partial = 0; partial < partialLevels.Length; partial++)
                value += partialLevels[partial] * Math.Sin(Math.Tau * phase * (partial + 1));
            samples[i] = (float)value;
        }

        ApplyEnvelope(samples, layer, "hit");
        return samples;
    }

    /// <summary>Filters white noise to a frequency band, which can move "to" another one: once, or back and forth as a loop swells.</summary>
    private static float[] Noise(JsonNode layer, double pitchRatio, int loopFrames, SeededRandom random)
    {
        var startBand = layer.Numbers("noise")!;
        var endBand = layer.Numbers("to") ?? startBand;
        var whiteNoise = new float[loopFrames > 0 ? loopFrames : AudioBuffer.FramesIn(layer.Number("ms", 200) / 1000)];
        foreach (ref var sample in whiteNoise.AsSpan())
            sample = random.NextNoise();
        var samples = new float[whiteNoise.Length];
        var filter = new BandPassFilter();
        var swell = layer.Numbers("swell") is { } recipe ? new Swell(recipe, random) : null;
        if (loopFrames > 0 && swell == null && layer["to"] != null)
            throw new ContentException("noise in a loop can move \"to\" another band only with a \"swell\"", EffectCatalog.EffectsFile);
        double shift = 0;
        // The first pass of a loop only brings the filter into the state that it has at the end, so that the loop repeats seamlessly.
        for (var pass = loopFrames > 0 ? 0 : 1; pass < 2; pass++)
        {
            for (var i = 0; i < samples.Length; i++)
            {
                if (i % FramesBetweenFilterUpdates == 0)
                {
                    var position = (double)i / samples.Length;
                    shift = swell?.HeightAt(position) ?? position;
                    filter.SetBand(Shifted(0) * pitchRatio, Shifted(1) * pitchRatio);
                }

                samples[i] = (float)(filter.Process(whiteNoise[i]) * (swell?.LevelAt(shift) ?? 1));
            }
        }

        if (loopFrames == 0)
            ApplyEnvelope(samples, layer, samples.Length < AudioBuffer.FramesIn(ShortNoiseSeconds) ? "hit" : "swell");
        return samples;

        double Shifted(int edge) => startBand[edge] + (endBand[edge] - startBand[edge]) * shift;
    }

    private static float[] Grains(JsonNode layer, double pitchRatio, int loopFrames, SeededRandom random)
    {
        var isLoop = loopFrames > 0;
        var samples = new float[isLoop ? loopFrames : AudioBuffer.FramesIn(layer.Number("ms", 200) / 1000)];
        var band = Array.ConvertAll((layer.Numbers("bubbles") ?? layer.Numbers("crackle"))!, hertz => hertz * pitchRatio);
        if (layer["bubbles"] != null)
            GrainSynthesizer.AddBubbles(samples, band, layer.Number("rate", 60), isLoop, random);
        else
            GrainSynthesizer.AddCrackle(samples, band, layer.Number("rate", 300), layer.Number("decay", 4) / 1000, isLoop, random);
        if (!isLoop)
            ApplyEnvelope(samples, layer, "hit");
        else if (layer.Numbers("swell") is { } recipe)
            ApplySwell(samples, new Swell(recipe, random));
        return samples;
    }

    private static float[] Formants(JsonNode formants, JsonNode layer, double pitchRatio, SeededRandom random)
    {
        var samples = formants.Deserialize<FormantSynthesizer>(Options)!.Synthesize(pitchRatio, random);
        ApplyEnvelope(samples, layer, "even");
        return samples;
    }

    private static void ApplySwell(Span<float> samples, Swell swell)
    {
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= (float)swell.LevelAt(swell.HeightAt((double)i / samples.Length));
    }

    /// <summary>Applies the layer's "envelope", which is a list of levels or the name of a shape.</summary>
    private static void ApplyEnvelope(Span<float> samples, JsonNode layer, string defaultShape)
    {
        var levels = layer["envelope"] is JsonArray ? layer.Numbers("envelope") : null;
        var shape = layer.Text("envelope") ?? defaultShape;
        for (var i = 0; i < samples.Length; i++)
        {
            var position = (double)i / samples.Length;
            var attack = Math.Min(1, i / (AttackSeconds * BankFile.Frequency));
            samples[i] *= (float)(levels == null ? LevelOf(shape, position, attack) : attack * Envelope.LevelAt(levels, position));
        }
    }

    /// <param name="position">The part of the sound that is over, from 0 to 1.</param>
    /// <param name="attack">The level of the short rise at the start, from 0 to 1.</param>
    private static double LevelOf(string shape, double position, double attack)
    {
        const double HitDecay = 4.5;

        // Below 1, the swell is loudest before its middle.
        const double SwellSkew = 0.7;

        // The power above 1 makes the quiet parts quieter.
        const double Curve = 1.5;

        // The fade at either end of a sound takes a twelfth of its length.
        const double FadesInLength = 12;
        return shape switch
        {
            "hit" => attack * Math.Exp(-HitDecay * position) * (1 - position),
            "swell" => Math.Pow(Math.Sin(Math.PI * Math.Pow(position, SwellSkew)), Curve),
            "even" => Math.Min(1, Math.Min(position, 1 - position) * FadesInLength),
            "rise" => Math.Pow(position, Curve) * Math.Min(1, (1 - position) * FadesInLength),
            _ => throw new ContentException($"there is no envelope \"{shape}\"", EffectCatalog.EffectsFile),
        };
    }
}
