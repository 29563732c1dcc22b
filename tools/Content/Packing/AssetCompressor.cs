using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Content.Packing;

/// <summary>Turns a finished asset into the blocks that the pack stores.</summary>
/// <remarks>Steps never see the result, so a picture that another picture is painted from loses quality only once.</remarks>
public static class AssetCompressor
{
    /// <summary>Raise it when the blocks of earlier builds must not be used any more.</summary>
    public const int Version = 1;

    /// <summary>The blocks of a large asset are decompressed in parallel, which keeps the wait for a 10 MB font within a frame.</summary>
    private const int LongestBlock = 1 << 20;

    /// <summary>Shorter runs of bytes gain next to nothing.</summary>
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

    /// <summary>The headers are 3 kB and the same for all sounds of one format, so they get a block of their own, which is stored once.</summary>
    private static IEnumerable<PackBlock> SplitOgg(ReadOnlyMemory<byte> file)
    {
        var headerLength = OggHeaders.LengthIn(file.Span);
        return [PackBlock.Plain(file[..headerLength]), PackBlock.Plain(file[headerLength..])];
    }

    /// <summary>Each sound gets its own blocks, so that a sound in several banks is stored once.</summary>
    private static IEnumerable<PackBlock> SplitBank(byte[] bank)
    {
        var blocks = new List<PackBlock>();
        var done = 0;
        foreach (var sound in BankFile.Read(bank).Sounds.Where(static sound => sound.Encoding == SoundEncoding.Vorbis))
        {
            bank.AsSpan().Overlaps(sound.Bytes.Span, out var start);
            blocks.AddRange(CompressInBlocks(bank.AsMemory(done..start)));
            blocks.AddRange(SplitOgg(sound.Bytes));
            done = start + sound.Bytes.Length;
        }

        blocks.AddRange(CompressInBlocks(bank.AsMemory(done)));
        return blocks;
    }
}
