/*
 * Turns JSON recipes into audio. Make has MakeDry build the strip, then adds the room, the fade
 * and the cut that belong to the whole effect. MakeDry sends each layer through Lay, which decides
 * when, how high and how loud it sounds, and Cook, which makes the samples; a layer with "use"
 * leads back to MakeDry, so effects can nest. One random generator, seeded with the effect's name,
 * is handed through these steps, so the order of the draws is part of the sound. Describe follows
 * the same references to give a text of everything that goes into an effect.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Nodes;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Cooks effects from the recipes in effects.json: notes, tones, noises, words and other effects in layers.</summary>
public sealed class EffectSynthesizer
{
    /// <summary>Raise it when the code makes something else from the same recipes. Spoken words stay.</summary>
    public const int Version = 8;

    private const string EffectsFile = "sounds/effects.json";
    private const string InstrumentsFile = "sounds/instruments.json";

    /// <summary>How far the two halves of a place stand apart.</summary>
    private const double Width = 0.8;

    /// <summary>
    /// The web defaults match property names regardless of case and accept numbers written as
    /// strings.
    /// </summary>
    private static readonly JsonSerializerOptions Values = new(JsonSerializerDefaults.Web);

    private readonly JsonObject _effects;
    private readonly JsonObject _instruments;
    private readonly SpeakerCatalog _cast;
    private readonly SpeechSynthesizer _speech;
    /// <summary>
    /// Instruments by name, filled on first use. Two threads may both deserialize the same one, but
    /// both get the one that was stored.
    /// </summary>
    private readonly ConcurrentDictionary<string, Instrument> _known = new();

    public EffectSynthesizer(SoundSources sources, SpeakerCatalog cast, SpeechSynthesizer speech)
    {
        _effects = sources.Json(EffectsFile);
        _instruments = sources.Json(InstrumentsFile);
        _cast = cast;
        _speech = speech;
    }

    public bool HasInstrument(string name) => _instruments.ContainsKey(name);

    /// <summary>
    /// An unknown name gives a null node, which deserializes to null and so raises the exception;
    /// nothing is then stored for it.
    /// </summary>
    public Instrument Instrument(string name) => _known.GetOrAdd(name, key =>
        _instruments[key].Deserialize<Instrument>(Values)
        ?? throw new ContentException($"there is no instrument \"{key}\"", InstrumentsFile));

    /// <summary>All that an effect is made from, as text: it changes whenever the sound may change.</summary>
    public string Describe(string name)
    {
        // Sorted by ordinal comparison, so the text does not depend on the order in which the
        // references are visited.
        var told = new SortedDictionary<string, string>(StringComparer.Ordinal) { ["made by"] = $"{Version}" };
        if (HasInstrument(name))
            TellInstrument(name, told);
        // Adds nothing if the name belongs to an instrument only.
        Tell(name, told);
        return string.Join('\n', told.Select(static pair => pair.Key + " " + pair.Value));
    }

    /// <summary>The effect, so many half tones higher than written. Loops are in stereo and fit themselves.</summary>
    public AudioBuffer Make(string name, double up = 0)
    {
        var strip = MakeDry(name, up);
        // Only a recipe written as an object can have a room; one that is a bare array of layers
        // has no place for such settings.
        var room = _effects[name] is JsonObject recipe ? recipe.Number("room") : 0;
        if (room > 0)
        {
            strip = strip.InStereo();
            strip.AddRoom(room, 1.2f);
        }

        // Beside "layers", "ms" is the length of the whole effect. Without them the recipe is its
        // own single layer and "ms" is that layer's length, which has been applied already. With
        // 900, the fade gets 0.6 and 0.9 seconds.
        var end = _effects[name] is JsonObject whole && whole["layers"] != null ? whole.Number("ms") / 1000 : 0;
        if (end > 0)
            strip.FadeOut(end * 2 / 3, end);
        // A loop must keep its exact length, or it would repeat at the wrong moment.
        if (!strip.Wraps)
            strip.CutTail();
        return strip;
    }

    /// <summary>
    /// Lays all layers without room, fade or cut. Since "use" comes here and not to Make, those
    /// settings of a used effect do not reach the effect that uses it.
    /// </summary>
    private AudioBuffer MakeDry(string name, double up)
    {
        var recipe = _effects[name] ?? throw new ContentException($"there is no effect \"{name}\"", EffectsFile);
        // Seeded with the name, so an effect gets the same random numbers on each run and wherever
        // it is used.
        var chance = new SeededRandom(name);
        var loop = recipe is JsonObject ? recipe.Number("loop") : 0;
        var strip = loop > 0 ? new AudioBuffer(2, loop) { Wraps = true } : new AudioBuffer(1);
        foreach (var layer in Layers(recipe))
            Lay(strip, layer, up, chance, name);
        return strip;
    }

    /// <summary>
    /// A recipe may be an array of layers, an object with "layers", or a single layer by itself.
    /// </summary>
    private static IEnumerable<JsonNode> Layers(JsonNode recipe) =>
        (recipe as JsonArray ?? recipe["layers"] as JsonArray)?.Select(static layer => layer!) ?? [recipe];

    private static string Speaker(JsonNode layer) => layer.Text("by") ?? "narrator";

    /// <summary>
    /// Collects the recipe and, through "use", those below it. TryAdd fails for a name already
    /// told, which also ends the recursion if two effects use each other.
    /// </summary>
    private void Tell(string name, SortedDictionary<string, string> told)
    {
        if (_effects[name] is not { } recipe || !told.TryAdd(name, recipe.ToJsonString()))
            return;
        foreach (var layer in Layers(recipe))
        {
            if (layer.Text("use") is { } other)
                Tell(other, told);
            if (layer.Text("play") is { } instrument)
                TellInstrument(instrument, told);
            if (layer["say"] != null)
                told["speaker " + Speaker(layer)] = _cast[Speaker(layer)].ToString();
        }
    }

    /// <summary>
    /// A missing instrument is told as empty text instead of raising an error; the exception comes
    /// when its notes are played.
    /// </summary>
    private void TellInstrument(string name, SortedDictionary<string, string> told) =>
        told["instrument " + name] = _instruments[name]?.ToJsonString() ?? "";

    /// <summary>
    /// Places one layer on the strip, once or repeatedly. "at" is in milliseconds, but "every" is
    /// in seconds: one number is a fixed interval, two are the bounds of a random one.
    /// </summary>
    private void Lay(AudioBuffer strip, JsonNode layer, double up, SeededRandom chance, string name)
    {
        // Decibels to a factor: -6 gives about 0.5, and 0 gives 1.
        var gain = Math.Pow(10, layer.Number("db") / 20);
        var at = layer.Number("at") / 1000;
        var every = layer.Numbers("every");
        if (strip.Wraps && every == null)
        {
            // What goes on all the time comes from both sides.
            strip.Add(Cook(layer, up, strip, chance, name), 0, gain, -Width);
            // Cooked anew instead of reusing the first piece: the generator has moved on, so a
            // noise gets other samples on this side.
            strip.Add(Cook(layer, up, strip, chance, name), 0, gain, Width);
            return;
        }

        // In a place nothing but a clock begins with the loop.
        if (strip.Wraps && every!.Length > 1)
            at += chance.Between(0, every[0]);
        // In a loop the end of the strip limits the repeats, not "times".
        var times = strip.Wraps && every != null ? int.MaxValue : (int)layer.Number("times", 1);
        for (var time = 0; time < times; time++)
        {
            if (strip.Wraps && at >= (double)strip.Frames / BankFile.Frequency)
                break;
            // With "higher" 3 and "up" 2, the third repeat is 3 + 2 * 2 = 7 half tones up, before
            // "stray". The random number is drawn even without "stray", so adding one does not
            // shift the later draws.
            var pitch = up + layer.Number("higher") + layer.Number("up") * time + chance.Between(-1, 1) * layer.Number("stray");
            var piece = Cook(layer, pitch, strip, chance, name);
            // Repeated pieces in a loop land at random places between the sides; otherwise "side"
            // decides.
            var side = strip.Channels == 2 && every != null ? chance.Between(-0.7, 0.7) : layer.Number("side");
            strip.Add(piece, AudioBuffer.FramesOf(at), gain * (every == null ? 1 : chance.Between(0.6, 1)), side);
            if (every != null)
                at += every.Length > 1 ? chance.Between(every[0], every[1]) : every[0];
        }
    }

    /// <summary>One layer, as loud as every other: what "db" says then holds for all kinds.</summary>
    private float[] Cook(JsonNode layer, double up, AudioBuffer strip, SeededRandom chance, string name)
    {
        // The samples are scaled in place, so CookAsIs must return an array that nothing else
        // holds.
        var samples = CookAsIs(layer, up, strip, chance, name);
        // Starts above 0, so that a silent layer is not divided by zero.
        var peak = 1e-6f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        foreach (ref var sample in samples.AsSpan())
            sample /= peak;
        return samples;
    }

    /// <summary>
    /// The first key found decides the kind of layer, so the order of these checks matters if a
    /// layer has several.
    /// </summary>
    private float[] CookAsIs(JsonNode layer, double up, AudioBuffer strip, SeededRandom chance, string name)
    {
        // 12 half tones up double the frequency; 7 multiply it by about 1.5.
        var ratio = Math.Pow(2, up / 12);
        if (layer.Text("use") is { } other)
        {
            // A loop has two channels and wraps, so it cannot serve as a mono piece here.
            var used = MakeDry(other, up);
            return used.Channels == 1 ? used.Samples.ToArray() : throw new ContentException($"\"{name}\" uses the loop \"{other}\"", EffectsFile);
        }

        if (layer.Text("play") is { } instrument)
            return PlayNotes(Instrument(instrument), layer, up, chance, name);
        if (layer.Text("say") is { } text)
            return Speak(layer, text, ratio);
        if (layer.Text("tone") is { } tone)
            return Tone(tone, layer, ratio);
        // Above 0 only for a layer that fills the whole loop. 0 stands for a piece with its own
        // length, beginning and end.
        var loopFrames = strip.Wraps && layer["every"] == null ? strip.Frames : 0;
        if (layer["noise"] != null)
            return Noise(layer, ratio, loopFrames, chance);
        if (layer["drops"] != null || layer["crumbs"] != null)
            return Strew(layer, ratio, loopFrames, chance);
        if (layer["throat"] is { } throat)
        {
            var samples = throat.Deserialize<FormantSynthesizer>(Values)!.Sound(ratio, chance);
            Shape(samples, layer, "even");
            return samples;
        }

        throw new ContentException($"a layer of \"{name}\" makes no sound", EffectsFile);
    }

    /// <summary>
    /// Blanks separate the steps, "+" joins the notes of a chord and "-" is a rest. With a step of
    /// 0.12 seconds, "C5 E5+G5 - C6" starts notes at 0, 0.12 (two of them) and 0.36.
    /// </summary>
    private static float[] PlayNotes(Instrument instrument, JsonNode layer, double up, SeededRandom chance, string name)
    {
        var strip = new AudioBuffer(1);
        var step = layer.Number("step", 0.12);
        var time = 0.0;
        foreach (var chord in (layer.Text("notes") ?? "C5").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            foreach (var note in chord == "-" ? [] : chord.Split('+'))
            {
                var key = MidiNote.Key(note) ?? throw new ContentException($"\"{note}\" in \"{name}\" is no note", EffectsFile);
                strip.Add(instrument.Play(MidiNote.Hertz(key + up), layer.Number("hold", step), chance), AudioBuffer.FramesOf(time));
            }

            time += step;
        }

        return strip.Samples.ToArray();
    }

    private float[] Speak(JsonNode layer, string text, double ratio)
    {
        var speaker = _cast[Speaker(layer)];
        // Makes a changed copy, so the speaker in the catalogue stays as it is. The pitch ratio
        // also applies to an "hz" given by the layer.
        speaker = speaker with
        {
            Hz = layer.Number("hz", speaker.Hz) * ratio,
            Slow = layer.Number("slow", speaker.Slow),
            Small = layer.Number("small", speaker.Small),
        };
        return Resampler.ToMono(_speech.Speak(speaker, text), BankFile.Frequency);
    }

    private static float[] Tone(string kind, JsonNode layer, double ratio)
    {
        // The strengths of the partials, from the fundamental up: "hollow" has only the odd ones,
        // 1, 3, 5 and 7.
        double[] levels = kind switch
        {
            "sine" => [1],
            "soft" => [1, 0.25, 0.08],
            "hollow" => [1, 0, 0.3, 0, 0.12, 0, 0.05],
            "reed" => [0.8, 0.5, 0.4, 0.25, 0.15, 0.1],
            _ => throw new ContentException($"there is no tone \"{kind}\"", EffectsFile),
        };
        var hertz = layer.Numbers("hz") ?? [440];
        // The rate in hertz and the depth. [6, 0.02] moves 440 Hz between about 431 and 449 Hz,
        // six times a second.
        var wobble = layer.Numbers("wobble") ?? [0, 0];
        var samples = new float[AudioBuffer.FramesOf(layer.Number("ms", 120) / 1000)];
        double phase = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var share = (double)i / samples.Length;
            var shake = 1 + wobble[1] * Math.Sin(Math.Tau * wobble[0] * i / BankFile.Frequency);
            // The phase is summed up from sample to sample, because computing it from the current
            // frequency and the time would make it jump while the pitch glides.
            phase += Envelope.Along(hertz, share) * ratio * shake / BankFile.Frequency;
            double value = 0;
            for (var partial = 0; partial < levels.Length; partial++)
                value += levels[partial] * Math.Sin(Math.Tau * phase * (partial + 1));
            samples[i] = (float)value;
        }

        Shape(samples, layer, "hit");
        return samples;
    }

    private static float[] Strew(JsonNode layer, double ratio, int loopFrames, SeededRandom chance)
    {
        var samples = new float[loopFrames > 0 ? loopFrames : AudioBuffer.FramesOf(layer.Number("ms", 200) / 1000)];
        // The caller has checked that one of the two keys is there; if both are, "drops" wins.
        var band = (layer.Numbers("drops") ?? layer.Numbers("crumbs"))!.Select(hertz => hertz * ratio).ToArray();
        if (layer["drops"] != null)
            GrainSynthesizer.Bubbles(samples, band, layer.Number("rate", 60), loopFrames > 0, chance);
        else
            GrainSynthesizer.Crumbs(samples, band, layer.Number("rate", 300), layer.Number("ring", 4), loopFrames > 0, chance);
        // A loop gets no shape, since fading its ends would leave a gap at each repeat.
        if (loopFrames == 0)
            Shape(samples, layer, "hit");
        else if (layer.Numbers("swell") is { } swell)
            Swell(samples, swell, chance);
        return samples;
    }

    /// <summary>
    /// The second number is the depth: with 0.6 the gain is 0.4 where the drift is 0, and 1 where
    /// it is 1.
    /// </summary>
    private static void Swell(Span<float> samples, double[] swell, SeededRandom chance)
    {
        var drift = Envelope.Drift(swell[0], chance);
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= (float)(1 - swell[1] * (1 - drift((double)i / samples.Length)));
    }

    /// <summary>
    /// Filters random samples through a band that moves from "noise" to "to". With "swell" a drift
    /// moves the band and the loudness together; without it the band goes straight from one to the
    /// other.
    /// </summary>
    private static float[] Noise(JsonNode layer, double ratio, int loopFrames, SeededRandom chance)
    {
        var from = layer.Numbers("noise")!;
        var to = layer.Numbers("to") ?? from;
        var frames = loopFrames > 0 ? loopFrames : AudioBuffer.FramesOf(layer.Number("ms", 200) / 1000);
        var source = new float[frames];
        foreach (ref var sample in source.AsSpan())
            sample = chance.Noise();
        var samples = new float[frames];
        var band = new BandPassFilter();
        var swell = layer.Numbers("swell");
        var drift = swell == null ? null : Envelope.Drift(swell[0], chance);
        double wave = 0;
        // The same noise goes through the filter twice, so that the end of a loop runs into its beginning.
        for (var pass = loopFrames > 0 ? 0 : 1; pass < 2; pass++)
        {
            for (var i = 0; i < frames; i++)
            {
                // The filter is set only every 32 frames. Frame 0 is one of them, so the band and
                // the wave are fresh when a pass begins.
                if (i % 32 == 0)
                {
                    var share = (double)i / frames;
                    wave = drift?.Invoke(share) ?? share;
                    band.Set((from[0] + (to[0] - from[0]) * wave) * ratio, (from[1] + (to[1] - from[1]) * wave) * ratio);
                }

                // In a loop the second pass overwrites the first, of which only the state of the
                // filter remains.
                samples[i] = (float)(band.Next(source[i]) * (swell == null ? 1 : 1 - swell[1] * (1 - wave)));
            }
        }

        // Without a "shape", a noise under 0.15 seconds strikes and dies away, while a longer one
        // rises and falls.
        if (loopFrames == 0)
            Shape(samples, layer, frames < AudioBuffer.FramesOf(0.15) ? "hit" : "swell");
        return samples;
    }

    /// <summary>Lets a sound begin and end: by the name of a shape, or by levels along the way.</summary>
    private static void Shape(Span<float> samples, JsonNode layer, string usual)
    {
        var levels = layer["shape"] is JsonArray ? layer.Numbers("shape") : null;
        // The empty name marks a shape given as levels.
        var shape = levels == null ? layer.Text("shape") ?? usual : "";
        for (var i = 0; i < samples.Length; i++)
        {
            var share = (double)i / samples.Length;
            // Rises from 0 to 1 within 2 milliseconds, so that an abrupt start does not click. The
            // shapes that begin at 0 by themselves do without it.
            var start = Math.Min(1, i / (0.002 * BankFile.Frequency));
            // Halfway, "hit" is down to about 0.05. "swell" is loudest at about 37 % of the
            // length, and "even" is at full level between the first and the last twelfth.
            samples[i] *= (float)(shape switch
            {
                "" => start * Envelope.Level(levels!, share),
                "hit" => start * Math.Exp(-4.5 * share) * (1 - share),
                "swell" => Math.Pow(Math.Sin(Math.PI * Math.Pow(share, 0.7)), 1.5),
                "even" => Math.Min(1, Math.Min(share, 1 - share) * 12),
                "rise" => Math.Pow(share, 1.5) * Math.Min(1, (1 - share) * 12),
                _ => throw new ContentException($"there is no shape \"{shape}\"", EffectsFile),
            });
        }
    }
}
