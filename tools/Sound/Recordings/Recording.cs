using System;
using GameEngine;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Packing;

namespace WrenfoldTools.Sound;

/// <summary>A recorded text: an Ogg Vorbis file with a single channel, whose headers are kept apart because many recordings share them.</summary>
/// <param name="Text">The spoken text.</param>
/// <param name="Source">A digest of everything that the recording was made from.</param>
/// <param name="Heard">What the recorder's speech recogniser understood instead of the text; "" if it understood the text.</param>
/// <param name="Frames">The length in samples.</param>
/// <param name="Headers">The pages of the Ogg file that contain no samples.</param>
/// <param name="Audio">All other pages of the Ogg file.</param>
public sealed record Recording(string Text, string Source, string Heard, int Frames, ReadOnlyMemory<byte> Headers, ReadOnlyMemory<byte> Audio)
{
    /// <summary>The sample rate in hertz.</summary>
    public const int Frequency = 24_000;

    /// <summary>A digest of the sound, for cache keys.</summary>
    public string Digest => Digests.Of(Audio.Span);

    /// <summary>Creates a recording from a complete Ogg file.</summary>
    public static Recording Create(string text, string source, int frames, byte[] ogg)
    {
        var headers = OggHeaders.LengthIn(ogg);
        return new Recording(text, source, Heard: "", frames, ogg.AsMemory(0, headers), ogg.AsMemory(headers));
    }

    public AudioClip Decode() => AudioClip.Decode(ToOgg());

    public byte[] ToOgg() => [.. Headers.Span, .. Audio.Span];
}
