/*
 * Picks a sound tool by the first argument, gives it a freshly opened SoundBuild and returns its
 * exit code. Arguments that fit no pattern raise an ArgumentException with the usage text, which
 * ends as exit code 1.
 */
using System;

namespace WrenfoldTools.Sound;

/// <summary>The command <c>./tool sound</c>, which renders sound events to files and checks them without a loudspeaker.</summary>
public sealed class SoundCommand : ToolCommand
{
    private const string Usage = """
        Usage: ./tool sound render EVENT OUT.wav [--seconds N] [--set Noun=3] [--at 9.5 ChosenBool=1] [--place x,y,z]
               ./tool sound render "boy: Yummy!" OUT.wav
               ./tool sound check [FILTER]
               ./tool sound hear [FILTER]
               ./tool sound sheet FILTER OUT.png
        """;

    public override string Name => "sound";

    public override string Summary => "render, check, hear or sheet: renders and measures sound events";

    /// <summary>Opens the sources in <c>content</c>, with the same cache as the content build.</summary>
    public static SoundBuild OpenBuild() => new(SoundSources.In("content"), SoundStep.CacheFolder);

    public override int Run(string[] arguments)
    {
        try
        {
            // The pattern for render guarantees three arguments, so arguments[3..] is at worst
            // empty. The one for sheet fits exactly three, so a fourth leads to the usage text.
            return arguments switch
            {
                ["render", var sound, var file, ..] => new WaveFileExport(OpenBuild()).Run(sound, file, arguments[3..]),
                ["check", ..] => new SoundCheck(OpenBuild()).Run(arguments.Length > 1 ? arguments[1] : ""),
                ["hear", ..] => new SpeechRecognitionCheck(OpenBuild()).Run(arguments.Length > 1 ? arguments[1] : ""),
                ["sheet", var filter, var file] => new SpectrogramSheet(OpenBuild()).Run(filter, file),
                _ => throw new ArgumentException(Usage),
            };
        }
        catch (ArgumentException exception)
        {
            // Bad input that a tool itself reports as an ArgumentException, such as a malformed
            // option, also ends here; other exceptions pass through.
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }
}
