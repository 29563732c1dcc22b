using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Lets the speech recogniser listen to spoken sounds, with all lines of the same file to choose from.</summary>
public sealed partial class SoundHearing(SoundBuild build)
{
    private const int Frequency = 16_000;

    public int Run(string filter)
    {
        var lines = build.FindAll(filter is "tutor" or "" ? "vo/Activities/Localisation/English" : filter)
            .SelectMany(static plan => plan.Parts.SelectMany(static part => part.Cues).SelectMany(static cue => cue.Choices))
            .Select(static choice => choice.Sound).Distinct().Select(static sound => sound.Split(": ", 2))
            .Where(static pieces => pieces.Length == 2).Select(static pieces => (Speaker: pieces[0], Text: pieces[1])).ToArray();
        if (lines.Length == 0)
            throw new ArgumentException("Nobody speaks there.");
        var folder = Directory.CreateTempSubdirectory("hear-").FullName;
        try
        {
            var grammar = Path.Combine(folder, "lines.gram");
            File.WriteAllText(grammar, Grammar(lines.Select(static line => Words(line.Text))));
            var heard = lines.AsParallel().AsOrdered().Select((line, index) => Listen(line.Speaker, line.Text, grammar, Path.Combine(folder, $"{index}.raw"))).ToArray();
            var right = 0;
            for (var i = 0; i < lines.Length; i++)
            {
                if (heard[i] == Words(lines[i].Text))
                    right++;
                else
                    Console.WriteLine($"{lines[i].Speaker}: {lines[i].Text}   <- heard \"{heard[i]}\"");
            }

            Console.WriteLine($"{right} of {lines.Length} lines understood.");
            return right >= lines.Length * 0.95 ? 0 : 1;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string Grammar(IEnumerable<string> lines) =>
        "#JSGF V1.0;\ngrammar lines;\npublic <line> = " + string.Join(" | ", lines.Distinct()) + ";\n";

    /// <summary>The line as the recogniser's dictionary writes it.</summary>
    private static string Words(string text) =>
        Blanks().Replace(Signs().Replace(text.ToLowerInvariant().Replace('’', '\''), " "), " ").Trim();

    [GeneratedRegex("[^a-z' ]")]
    private static partial Regex Signs();

    [GeneratedRegex(" +")]
    private static partial Regex Blanks();

    private string Listen(string speaker, string text, string grammar, string file)
    {
        var clip = build.Speech.Speak(build.Cast[speaker], text);
        var samples = Resampler.ToMono(clip, Frequency);
        // The recogniser wants some silence around an utterance.
        var padded = new float[samples.Length + Frequency / 2];
        samples.CopyTo(padded, Frequency / 4);
        File.WriteAllBytes(file, WaveFile.Write(padded, 1, Frequency)[WaveFile.HeaderBytes..]);
        var output = ExternalProgram.Run(
            "pocketsphinx_continuous", "pocketsphinx", "-infile", file, "-jsgf", grammar, "-logfn", "/dev/null");
        return Encoding.UTF8.GetString(output).Trim().Replace('\n', ' ');
    }
}
