/*
 * Compresses assets, writes them to a temporary pack and reads them back. RoundTrip does this for
 * all tests, which then compare the restored bytes, the picture format or the size of the pack.
 * The picture test checks where quality may be lost; the others check that data comes back
 * unchanged and that repeated data takes up space only once.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using SkiaSharp;
using WrenfoldTools.Content.Packing;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests how the compression of the content pack changes, shares and restores assets.</summary>
public sealed class AssetCompressorTests : IDisposable
{
    private const int Frequency = 32_000;

    private readonly string _file = Path.GetTempFileName();

    public void Dispose() => File.Delete(_file);

    [Theory]
    [InlineData("picture", true)]
    [InlineData("palette", false)]
    [InlineData("tint mask", false)]
    [InlineData("coloured noise", false)]
    public void AssetCompressorReducesTheQualityOnlyOfOrdinaryPictures(string kind, bool isLossy)
    {
        // The fixed seed gives the same pixels on each run.
        var random = new Random(1);
        var picture = new Texture(128, 128);
        for (var i = 0; i < picture.PixelRows.Length; i++)
        {
            // Multiplying by 0x010101 copies one value into the three colour channels, which gives
            // a grey ramp with slight noise: column 100 has values from 100 to 107.
            var colour = kind == "coloured noise" ? (uint)random.Next(1 << 24) : (uint)(i % 128 + random.Next(8)) * 0x010101;
            // In the tint mask, the columns after 64 have an alpha of zero but keep their colours,
            // which a lossy format could change. All other pixels are opaque.
            picture.PixelRows[i] = kind == "tint mask" && i % 128 > 64 ? colour : colour | 0xFF000000;
        }

        var file = picture.EncodePng();
        var texture = kind == "palette" ? TextureFile.WritePalette(file) : TextureFile.Write(file, TextureWrap.Repeat);
        var packed = RoundTrip(nameof(Texture), texture)[0];

        using var codec = SKCodec.Create(new SKMemoryStream(TextureFile.PictureOf(packed).ToArray()));
        // WebP shows that the picture was compressed with loss, and PNG that it was kept exactly.
        Assert.Equal(isLossy ? SKEncodedImageFormat.Webp : SKEncodedImageFormat.Png, codec.EncodedFormat);
        // The first byte contains the settings, such as the wrap mode.
        Assert.Equal(texture[0], packed[0]);
    }

    [Fact]
    public void AssetCompressorStoresEqualSoundsAndHeadersOnce()
    {
        // The Vorbis headers, which are equal for all sounds of one format, are longer than this.
        const int LeastHeaderBytes = 2500;
        var low = EncodeTone(220);
        var high = EncodeTone(330);
        // The bank contains the same bytes as the second asset, so the pack has a chance to share
        // them.
        var bank = BankFile.Write(new BankContent { Sounds = [new BankSound(SoundEncoding.Vorbis, 1, Frequency, BankFile.Frequency, high)] });

        Assert.Equal([low, high, bank], RoundTrip(nameof(TextAsset), low, high, bank));
        // The upper limit leaves no room for a second copy of the high tone or of the headers. The
        // lower one shows that the low tone is really stored.
        Assert.InRange(new FileInfo(_file).Length, low.Length, low.Length + high.Length - LeastHeaderBytes);
    }

    [Fact]
    public void AssetCompressorRestoresAssetsOfSeveralBlocks()
    {
        // Runs of 1000 equal bytes compress well, so the pack must stay below 250,000 bytes. The
        // empty asset after it must come back empty.
        var large = Enumerable.Range(0, 2_500_000).Select(static i => (byte)(i / 1000)).ToArray();

        Assert.Equal([large, []], RoundTrip(nameof(TextAsset), large, []));
        Assert.InRange(new FileInfo(_file).Length, 0, large.Length / 10);
    }

    private static byte[] EncodeTone(float hertz)
    {
        // As many samples as the frequency make one second of sound, at half of the full volume.
        var samples = Enumerable.Range(0, Frequency).Select(i => MathF.Sin(MathF.Tau * hertz * i / Frequency) / 2).ToArray();
        return SoundPacker.EncodeMusic(AudioClip.Create("", samples, 1, Frequency));
    }

    /// <summary>
    /// Returns the assets in the order of the pack's entries, which the tests expect to be the
    /// order in which they were passed.
    /// </summary>
    private byte[][] RoundTrip(string type, params byte[][] assets)
    {
        using (var writer = new PackWriter(_file))
        {
            foreach (var (index, asset) in assets.Index())
                writer.Add($"Asset{index}", type, AssetCompressor.Compress(type, asset));
            writer.Save();
        }

        // The pack is opened only after the writer has saved and closed it, and Read undoes the
        // compression.
        using var pack = new PackFile(_file);
        return [.. pack.Entries.Select(pack.Read)];
    }
}
