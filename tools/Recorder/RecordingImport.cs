using System.IO;
using GameEngine;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace Recorder;

/// <summary>Takes over Ogg files as recordings, without encoding them again.</summary>
internal static class RecordingImport
{
    private const string ListName = "lines.tsv";

    /// <summary>The source of a recording that was not made here.</summary>
    private const string Imported = "imported";

    /// <summary>Imports the files that <c>lines.tsv</c> in their folder lists: the name of a file, a tab and its text.</summary>
    /// <returns>The number of files.</returns>
    public static int Run(RecordingFolder recordings, string speaker, string folder)
    {
        var count = 0;
        foreach (var (_, cells) in TableLines.Parse(File.ReadAllText(Path.Combine(folder, ListName))))
        {
            var ogg = File.ReadAllBytes(Path.Combine(folder, cells[0]));
            var clip = AudioClip.Decode(ogg, cells[0]);
            if (clip.Channels != 1 || clip.Frequency != Recording.Frequency)
                throw new ContentException($"{cells[0]} must have one channel and {Recording.Frequency} Hz");
            OggSerialNumber.Reset(ogg);
            recordings.Save(new Utterance(speaker, cells[1]), Recording.Create(cells[1], Imported, "", clip.Samples, ogg));
            count++;
        }

        return count;
    }
}
