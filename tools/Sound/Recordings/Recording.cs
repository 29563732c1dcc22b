using System;
using System.Collections.Generic;
using System.IO;
using GameEngine;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Packing;

namespace WrenfoldTools.Sound;

/// <summary>A recorded text: an Ogg Vorbis file with a single channel.</summary>
/// <param name="Text">The recorded text.</param>
/// <param name="Source">A digest of everything that the recorder made it from; "" if it was imported.</param>
/// <param name="Heard">What the recorder heard instead of the text; "" if the recording is right.</param>
/// <param name="Frames">The length in samples.</param>
/// <param name="Ogg">The file without comments, as the content pack contains it. Thousands of sounds there share their headers.</param>
public sealed record Recording(string Text, string Source, string Heard, int Frames, ReadOnlyMemory<byte> Ogg)
{
    /// <summary>The sample rate in hertz.</summary>
    public const int Frequency = 24_000;

    // The comments that describe the recording.
    private const string TextComment = "TITLE";
    private const string SourceComment = "SOURCE";
    private const string HeardComment = "HEARD";

    public bool IsImported => Source.Length == 0;

    /// <summary>A digest of the sound, for cache keys.</summary>
    public string Digest => Digests.Of(Ogg.Span[OggHeaders.LengthIn(Ogg.Span)..]);

    /// <summary>Reads a file that <see cref="ToFile"/> has written.</summary>
    /// <exception cref="ContentException">The file is damaged, or another program has made it.</exception>
    public static Recording Read(byte[] bytes, string file)
    {
        try
        {
            var comments = OggFile.ReadComments(bytes);
            return new Recording(
                comments.GetValueOrDefault(TextComment, ""),
                comments.GetValueOrDefault(SourceComment, ""),
                comments.GetValueOrDefault(HeardComment, ""),
                OggFile.CountFrames(bytes),
                OggFile.ReplaceComments(bytes));
        }
        catch (InvalidDataException)
        {
            throw new ContentException(
                "the recording is damaged, or was not made here: delete it and run ./tool record, or bring your own one with ./tool record --import", file);
        }
    }

    public AudioClip Decode() => AudioClip.Decode(Ogg.ToArray());

    /// <summary>Returns the file for the repository, whose comments tell everything about the recording.</summary>
    public byte[] ToFile() => OggFile.ReplaceComments(Ogg.Span, (TextComment, Text), (SourceComment, Source), (HeardComment, Heard));
}
