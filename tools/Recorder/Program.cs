/*
 * Parses the command line, works out which lines need a recording, and has them recorded. Main
 * turns expected failures into a message and exit code 1, Run reads speakers and options, and
 * Record does the work. Record goes from cheap steps to expensive ones: it looks up the speakers,
 * checks the model folder and external programs, surveys the content, and creates the speech model
 * and the listener only if lines remain.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Recorder.Singing;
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
            // Missing files arrive here too, as their exceptions derive from IOException. Other
            // types end the process with a stack trace.
            Console.Error.WriteLine(fault.Message);
            return 1;
        }
    }

    private static int Run(string[] arguments)
    {
        var speakers = new List<string>();
        var triesAgain = false;
        // The keys double as the list of options that take a number. An option that is given twice
        // keeps its last value.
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
                // The increment skips the value: for "--most 5", i moves on to "5" here and the
                // loop then steps past it. Zero, negative numbers and a missing value end in the
                // usage message instead.
                options[arguments[i++]] = number;
            }
            else
            {
                Console.Error.WriteLine(RecordCommand.Usage);
                return 1;
            }
        }

        return Record(speakers, triesAgain, options["--most"], options["--threads"]);
    }

    /// <param name="speakers">The speakers to record; none for all.</param>
    /// <param name="triesAgain">Whether to record misheard lines again.</param>
    /// <param name="most">The largest number of lines for each voice.</param>
    private static int Record(List<string> speakers, bool triesAgain, int most, int threads)
    {
        var sources = SoundSources.In("content");
        var source = new RecordingSource(sources);
        var cast = new SpeakerCatalog(sources);
        // The result is discarded. The lookup is made only so that it can fail here, before the
        // slow steps.
        speakers.ForEach(speaker => _ = cast[speaker]);
        var folder = new SpeechModelFolder();
        folder.Check([.. cast.ModelVoices, .. Voice.ClearVoices]);
        // Otherwise every line would fail for the same reason.
        _ = ExternalProgram.Run("ffmpeg", "ffmpeg", "-version");
        _ = ExternalProgram.Run("espeak-ng", "espeak-ng", "--version");
        Console.WriteLine("Looking for everything that is said. This builds the content that has changed.");
        var survey = RecordingSurvey.OfProject();
        foreach (var message in new RecordingFolder().RemoveObsolete(survey.Lines, voice => IsChosen(Utterance.ParseVoice(voice).Speaker)))
            Console.WriteLine(message);
        var lines = survey.Lines.Where(line => IsChosen(line.Utterance.Speaker) && source.CanRecord(line.Utterance)).ToArray();
        // With --misheard, a line also counts if its recording has a text in Heard. Recording is
        // read only for lines that are not due, so those must have one. The limit applies after
        // grouping by voice: with --most 10 and three voices, up to 30 lines are chosen.
        var due = new RecordingCheck(source).Check(lines).Where(line => line.IsDue || (triesAgain && line.Recording!.Heard.Length > 0));
        // British lines come first, because they are often right for American classes too. Otherwise there is no particular order, so that the first
        // lines are typical of a speaker.
        var chosen = due.Select(static line => line.Utterance).GroupBy(static utterance => utterance.Voice)
            .OrderBy(static voice => voice.First().Culture, StringComparer.Ordinal)
            .SelectMany(voice => voice.OrderBy(static utterance => Digests.Of(utterance.Text), StringComparer.Ordinal).Take(most)).ToArray();
        if (chosen.Length == 0)
        {
            Console.WriteLine("There is nothing to record.");
            return 0;
        }

        // Both are disposed in reverse order when the method returns, which is after the session
        // has ended and the report is written.
        using var model = new SpeechModel(folder);
        using var listener = new Listener(folder);
        var session = new RecordingSession(
            source, new RecordingStore(sources), new Voice(model, source.Phonemes), new Singer(model, source.Phonemes), listener);
        var recorded = session.Run(chosen, threads);
        RecordingReport.Write(recorded, source.Phonemes);
        // A session that records only some of the chosen lines counts as failed, although its
        // report is written.
        return recorded.Count == chosen.Length ? 0 : 1;

        bool IsChosen(string speaker) => speakers.Count == 0 || speakers.Contains(speaker);
    }
}
