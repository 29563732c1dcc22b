using System.IO;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Takes over sound files as recordings, for languages that the recorder does not speak.</summary>
internal static class RecordingImport
{
    private const string ListName = "lines.tsv";

    /// <summary>The source of a recording that was not made here.</summary>
    private const string Imported = "imported";

    /// <summary>Imports the files that <c>lines.tsv</c> in their folder lists: the name of a file, a tab and its text.</summary>
    /// <returns>The number of files.</returns>
    public static int Run(RecordingFolder recordings, string speaker, string folder)
    {
        var sources = SoundSources.In("content");
        // The next run of the recorder would replace the files.
        if (new SpeakerCatalog(sources)[speaker].IsRecorded)
            throw new ContentException($"\"{speaker}\" is recorded by ./tool record: put other recordings at the paths of their clips");
        var loudness = new MixSettings(sources).LoudnessOf("voice");
        var list = Path.Combine(folder, ListName);
        var count = 0;
        foreach (var (line, cells) in TableLines.Parse(File.ReadAllText(list)))
        {
            if (cells.Length != 2)
                throw new ContentException($"{list}({line}): a line has the name of a file, a tab and its text");
            var clip = AudioClip.Decode(File.ReadAllBytes(Path.Combine(folder, cells[0])), cells[0]);
            var mono = AudioClip.Create("", Resampler.ToMono(clip, Recording.Frequency), 1, Recording.Frequency);
            recordings.Save(new Utterance(speaker, cells[1]), RecordingEncoder.Encode(mono, cells[1], loudness, Imported));
            count++;
        }

        return count;
    }
}
