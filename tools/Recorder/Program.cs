using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Recorder.Speech;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace Recorder;

/// <summary>The entry point of the recorder: "./tool record".</summary>
internal static class Program
{
    public static int Main(string[] arguments)
    {
        try
        {
            return Run(arguments);
        }
        catch (ContentException fault)
        {
            Console.Error.WriteLine(fault.File == null ? fault.Message : new ContentProblem(fault.File, fault.Line, fault.Place, fault.Message));
            return 1;
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException)
        {
            Console.Error.WriteLine(fault.Message);
            return 1;
        }
    }

    private static int Run(string[] arguments)
    {
        var speakers = new List<string>();
        var triesAgain = false;
        var options = new Dictionary<string, int> { ["--most"] = int.MaxValue, ["--threads"] = Environment.ProcessorCount };
        for (var i = 0; i < arguments.Length; i++)
        {
            if (!arguments[i].StartsWith('-'))
            {
                speakers.Add(arguments[i]);
            }
            else if (arguments[i] == "--misheard")
            {
                triesAgain = true;
            }
            else if (options.ContainsKey(arguments[i]) && i + 1 < arguments.Length
                && int.TryParse(arguments[i + 1], CultureInfo.InvariantCulture, out var number) && number > 0)
            {
                options[arguments[i++]] = number;
            }
            else
            {
                Console.Error.WriteLine(RecordCommand.Usage);
                return 1;
            }
        }

        return Record(new RecordingFolder(), speakers, triesAgain, options["--most"], options["--threads"]);
    }

    /// <param name="speakers">The speakers to record; none for all.</param>
    /// <param name="triesAgain">Whether to record misheard lines again.</param>
    /// <param name="most">The largest number of lines for each voice.</param>
    private static int Record(RecordingFolder recordings, List<string> speakers, bool triesAgain, int most, int threads)
    {
        var folder = new SpeechModelFolder();
        folder.Check();
        Console.WriteLine("Looking for everything that is said. This builds the content that has changed.");
        var source = new RecordingSource();
        speakers.ForEach(source.Require);
        var removed = recordings.Keep(source.Utterances);
        if (removed > 0)
            Console.WriteLine($"Recordings removed, because nobody says them any more: {removed}");
        var missing = source.Utterances
            .Where(utterance => speakers.Count == 0 || speakers.Contains(utterance.Speaker))
            .Where(utterance => source.SpeakerOf(utterance).IsRecorded)
            .Where(utterance => source.FindCurrent(utterance, recordings) is not { } recording || (triesAgain && recording.Heard.Length > 0));
        // British lines come first, because they are often right for American classes too. Otherwise there is no particular order, so that the first
        // lines are typical of a speaker.
        var chosen = missing.GroupBy(static utterance => utterance.Voice).OrderBy(static voice => voice.First().Culture, StringComparer.Ordinal)
            .SelectMany(voice => voice.OrderBy(static utterance => Digests.Of(utterance.Text), StringComparer.Ordinal).Take(most)).ToArray();
        using var model = new SpeechModel(folder);
        using var listener = new Listener(folder);
        var session = new RecordingSession(recordings, source, new Voice(model, source.Phonemes), listener);
        var isComplete = session.Run(chosen, threads);
        RecordingReport.Write(recordings, source);
        return isComplete ? 0 : 1;
    }
}
