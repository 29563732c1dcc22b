using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Takes over sound files as recordings: of languages that the recorder does not speak, and of people.</summary>
internal static class RecordingImport
{
    private const string ListName = "lines.tsv";

    /// <summary>The level of the noise in a quiet room, relative to the peak of the speech.</summary>
    private const float RoomNoise = 0.02f;

    /// <summary>The peak of a file in which nobody speaks.</summary>
    private const float SilentPeak = 0.001f;

    /// <summary>The time that is kept before and after the speech, which may begin and end more softly than the noise.</summary>
    private const double KeptSeconds = 0.1;

    /// <summary>Imports the files that <c>lines.tsv</c> in their folder lists: the name of a file, a tab and its text.</summary>
    /// <param name="voice">The voice as <c>./tool record --list</c> names it, such as "tutor.es" or "narrator.en-UK".</param>
    /// <param name="utterances">Everything that is said in the project.</param>
    /// <returns>The number of files.</returns>
    /// <exception cref="ContentException">The list or a file is missing or damaged, or there is no such speaker.</exception>
    public static int Run(RecordingFolder recordings, string voice, string folder, IReadOnlyList<Utterance> utterances)
    {
        var (speaker, culture) = Utterance.ParseVoice(voice);
        _ = new SpeakerCatalog(recordings.Sources)[speaker];
        if (new Utterance(speaker, "", culture).Voice is var name && name != voice)
            throw new ContentException($"\"{voice}\" is no voice: write \"{name}\", for example");
        var loudness = new MixSettings(recordings.Sources).LoudnessOf("voice");
        var list = Path.Combine(folder, ListName);
        var count = 0;
        foreach (var (line, cells) in TableLines.Parse(ReadFile(list, File.ReadAllText)))
        {
            if (cells is not [var file, var text])
                throw new ContentException($"{list}({line}): a line has the name of a file, a tab and its text");
            var utterance = new Utterance(speaker, text, culture);
            if (!utterances.Contains(utterance))
            {
                Console.Error.WriteLine($"{list}({line}): left out, because {voice} never says \"{text}\"");
                continue;
            }

            var samples = SentencePauses.Lengthen(ReadFile(Path.Combine(folder, file), ReadSpeech), text);
            recordings.Save(utterance, RecordingEncoder.Encode(AudioClip.Create("", samples, 1, Recording.Frequency), text, loudness, source: ""));
            count++;
        }

        return count;
    }

    /// <summary>Reads a sound file, and shortens the silence at its ends.</summary>
    private static float[] ReadSpeech(string file)
    {
        var bytes = File.ReadAllBytes(file);
        if (Path.GetExtension(file).ToLowerInvariant() is not (".wav" or ".ogg"))
            bytes = ExternalProgram.RunWith(bytes, "ffmpeg", "ffmpeg", "-v", "error", "-i", "pipe:0", "-f", "wav", "-c:a", "pcm_s16le", "pipe:1");
        var samples = Resampler.ToMono(AudioClip.Decode(bytes, file), Recording.Frequency);
        return Amplitude.Peak(samples) > SilentPeak
            ? SpeechEditor.Trim(samples, RoomNoise, KeptSeconds, KeptSeconds)
            : throw new ContentException("the file is silent");
    }

    private static T ReadFile<T>(string file, Func<string, T> read)
    {
        try
        {
            return read(file);
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or ContentException)
        {
            throw new ContentException($"{file}: {fault.Message}");
        }
    }
}
