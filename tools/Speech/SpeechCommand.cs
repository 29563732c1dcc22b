/*
 * Recognises given words in a WAV file and prints what was heard. Run checks the arguments and
 * turns file errors into a message and exit code 1, while Recognize starts the recogniser,
 * converts the recording and prints the results.
 */
using System;
using System.Diagnostics;
using System.IO;
using GameEngine;
using Tech.Speech;

namespace WrenfoldTools.Speech;

/// <summary>The command <c>./tool speech</c>, which runs the program's speech recogniser on a recording.</summary>
public sealed class SpeechCommand : ToolCommand
{
    public override string Name => "speech";

    public override string Summary => "FILE.wav WORD...: what is heard, and how well it matches the first word";

    public override int Run(string[] arguments)
    {
        if (arguments.Length < 2)
        {
            Console.Error.WriteLine("Usage: ./tool speech " + Summary);
            return 1;
        }

        try
        {
            return Recognize(arguments[0], arguments[1..]);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static int Recognize(string file, string[] words)
    {
        var recording = AudioClip.Decode(File.ReadAllBytes(file), file);
        using var host = new SpeechRecognitionHost();
        host.Load();
        // The recogniser gets one channel at its own sample rate, whatever the file has.
        var clip = AudioClip.Create(file, Resampler.ToMono(recording, Recognition.SampleRate), 1, Recognition.SampleRate);
        // Timing starts after loading and resampling, so that it covers recognition alone.
        var started = Stopwatch.GetTimestamp();
        var results = Recognition.Process(clip, words)!;
        var time = Stopwatch.GetElapsedTime(started);
        foreach (var result in results)
            Console.WriteLine($"{result.Word}  {result.PhonemeString}");
        // All the words are offered to the recogniser, but the score is for the first. If nothing
        // is heard, neither score nor time appears, and the exit code is still 0.
        if (results.Count > 0)
            Console.WriteLine(FormattableString.Invariant($"score {Recognition.GetSpeakingAccuracy(words[0], results):0.##}  {time.TotalMilliseconds:0} ms"));
        return 0;
    }
}
