using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Content.Packing;

/// <summary>Compresses a built asset into the blocks that the pack stores.</summary>
/// <remarks>Steps read only uncompressed assets, so a picture that is composed of others loses quality only once.</remarks>
public static class AssetCompressor
{
    /// <summary>The version of this code. Increase it whenever a change alters the blocks.</summary>
    public const int Version = 11;

    /// <summary>The greatest length of a block that is compressed here, in bytes before compression.</summary>
    /// <remarks>The engine decompresses the blocks of an asset in parallel, so that even a font of 10 MB takes less than a frame.</remarks>
    private const int LongestBlock = 1 << 20;

    /// <summary>The length in bytes below which compression saves next to nothing.</summary>
    private const int ShortestCompressed = 256;

    public static IReadOnlyList<PackBlock> Compress(string type, byte[] bytes)
    {
        if (type == nameof(Texture))
            return [PackBlock.Plain(TextureCompressor.Compress(bytes))];
        if (OggHeaders.IsOgg(bytes))
            return [.. SplitOgg(bytes)];
        if (BankFile.IsBank(bytes))
            return [.. SplitBank(bytes)];
        return [.. CompressInBlocks(bytes)];
    }

    private static IEnumerable<PackBlock> CompressInBlocks(ReadOnlyMemory<byte> bytes)
    {
        for (var start = 0; start < bytes.Length; start += LongestBlock)
        {
            var block = bytes.Slice(start, Math.Min(LongestBlock, bytes.Length - start));
            yield return block.Length < ShortestCompressed ? PackBlock.Plain(block) : PackBlock.Compress(block);
        }
    }

    /// <summary>Separates the headers, which are 3 kB long and equal in all sounds of one format, so that they are stored only once.</summary>
    private static IEnumerable<PackBlock> SplitOgg(ReadOnlyMemory<byte> file)
    {
        var headerLength = OggHeaders.LengthIn(file.Span);
        return [PackBlock.Plain(file[..headerLength]), PackBlock.Plain(file[headerLength..])];
    }

    /// <summary>Gives each Vorbis sound its own blocks, so that it is stored only once even if several banks contain it.</summary>
    private static IEnumerable<PackBlock> SplitBank(byte[] bank)
    {
        var blocks = new List<PackBlock>();
        var done = 0;
        foreach (var sound in BankFile.Read(bank).Sounds.Where(static sound => sound.Encoding == SoundEncoding.Vorbis))
        {
            // The sounds are slices of the bank, in their order.
            bank.AsSpan().Overlaps(sound.Bytes.Span, out var start);
            blocks.AddRange(CompressInBlocks(bank.AsMemory(done..start)));
            blocks.AddRange(SplitOgg(sound.Bytes));
            done = start + sound.Bytes.Length;
        }

        blocks.AddRange(CompressInBlocks(bank.AsMemory(done)));
        return blocks;
    }
}
