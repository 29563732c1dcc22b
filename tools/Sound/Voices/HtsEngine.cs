using System;
using System.Collections.Concurrent;
using System.IO;
using System.Runtime.InteropServices;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Generates speech from a statistical model with the system's HTS library.</summary>
/// <remarks>An engine is used again for further texts, because its model takes longer to load than a word takes to speak.</remarks>
internal sealed unsafe class HtsEngine
{
    private const string Library = "libHTSEngine.so.1";
    private const string Model = "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice";

    /// <summary>More than the size of the library's structure, which only the library looks into.</summary>
    private const int StructureBytes = 4096;

    // The parameters that the model generates.
    private const nuint Spectrum = 0;
    private const nuint Pitch = 1;

    /// <summary>The weight of the spectrum's variance. The model's default makes short words burst; this value gave the best recognition rate.</summary>
    private const double SpectrumVariance = 0.55;

    private static readonly ConcurrentBag<HtsEngine> IdleEngines = [];

    private readonly void* _engine = NativeMemory.AllocZeroed(StructureBytes);

    private HtsEngine()
    {
        if (!File.Exists(Model))
            throw new ContentException("the speaker \"slt\" is missing: install the package festvox-us-slt-hts");
        HTS_Engine_initialize(_engine);
        if (HTS_Engine_load(_engine, [Model], 1) == 0)
            throw new ContentException($"the voice model {Model} is damaged: install the package festvox-us-slt-hts again");
        HTS_Engine_set_gv_weight(_engine, Spectrum, SpectrumVariance);
    }

    /// <summary>Speaks with an idle engine, or with a new one.</summary>
    /// <returns>The samples, and the natural logarithm of the pitch of each frame.</returns>
    public static (float[] Samples, float[] LogPitch) Speak(string labels, HtsStyle style)
    {
        if (!IdleEngines.TryTake(out var engine))
            engine = new HtsEngine();
        var speech = engine.Generate(labels, style);
        IdleEngines.Add(engine);
        return speech;
    }

    private (float[] Samples, float[] LogPitch) Generate(string labels, HtsStyle style)
    {
        HTS_Engine_set_phoneme_alignment_flag(_engine, style.KeepsLabelTimes ? (byte)1 : (byte)0);
        HTS_Engine_set_speed(_engine, style.Speed);
        HTS_Engine_add_half_tone(_engine, style.PitchOffset);
        HTS_Engine_set_gv_weight(_engine, Pitch, style.IntonationRange);
        // The library ignores everything from a line on that begins with a blank.
        var lines = labels.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (HTS_Engine_synthesize_from_strings(_engine, lines, (nuint)lines.Length) == 0)
            throw new ContentException("the phonemes of a text cannot be spoken");

        var samples = new float[HTS_Engine_get_nsamples(_engine)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (short)Math.Clamp(HTS_Engine_get_generated_speech(_engine, (nuint)i), short.MinValue, short.MaxValue) / 32768f;
        var logPitch = new float[HTS_Engine_get_total_frame(_engine)];
        for (var i = 0; i < logPitch.Length; i++)
            logPitch[i] = (float)HTS_Engine_get_generated_parameter(_engine, Pitch, (nuint)i, 0);
        HTS_Engine_refresh(_engine);
        return (samples, logPitch);
    }

    [DllImport(Library)]
    private static extern void HTS_Engine_initialize(void* engine);

    [DllImport(Library)]
    private static extern byte HTS_Engine_load(void* engine, string[] voices, nuint count);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_phoneme_alignment_flag(void* engine, byte isOn);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_speed(void* engine, double factor);

    [DllImport(Library)]
    private static extern void HTS_Engine_add_half_tone(void* engine, double halfTones);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_gv_weight(void* engine, nuint parameter, double weight);

    [DllImport(Library)]
    private static extern byte HTS_Engine_synthesize_from_strings(void* engine, string[] lines, nuint count);

    [DllImport(Library)]
    private static extern nuint HTS_Engine_get_nsamples(void* engine);

    [DllImport(Library)]
    private static extern double HTS_Engine_get_generated_speech(void* engine, nuint index);

    [DllImport(Library)]
    private static extern nuint HTS_Engine_get_total_frame(void* engine);

    [DllImport(Library)]
    private static extern double HTS_Engine_get_generated_parameter(void* engine, nuint parameter, nuint frame, nuint index);

    [DllImport(Library)]
    private static extern void HTS_Engine_refresh(void* engine);
}
