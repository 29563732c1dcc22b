using System;
using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The speech engine of the package <c>libhtsengine1</c> with the statistical model of one English speaker.</summary>
/// <remarks>An engine is used by one thread at a time. It is kept, because reading the model takes longer than speaking a word.</remarks>
internal sealed unsafe class HtsEngine
{
    /// <summary>The index of the last coefficient in the model's mel-cepstra.</summary>
    public const int Order = 44;

    /// <summary>The coefficient of the all-pass filter that warps the frequencies of the model's mel-cepstra.</summary>
    public const float Warping = 0.45f;

    /// <summary>The stream of the model that holds the spectrum.</summary>
    private const nuint SpectrumStream = 0;

    /// <summary>The stream of the model that holds the logarithm of the pitch.</summary>
    private const nuint PitchStream = 1;

    private const string Library = "libHTSEngine.so.1";
    private const string Model = "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice";

    /// <summary>The number of values that describe the spectrum of a state: a mel-cepstrum and its first and second derivatives.</summary>
    private const int SpectrumLength = 3 * (Order + 1);

    /// <summary>The share of the vowel in "seat" that is mixed into the one in "sit".</summary>
    private const double CloseVowelShare = 0.5;

    /// <summary>The size reserved for the library's structure, which is several times what it needs.</summary>
    private const int StructureBytes = 4096;

    /// <summary>The states of the vowel in "boy" whose spectra its five states get, because the last one is too quiet to be held.</summary>
    private static readonly int[] OyStates = [0, 1, 3, 3, 4];

    private readonly void* _engine = NativeMemory.AllocZeroed(StructureBytes);

    public HtsEngine()
    {
        if (!File.Exists(Model))
            throw new ContentException("the speaker \"slt\" is missing: install the package festvox-us-slt-hts");
        try
        {
            HTS_Engine_initialize(_engine);
        }
        catch (DllNotFoundException)
        {
            throw new ContentException($"the library \"{Library}\" is missing: install the package libhtsengine1");
        }

        var hasLoaded = PassTexts([Model], (voices, count) => HTS_Engine_load(_engine, voices, count));
        if (!hasLoaded)
            throw new ContentException($"the speech engine cannot read \"{Model}\"");
        // Without this flag, the engine ignores the times of labels.
        HTS_Engine_set_phoneme_alignment_flag(_engine, 1);
    }

    /// <summary>Sets the variance of the spectrum and of the pitch over time, relative to the speaker's.</summary>
    public void SetVariance(double spectrum, double pitch)
    {
        HTS_Engine_set_gv_weight(_engine, SpectrumStream, spectrum);
        HTS_Engine_set_gv_weight(_engine, PitchStream, pitch);
    }

    /// <summary>Transposes the pitch by semitones.</summary>
    public void SetTransposition(double semitones) => HTS_Engine_add_half_tone(_engine, semitones);

    /// <summary>Chooses the states of the model for the phonemes. Every phoneme has the same number of states.</summary>
    /// <param name="labels">A label with times for each phoneme.</param>
    public void ChooseStates(string[] labels)
    {
        HTS_Engine_refresh(_engine);
        if (!PassTexts(LengthenShortPhonemes(labels), (texts, count) => HTS_Engine_generate_state_sequence_from_strings(_engine, texts, count)))
            throw new ContentException($"the speech engine cannot speak \"{labels[0]}\"");
    }

    /// <summary>Chooses the states like <see cref="ChooseStates"/>, and corrects two vowels that the model's speaker pronounces unclearly.</summary>
    /// <remarks>Her vowel in "sit" is so open that one hears "set", and the one at the end of "boy" fades too early.</remarks>
    public void ChooseClearStates(string[] labels)
    {
        ChooseStates(Array.ConvertAll(labels, static label => label.Replace("-ih+", "-iy+")));
        var closeSpectra = ReadSpectra(labels.Length);
        ChooseStates(labels);
        var spectra = ReadSpectra(labels.Length);
        for (var phoneme = 0; phoneme < labels.Length; phoneme++)
        {
            if (labels[phoneme].Contains("-ih+"))
                MixSpectra(phoneme, spectra, closeSpectra);
            else if (labels[phoneme].Contains("-oy+pau"))
                RearrangeSpectra(phoneme, spectra, OyStates);
        }
    }

    /// <summary>Makes a phoneme louder, from one of its states on.</summary>
    /// <param name="gain">The natural logarithm of the factor by which the amplitude rises.</param>
    public void Amplify(int phoneme, int firstState, double gain)
    {
        var states = (int)HTS_Engine_get_nstate(_engine);
        for (var state = phoneme * states + firstState; state < (phoneme + 1) * states; state++)
        {
            // The first value of a mel-cepstrum is the logarithm of the amplitude.
            var logAmplitude = HTS_Engine_get_state_mean(_engine, SpectrumStream, (nuint)state, 0);
            SetSpectrum(state, 0, logAmplitude + gain);
        }
    }

