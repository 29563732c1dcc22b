using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Encodes the sounds of an event as Vorbis. The result is cached, so a sound that several events share is encoded once.</summary>
internal sealed class BankCompressor(SoundCache cache)
{
    /// <summary>Shorter sounds, such as clicks, stay uncompressed: Vorbis would blur their attack and save next to nothing.</summary>
    private const double ShortestEncodedSeconds = 0.1;

    public BankContent Compress(BankContent bank) => new() { Events = bank.Events, Mix = bank.Mix, Sounds = [.. bank.Sounds.Select(Compress)] };

    private BankSound Compress(BankSound sound)
    {
        if (sound.Encoding != SoundEncoding.Pcm16 || sound.Frames < ShortestEncodedSeconds * BankFile.Frequency)
            return sound;
        var source = $"{SoundPacker.Encoding} {sound.Channels} {sound.Frequency} {Digests.Of(sound.Bytes.Span)}";
        var encoded = cache.Get(source, () => SoundPacker.EncodeOgg(sound.Bytes, sound.Channels, sound.Frequency));
        return sound with { Encoding = SoundEncoding.Vorbis, Bytes = encoded };
    }
}
