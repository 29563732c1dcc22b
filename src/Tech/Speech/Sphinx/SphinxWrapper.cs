using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Tech.General;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>Wraps the process's single native speech decoder. It is not thread-safe.</summary>
/// <remarks>The library names include their versions, because the unversioned names exist only with development packages.</remarks>
public static unsafe class SphinxWrapper
{
    private const string Library = "libpocketsphinx.so.3";
    private const string BaseLibrary = "libsphinxbase.so.3";
    private const string Search = "my_grammar";
    private const int MaxLogLineLength = 2047;

    /// <summary>The decoder drops guesses less likely than the best by these factors. Its defaults drop some right answers at their first phonemes.</summary>
    private static readonly string[] Beams = ["-beam", "1e-80", "-pbeam", "1e-80", "-wbeam", "1e-60"];

    // A child has usually just heard the right answer and repeats it, so that answer is preferred to others that sound nearly alike.
    private const string ExpectedWeight = "/10000000000/ ";
    private const string OtherWeight = "/1/ ";

    private static readonly HashSet<string> Words = [];

    private static nint[] _options = [];
    private static nint _decoder;
    private static DebugCallback? _logReceiver;

    /// <summary>The rule of the current grammar; "" for none.</summary>
    private static string _rule = "";

    /// <summary>Receives a line of the library's log.</summary>
    internal delegate void DebugCallback(string message);

    public static bool IsInitialized => _decoder != 0;

    /// <summary>Starts the decoder. If that fails, no speech is recognised.</summary>
    /// <param name="filepath">The model folder, with a slash at its end. Check its files first, because the library ends the process if one is damaged.</param>
    public static void Startup(string filepath)
    {
        try
        {
            RegisterDebugCallback(LogCallback);
            // The library's own log is discarded, so this is all that a terminal shows of the model in use.
            Console.WriteLine(filepath);
            StartDecoder(filepath);
        }
        catch (DllNotFoundException exception)
        {
            Log.Error($"[Speech] The speech library is not installed: {exception.Message}");
        }
    }

    /// <summary>Adds a word to the decoder. Add alternative pronunciations, such as READ(2), after the first.</summary>
    /// <remarks>The decoder starts without a dictionary, because reading a whole one takes ten times as long as the rest of its start.</remarks>
    public static void AddWord(string word, string phonemes)
    {
        if (IsInitialized && Words.Add(word) && ps_add_word(_decoder, word, phonemes, 0) < 0)
            Log.Error($"[Speech] The decoder rejects the word {word}");
    }

    /// <summary>Sets the words to listen for, which must all have been added.</summary>
    /// <param name="wordList">The words, separated by " | ".</param>
    public static void SetWordList(string wordList) => SetGrammar(wordList, $"( {wordList} ) *");

    /// <summary>Sets the answers to listen for, of which the decoder hears at most one. All their words must have been added.</summary>
    /// <remarks>With a list of words it would hear further ones in the noise after an answer.</remarks>
    /// <param name="expected">The right answers, each of one or several words. The decoder prefers them to others that sound nearly the same.</param>
    /// <param name="others">Other answers.</param>
    public static void SetAnswers(IReadOnlyCollection<string> expected, IReadOnlyCollection<string> others)
    {
        var weighted = expected.Select(static answer => ExpectedWeight + answer).Concat(others.Select(static answer => OtherWeight + answer));
        var answers = string.Join(" | ", weighted);
        SetGrammar(answers, $"[ {answers} ]");
    }

    /// <summary>Decodes samples at 16 kHz.</summary>
    /// <param name="length">The number of samples to decode.</param>
    /// <param name="output">Receives the dictionary forms of the words in spoken order, each followed by a space.</param>
    public static void ProcessFile(int length, ReadOnlySpan<short> fileData, StringBuilder output)
    {
        // Without a grammar the library would end the process.
        if (_rule == "")
            return;
        // Start a new stream, or the noise level of earlier recordings would affect this one.
        ps_start_stream(_decoder);
        ps_start_utt(_decoder);
        fixed (short* first = fileData[..length])
            ps_process_raw(_decoder, first, (nuint)length, 0, 1);
        ps_end_utt(_decoder);
        for (var segment = ps_seg_iter(_decoder); segment != 0; segment = ps_seg_next(segment))
        {
            var word = Marshal.PtrToStringUTF8(ps_seg_word(segment)) ?? "";
            // Skip silence, noise and grammar markers.
            if (!word.StartsWith('<') && !word.StartsWith('[') && !word.StartsWith("(NULL)", StringComparison.Ordinal))
                output.Append(word).Append(' ');
        }
    }

    public static void Delete()
    {
        if (!IsInitialized)
            return;
        ps_free(_decoder);
        _decoder = 0;
        _rule = "";
        Words.Clear();
        FreeOptions();
    }

