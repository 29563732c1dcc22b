using System;
using System.Linq;
using System.Text.RegularExpressions;
using Tech.Speech;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Sound;

/// <summary>Lets the program's recogniser listen to spoken sounds, each with the words of the next ones as decoys.</summary>
public sealed partial class SoundHearing(SoundBuild build)
{
    /// <summary>The share of a line's sounds that must be right.</summary>
    private const float Understood = 0.6f;

    /// <summary>The more lines to choose words from, the harder it gets.</summary>
    private const int Decoys = 2;

    public int Run(string filter)
    {
        var lines = build.FindAll(filter is "tutor" or "" ? "vo/Activities/Localisation/English" : filter)
            .SelectMany(static plan => plan.Parts.SelectMany(static part => part.Cues).SelectMany(static cue => cue.Choices))
            .Select(static choice => choice.Sound).Distinct().Select(static sound => sound.Split(": ", 2))
            .Where(static pieces => pieces.Length == 2).Select(static pieces => (Speaker: pieces[0], Text: pieces[1])).ToArray();
        if (lines.Length == 0)
            throw new ArgumentException("Nobody speaks there.");
        var clips = lines.AsParallel().AsOrdered().Select(line => SpokenClip.Record(build.Speech.Speak(build.Cast[line.Speaker], line.Text))).ToArray();
        using var host = new ListeningHost();
        host.Load();
        var right = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            var words = lines.Concat(lines).Skip(i).Take(1 + Decoys).SelectMany(static line => Words(line.Text).Split(' '));
            var heard = Recognition.Process(clips[i], words.Distinct().Where(Recognition.IsValidWord));
            if (Recognition.GetSpeakingAccuracy(Words(lines[i].Text), heard) >= Understood)
                right++;
            else
                Console.WriteLine($"{lines[i].Speaker}: {lines[i].Text}   <- heard \"{string.Join(' ', heard!.Select(static word => word.Word))}\"");
        }

        Console.WriteLine($"{right} of {lines.Length} lines understood.");
        return right >= lines.Length * 0.95 ? 0 : 1;
    }

    /// <summary>The line as the recogniser's dictionary writes it.</summary>
    private static string Words(string text) =>
        Blanks().Replace(Signs().Replace(text.ToLowerInvariant().Replace('’', '\''), " "), " ").Trim();

    [GeneratedRegex("[^a-z' ]")]
    private static partial Regex Signs();

    [GeneratedRegex(" +")]
    private static partial Regex Blanks();
}
