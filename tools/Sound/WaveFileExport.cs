/*
 * Renders one named sound to a WAV file for the command line. Run tries the name as a song with a
 * clip, then as a speaker and words, and finally as an event. Only an event goes through the
 * renderer: its options set the duration and schedule changes before rendering starts. All three
 * ways end in Write, which saves the clip and reports its length.
 */
using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Plays one event, the clip of a song, or words as "boy: Yummy!", into a WAV file and lists its markers and its end.</summary>
public sealed class WaveFileExport(SoundBuild build)
{
    private const double LongestSeconds = 180;

    public int Run(string path, string file, string[] options)
    {
        if (build.Songs.Find(path) is { IsClip: true } song)
            return Write(file, AudioClip.Decode(build.MakeClip(song)));
        // Splits at the first ": " only, so the words may contain another. A name with an unknown
        // speaker is looked up as an event instead.
        if (path.Split(": ", 2) is [var speaker, var words] && build.Speakers.Knows(speaker))
            return Write(file, build.Speech.Speak(build.Speakers[speaker], words));
        var plan = build.Find(path);
        var renderer = new SoundRenderer([build.MakeEvent(plan)]);
        var seconds = LongestSeconds;
        // Next moves i on past the values it takes, so the loop sees option names only. "--at 2.5
        // NAME=1" uses up three entries.
        for (var i = 0; i < options.Length; i++)
        {
            switch (options[i])
            {
                case "--seconds":
                    seconds = Number(Next(options, ref i));
                    break;
                case "--set":
                    Set(renderer, 0, Next(options, ref i));
                    break;
                case "--at":
                    var time = Number(Next(options, ref i));
                    Set(renderer, time, Next(options, ref i));
                    break;
                case "--place":
                    var place = Next(options, ref i).Split(',').Select(Number).ToArray();
                    // The listener sits at the origin, so the place given as "x,y,z" is relative
                    // to it.
                    renderer.Engine.SetListenerAttributes(0, new SoundAttributes(Vector3.Zero));
                    renderer.At(0, instance => instance.Set3DAttributes(
                        new SoundAttributes(new Vector3((float)place[0], (float)place[1], (float)place[2]))));
                    break;
                default:
                    throw new ArgumentException($"Nothing is known of \"{options[i]}\".");
            }
        }

        var recording = renderer.Render(plan.Event.Id, seconds);
        foreach (var (time, text) in recording.Notes)
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{time,8:0.000}  {text}"));
        return Write(file, recording.Clip);
    }

    private static int Write(string file, AudioClip clip)
    {
        File.WriteAllBytes(file, WaveFile.Write(clip.Data, clip.Channels, clip.Frequency));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{file}: {clip.Length:0.0} s"));
        return 0;
    }

    private static void Set(SoundRenderer renderer, double time, string setting)
    {
        var pieces = setting.Split('=');
        if (pieces.Length != 2)
            throw new ArgumentException($"\"{setting}\" is not NAME=VALUE.");
        var value = (float)Number(pieces[1]);
        // A parameter that the engine refuses is reported as an error message, but the export goes
        // on.
        renderer.At(time, instance =>
        {
            var result = instance.SetParameterByName(pieces[0], value);
            if (result != SoundResult.OK)
                Console.Error.WriteLine($"{pieces[0]}: {result.Text()}");
        });
    }

    /// <summary>
    /// Increments before reading, and through the reference, so that the caller's loop continues
    /// after the value.
    /// </summary>
    private static string Next(string[] options, ref int i) =>
        ++i < options.Length ? options[i] : throw new ArgumentException($"{options[^1]} needs a value.");

    /// <summary>
    /// The invariant culture makes "0.5" mean the same whatever the system's language.
    /// </summary>
    private static double Number(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out var value)
        ? value
        : throw new ArgumentException($"\"{text}\" is no number.");
}