    /// <summary>Sends the library's log to a receiver instead of the console. Null changes nothing.</summary>
    internal static void RegisterDebugCallback(DebugCallback? callback)
    {
        if (callback == null)
            return;
        _logReceiver = callback;
        err_set_callback(&ReceiveLine, 0);
        // The library prints its list of options directly to this stream.
        err_set_logfp(0);
    }

    // Discard the log: it is long, and errors also show in the results of the library's functions.
    private static void LogCallback(string m)
    {
    }

    /// <remarks>The library declares variable arguments, but passes at most five, all of them texts or whole numbers.</remarks>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void ReceiveLine(nint data, int level, byte* format, nint first, nint second, nint third, nint fourth, nint fifth)
    {
        var line = stackalloc byte[MaxLogLineLength + 1];
        snprintf(line, MaxLogLineLength + 1, format, first, second, third, fourth, fifth);
        _logReceiver?.Invoke(Marshal.PtrToStringUTF8((nint)line) ?? "");
    }

    private static void SetGrammar(string wordList, string rule)
    {
        // Each new grammar permanently uses some memory.
        if (!IsInitialized || rule == _rule)
            return;
        _rule = "";
        if (wordList == "")
            return;
        var grammar = $"#JSGF V1.0;\ngrammar hello;\npublic <command> = {rule};";
        if (ps_set_jsgf_string(_decoder, Search, grammar) == 0 && ps_set_search(_decoder, Search) == 0)
            _rule = rule;
        else
            Log.Error($"[Speech] The decoder rejects the words {wordList}");
    }

    private static void StartDecoder(string filepath)
    {
        // The library keeps pointers to these texts.
        _options = Array.ConvertAll(
            ["wrenfold", "-hmm", filepath + "AcousticModel", .. Beams], Marshal.StringToCoTaskMemUTF8);
        var configuration = cmd_ln_parse_r(0, ps_args(), _options.Length, _options, 1);
        if (configuration == 0)
        {
            Log.Error("Config Error");
            FreeOptions();
            return;
        }

        var decoder = ps_init(configuration);
        cmd_ln_free_r(configuration);
        // From here on another thread may free the decoder, and the library counts the users of its configuration without a lock.
        _decoder = decoder;
        if (decoder != 0)
            return;
        Log.Error("Failed to create recognizer, see log for details\n");
        FreeOptions();
    }

    private static void FreeOptions()
    {
        Array.ForEach(_options, Marshal.FreeCoTaskMem);
        _options = [];
    }

    [DllImport("libc")]
    private static extern int snprintf(byte* text, nuint size, byte* format, nint first, nint second, nint third, nint fourth, nint fifth);

    [DllImport(BaseLibrary)]
    private static extern void err_set_logfp(nint stream);

    [DllImport(BaseLibrary)]
    private static extern void err_set_callback(delegate* unmanaged[Cdecl]<nint, int, byte*, nint, nint, nint, nint, nint, void> callback, nint data);

    [DllImport(BaseLibrary)]
    private static extern nint cmd_ln_parse_r(nint configuration, nint definitions, int count, nint[] arguments, int isStrict);

    [DllImport(BaseLibrary)]
    private static extern int cmd_ln_free_r(nint configuration);

    [DllImport(Library)]
    private static extern nint ps_args();

    [DllImport(Library)]
    private static extern nint ps_init(nint configuration);

    [DllImport(Library)]
    private static extern int ps_free(nint decoder);

    [DllImport(Library)]
    private static extern int ps_add_word(
        nint decoder, [MarshalAs(UnmanagedType.LPUTF8Str)] string word, [MarshalAs(UnmanagedType.LPUTF8Str)] string phonemes, int isForRunningSearch);

    [DllImport(Library)]
    private static extern int ps_set_jsgf_string(
        nint decoder, [MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string grammar);

    [DllImport(Library)]
    private static extern int ps_set_search(nint decoder, [MarshalAs(UnmanagedType.LPUTF8Str)] string name);

    [DllImport(Library)]
    private static extern int ps_start_stream(nint decoder);

    [DllImport(Library)]
    private static extern int ps_start_utt(nint decoder);

    [DllImport(Library)]
    private static extern int ps_process_raw(nint decoder, short* samples, nuint count, int skipsSearch, int isWholeUtterance);

    [DllImport(Library)]
    private static extern int ps_end_utt(nint decoder);

    [DllImport(Library)]
    private static extern nint ps_seg_iter(nint decoder);

    [DllImport(Library)]
    private static extern nint ps_seg_next(nint segment);

    [DllImport(Library)]
    private static extern nint ps_seg_word(nint segment);
}