    /// <summary>Generates the pitch and the spectrum of the chosen states.</summary>
    /// <returns>The natural logarithm of the pitch and the mel-cepstrum of each frame. The former is below 0 where the speech is unvoiced.</returns>
    public (float[] LogPitch, float[][] Cepstra) Generate()
    {
        var isGenerated = HTS_Engine_generate_parameter_sequence(_engine) != 0;
        // The engine's own vocoder takes several times as long as ours. A stopped engine leaves it out.
        HTS_Engine_set_stop_flag(_engine, 1);
        if (!isGenerated || HTS_Engine_generate_sample_sequence(_engine) == 0)
            throw new ContentException("the speech engine failed");
        var logPitch = new float[HTS_Engine_get_total_frame(_engine)];
        var cepstra = new float[logPitch.Length][];
        for (var frame = 0; frame < logPitch.Length; frame++)
        {
            logPitch[frame] = (float)HTS_Engine_get_generated_parameter(_engine, PitchStream, (nuint)frame, 0);
            cepstra[frame] = new float[Order + 1];
            for (var i = 0; i <= Order; i++)
                cepstra[frame][i] = (float)HTS_Engine_get_generated_parameter(_engine, SpectrumStream, (nuint)frame, (nuint)i);
        }

        HTS_Engine_refresh(_engine);
        return (logPitch, cepstra);
    }

    /// <summary>Reads the mean spectrum of each state of some phonemes.</summary>
    private double[][] ReadSpectra(int phonemes)
    {
        var spectra = new double[phonemes * (int)HTS_Engine_get_nstate(_engine)][];
        for (var state = 0; state < spectra.Length; state++)
        {
            spectra[state] = new double[SpectrumLength];
            for (var i = 0; i < SpectrumLength; i++)
                spectra[state][i] = HTS_Engine_get_state_mean(_engine, SpectrumStream, (nuint)state, (nuint)i);
        }

        return spectra;
    }

    /// <summary>Gives a phoneme a mixture of two spectra.</summary>
    private void MixSpectra(int phoneme, double[][] spectra, double[][] closeSpectra)
    {
        var states = (int)HTS_Engine_get_nstate(_engine);
        for (var state = phoneme * states; state < (phoneme + 1) * states; state++)
        {
            for (var i = 0; i < SpectrumLength; i++)
                SetSpectrum(state, i, double.Lerp(spectra[state][i], closeSpectra[state][i], CloseVowelShare));
        }
    }

    /// <summary>Gives each state of a phoneme the spectrum of another one.</summary>
    private void RearrangeSpectra(int phoneme, double[][] spectra, int[] sources)
    {
        var first = phoneme * (int)HTS_Engine_get_nstate(_engine);
        for (var state = 0; state < sources.Length; state++)
        {
            for (var i = 0; i < SpectrumLength; i++)
                SetSpectrum(first + state, i, spectra[first + sources[state]][i]);
        }
    }

    private void SetSpectrum(int state, int index, double value) =>
        HTS_Engine_set_state_mean(_engine, SpectrumStream, (nuint)state, (nuint)index, value);

    /// <summary>Gives each phoneme at least one frame for each of its states. The engine does the same, but prints a warning each time.</summary>
    private string[] LengthenShortPhonemes(string[] labels)
    {
        var ticksPerPhoneme = (long)HTS_Engine_get_nstate(_engine) * HtsVoice.ToTicks(HtsVoice.FrameSeconds);
        var lengthened = new string[labels.Length];
        var earliestEnd = 0L;
        for (var i = 0; i < labels.Length; i++)
        {
            earliestEnd += ticksPerPhoneme;
            var cells = labels[i].Split(' ');
            earliestEnd = Math.Max(earliestEnd, long.Parse(cells[1], CultureInfo.InvariantCulture));
            lengthened[i] = $"{cells[0]} {earliestEnd} {cells[2]}";
        }

        return lengthened;
    }

    /// <summary>Passes an array of texts to a function, which must not keep the pointers.</summary>
    private static bool PassTexts(string[] texts, Func<nint[], nuint, byte> function)
    {
        var pointers = Array.ConvertAll(texts, Marshal.StringToCoTaskMemUTF8);
        var result = function(pointers, (nuint)pointers.Length);
        Array.ForEach(pointers, Marshal.FreeCoTaskMem);
        return result != 0;
    }

    [DllImport(Library)]
    private static extern void HTS_Engine_initialize(void* engine);

    [DllImport(Library)]
    private static extern byte HTS_Engine_load(void* engine, nint[] voices, nuint count);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_phoneme_alignment_flag(void* engine, byte isAligned);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_gv_weight(void* engine, nuint stream, double weight);

    [DllImport(Library)]
    private static extern void HTS_Engine_add_half_tone(void* engine, double semitones);

    [DllImport(Library)]
    private static extern byte HTS_Engine_generate_state_sequence_from_strings(void* engine, nint[] labels, nuint count);

    [DllImport(Library)]
    private static extern nuint HTS_Engine_get_nstate(void* engine);

    [DllImport(Library)]
    private static extern double HTS_Engine_get_state_mean(void* engine, nuint stream, nuint state, nuint index);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_state_mean(void* engine, nuint stream, nuint state, nuint index, double value);

    [DllImport(Library)]
    private static extern byte HTS_Engine_generate_parameter_sequence(void* engine);

    [DllImport(Library)]
    private static extern void HTS_Engine_set_stop_flag(void* engine, byte isStopped);

    [DllImport(Library)]
    private static extern byte HTS_Engine_generate_sample_sequence(void* engine);

    [DllImport(Library)]
    private static extern nuint HTS_Engine_get_total_frame(void* engine);

    [DllImport(Library)]
    private static extern double HTS_Engine_get_generated_parameter(void* engine, nuint stream, nuint frame, nuint index);

    [DllImport(Library)]
    private static extern void HTS_Engine_refresh(void* engine);
}
