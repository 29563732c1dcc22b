using System;
using System.Diagnostics;
using System.IO;
using GameEngine;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Content;

namespace WrenfoldTools.Speech;

/// <summary>Lets the program's recogniser judge one recording.</summary>
public sealed class SpeechCommand : ToolCommand
{
    public override string Name => "speech";

    public override string Summary => "[--model FOLDER] FILE.wav WORD...: what is heard, and whether it is the first word";

    public override int Run(string[] arguments)
    {
        string? model = null;
        if (arguments is ["--model", var folder, ..])
        {
            model = folder;
            arguments = arguments[2..];
        }
        if (arguments.Length < 2)
        {
            Console.Error.WriteLine("Usage: ./tool speech " + Summary);
            return 1;
        }

        try
        {
            return Judge(model, arguments[0], arguments[1..]);
        }
        catch (Exception exception) when (exception is ContentException or IOException or InvalidDataException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static int Judge(string? model, string file, string[] words)
    {
        var spoken = AudioClip.Decode(File.ReadAllBytes(file), file);
        using var host = new ListeningHost(model);
        host.Load();
        if (!SphinxWrapper.IsInitialized)
            return 1;
        var clip = AudioClip.Create(file, Resampler.ToMono(spoken, Recognition.SampleRate), 1, Recognition.SampleRate);
        var started = Stopwatch.GetTimestamp();
        var heard = Recognition.Process(clip, words)!;
        var time = Stopwatch.GetElapsedTime(started);
        foreach (var result in heard)
            Console.WriteLine($"{result.Word}  {result.PhonemeString}");
        if (heard.Count > 0)
            Console.WriteLine(FormattableString.Invariant($"score {Recognition.GetSpeakingAccuracy(words[0], heard):0.##}  {time.TotalMilliseconds:0} ms"));
        return 0;
    }
}
