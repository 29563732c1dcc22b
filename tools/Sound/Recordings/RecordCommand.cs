/*
 * Handles the forms of the command that match its patterns and returns the exit code: 0 for
 * success, and 1 for a failed check, an import without files or arguments that match no form.
 * Listing and checking print what they find, while importing saves recordings and then removes
 * obsolete ones of the same voice. All three learn the state of the lines from RecordingSurvey.
 */
using System;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>The parts of <c>./tool record</c> that need no speech model. The program in <c>tools/Recorder</c> does the recording.</summary>
public sealed class RecordCommand : ToolCommand
{
    public const string Usage = """
        Usage: ./tool record [SPEAKER...] [--most N] [--threads N]   records what has no recording, or another speaker, pronunciation or loudness than before
               ./tool record --misheard [SPEAKER...] [...]           also tries again what was misheard, after a change to the recorder
               ./tool record --list                                  lists what has to be recorded, what was misheard, and how much each voice has
               ./tool record --check                                 fails if English lines have to be recorded
               ./tool record --import VOICE FOLDER                   takes over sound files, with their texts in FOLDER/lines.tsv
        """;

    public override string Name => "record";

    public override string Summary => "records what the content says, with a neural voice [SPEAKER...] [--list]";

    public override int Run(string[] arguments)
    {
        // Each pattern has to match the whole array, so "--list" with a further argument ends in
        // the usage text.
        switch (arguments)
        {
            case ["--list"]:
                var source = new RecordingSource(SoundSources.In("content"));
                // Check fills in the faults of lines that are not due yet, so the list can name
                // lines that --check passes. The result is 0 even if lines are due.
                RecordingReport.Write(new RecordingCheck(source).Check(RecordingSurvey.OfProject().Lines), source.Phonemes);
                return 0;
            case ["--check"]:
                return Check();
            case ["--import", var voice, var folder]:
                return Import(voice, folder);
            default:
                Console.Error.WriteLine(Usage);
                return 1;
        }
    }

    private static int Check()
    {
        var source = new RecordingSource(SoundSources.In("content"));
        // RecordingCheck does not run here, so IsDue rests on what the survey reports. Lines in
        // other languages cannot fail the check.
        var due = RecordingSurvey.OfProject().Lines.Where(static line => line.IsDue && line.Utterance.SpeaksEnglish).ToArray();
        foreach (var line in due)
        {
            var command = source.CanRecord(line.Utterance) ? "./tool record" : "./tool record --import, because the recorder cannot say it";
            Console.Error.WriteLine($"{line}   <- has no recording or an outdated one: run {command}");
        }

        return due.Length == 0 ? 0 : 1;
    }

    private static int Import(string voice, string folder)
    {
        var recordings = new RecordingFolder();
        // Run saves each recording before it reads the next file, so the earlier ones stay if a
        // later file makes it throw.
        var count = RecordingImport.Run(recordings, voice, folder, UtteranceList.OfProject());
        // Leaving here also skips the removal below, so an import that took nothing over deletes
        // nothing.
        if (count == 0)
        {
            Console.Error.WriteLine("Nothing was imported.");
            return 1;
        }

        // The survey has to follow the import, or the new recordings would still count as missing.
        var lines = RecordingSurvey.OfProject().Lines.Where(line => line.Utterance.Voice == voice).ToArray();
        // Until every text has been imported, the recording of an old text may be all that there is.
        var isComplete = Array.TrueForAll(lines, static line => line.Recording is { IsImported: true });
        // The lines are those of this voice alone, so the predicate must select the same voice:
        // files of other voices would look unused and be deleted. If 9 of 10 texts are imported,
        // obsolete imported files are kept with a message, but obsolete files from the recorder
        // go.
        foreach (var message in recordings.RemoveObsolete(lines, name => name == voice, removesImported: isComplete))
            Console.WriteLine(message);
        foreach (var line in lines.Where(static line => line.IsDue))
            Console.WriteLine($"{line}   <- not recorded yet");
        Console.WriteLine($"{count} recordings imported. Who speaks them, and under which licence? Please add it to content/CREDITS.md.");
        return 0;
    }
}
