using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Encodes the sounds of an event as Vorbis. The result is cached, so a sound that several events share is encoded once.</summary>
internal sealed class BankCompressor(SoundCache cache)
{
    /// <summary>Shorter sounds, such as clicks, stay uncompressed: Vorbis would blur their attack and save next to nothing.</summary>
    private const double ShortestEncodedSeconds = 0.1;

    /// <param name="bank">A bank with a single event.</param>
    public BankContent Compress(BankContent bank)
    {
        var bus = bank.Events[0].Bus;
        return new BankContent { Events = bank.Events, Mix = bank.Mix, Sounds = [.. bank.Sounds.Select(sound => Compress(sound, bus))] };
    }

    private BankSound Compress(BankSound sound, BusKind bus)
    {
        if (sound.Encoding != SoundEncoding.Pcm16 || sound.Frames < ShortestEncodedSeconds * BankFile.Frequency)
            return sound;
        var source = $"{SoundPacker.DescribeEncoding(bus)} {sound.Channels} {sound.Frequency} {Digests.Of(sound.Bytes.Span)}";
        var encoded = cache.Get(source, () => SoundPacker.EncodeOgg(sound.Bytes, sound.Channels, sound.Frequency, bus));
        return sound with { Encoding = SoundEncoding.Vorbis, Bytes = encoded };
    }
}
