using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Renders an event, a song's clip or a spoken line to a WAV file. For an event it also lists the markers and the end.</summary>
public sealed class WaveFileExport(SoundBuild build)
{
    private const double LongestSeconds = 180;

    /// <param name="sound">The path of an event or clip, or a line such as "boy: Yummy!".</param>
    /// <param name="file">The WAV file to write.</param>
    /// <param name="options">Options of the command line, which apply to events.</param>
    /// <returns>The exit code of the tool.</returns>
    public int Run(string sound, string file, string[] options)
    {
        if (build.Songs.Find(sound) is { IsClip: true } song)
            return Write(file, AudioClip.Decode(build.BuildClip(song)));
        if (build.Speakers.ParseLine(sound) is { } line)
            return Write(file, build.Say(new Utterance(line.Speaker, line.Text)));
        var plan = build.Find(sound);
        var renderer = new SoundRenderer([build.BuildEvent(plan)]);
        var seconds = ApplyOptions(renderer, options);
        var recording = renderer.Render(plan.Event.Id, seconds);
        foreach (var (time, text) in recording.Markers)
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{time,8:0.000}  {text}"));
        return Write(file, recording.Clip);
    }

    /// <returns>The longest time to render, in seconds.</returns>
    private static double ApplyOptions(SoundRenderer renderer, string[] options)
    {
        var seconds = LongestSeconds;
        for (var i = 0; i < options.Length; i++)
        {
            switch (options[i])
            {
                case "--seconds":
                    seconds = ParseNumber(Next(options, ref i));
                    break;
                case "--set":
                    SetParameter(renderer, 0, Next(options, ref i));
                    break;
                case "--at":
                    var time = ParseNumber(Next(options, ref i));
                    SetParameter(renderer, time, Next(options, ref i));
                    break;
                case "--place":
                    Place(renderer, Next(options, ref i).Split(',').Select(ParseNumber).ToArray());
                    break;
                default:
                    throw new ArgumentException($"There is no option \"{options[i]}\".");
            }
        }

        return seconds;
    }

    private static int Write(string file, AudioClip clip)
    {
        File.WriteAllBytes(file, WaveFile.Write(clip.Data, clip.Channels, clip.Frequency));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{file}: {clip.Length:0.0} s"));
        return 0;
    }

    /// <summary>Places the event relative to the listener.</summary>
    private static void Place(SoundRenderer renderer, double[] coordinates)
    {
        if (coordinates.Length != 3)
            throw new ArgumentException("--place needs three numbers: x,y,z.");
        var position = new Vector3((float)coordinates[0], (float)coordinates[1], (float)coordinates[2]);
        renderer.Engine.SetListenerAttributes(0, new SoundAttributes(Vector3.Zero));
        renderer.At(0, instance => instance.Set3DAttributes(new SoundAttributes(position)));
    }

    private static void SetParameter(SoundRenderer renderer, double time, string setting)
    {
        if (setting.Split('=') is not [var name, var text])
            throw new ArgumentException($"\"{setting}\" is not NAME=VALUE.");
        var value = (float)ParseNumber(text);
        renderer.At(time, instance =>
        {
            var result = instance.SetParameterByName(name, value);
            if (result != SoundResult.OK)
                Console.Error.WriteLine($"{name}: {result.Text()}");
        });
    }

    /// <summary>Moves on to the value of an option.</summary>
    private static string Next(string[] options, ref int i)
    {
        i++;
        return i < options.Length ? options[i] : throw new ArgumentException($"{options[^1]} needs a value.");
    }

    private static double ParseNumber(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out var value)
        ? value
        : throw new ArgumentException($"\"{text}\" is no number.");
}
