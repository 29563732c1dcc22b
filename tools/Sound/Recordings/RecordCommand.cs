using System;

namespace WrenfoldTools.Sound;

/// <summary>The parts of <c>./tool record</c> that need no speech model. The program in <c>tools/Recorder</c> does the recording.</summary>
public sealed class RecordCommand : ToolCommand
{
    public const string Usage = """
        Usage: ./tool record [SPEAKER...] [--most N] [--threads N]   records what has no recording, or another text, speaker or pronunciation than before
               ./tool record --misheard [SPEAKER...] [...]           also tries again what the recogniser misunderstands, after a change to the recorder
               ./tool record --list                                  lists what is recorded, and what the recogniser misunderstands
               ./tool record --import SPEAKER FOLDER                 takes over sound files, with their texts in FOLDER/lines.tsv
        """;

    public override string Name => "record";

    public override string Summary => "records what the content says, with a neural voice [SPEAKER...] [--list]";

    public override int Run(string[] arguments)
    {
        switch (arguments)
        {
            case ["--list"]:
                RecordingReport.Write(new RecordingFolder(), new RecordingSource());
                return 0;
            case ["--import", var speaker, var folder]:
                Console.WriteLine($"{RecordingImport.Run(new RecordingFolder(), speaker, folder)} recordings imported.");
                return 0;
            default:
                Console.Error.WriteLine(Usage);
                return 1;
        }
    }
}
