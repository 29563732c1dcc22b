/*
 * Encodes interleaved 16-bit samples to a complete Ogg Vorbis file in memory. The static Encode
 * creates a short-lived encoder, writes the headers, feeds the samples piece by piece and then
 * announces the end. Data passes from libvorbis's analysis buffers through blocks and packets to
 * Ogg pages, whose bytes collect in a memory stream. The native structures share one unmanaged
 * allocation and refer to one another, so the order of setting them up and clearing them matters.
 */
using System;
using System.IO;
using System.Runtime.InteropServices;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Encodes samples as an Ogg Vorbis file with the system's libvorbis.</summary>
/// <remarks>The build encodes thousands of short sounds. Starting an encoder program for each would take longer than the encoding.</remarks>
internal sealed unsafe class VorbisEncoder : IDisposable
{
    private const string Ogg = "libogg.so.0";
    private const string Vorbis = "libvorbis.so.0";
    private const string VorbisEnc = "libvorbisenc.so.2";

    /// <summary>A fixed serial number, which makes encoding deterministic and lets all sounds of a format share their headers.</summary>
    private const int SerialNumber = 1;

    /// <summary>
    /// This is how much is handed over at a time, not the codec's own block size. Small portions
    /// keep the library's analysis buffer from growing to the length of the sound.
    /// </summary>
    private const int FramesPerBlock = 1024;

    /// <summary>The amplitude of a 16-bit sample that stands for 1.</summary>
    private const float FullScale = 32768;

    /// <summary>The size reserved for each of the libraries' structures, which is more than the largest of them needs.</summary>
    private const int StructureBytes = 1024;

    /// <summary>
    /// Six slots have properties below. Slots 6 and 7 hold the second and third header packets
    /// while the headers are written.
    /// </summary>
    private const int StructureCount = 8;

    /// <summary>
    /// Unmanaged memory stays in place, which the libraries need because their structures keep
    /// pointers to each other. It must be zeroed: no call initialises Comment, and zeros make it an
    /// empty comment list.
    /// </summary>
    private readonly byte* _memory = (byte*)NativeMemory.AllocZeroed(StructureCount, StructureBytes);
    private readonly MemoryStream _file = new();

    private VorbisEncoder()
    {
    }

    private void* Info => Structure(0);

    private void* Comment => Structure(1);

    private void* Analysis => Structure(2);

    private void* Block => Structure(3);

    private void* Stream => Structure(4);

    private void* Packet => Structure(5);

    /// <param name="samples">The samples, with the channels interleaved.</param>
    /// <param name="channels">The number of channels.</param>
    /// <param name="frequency">The sample rate in hertz.</param>
    /// <param name="quality">The quality on Vorbis's usual scale from -1 to 10.</param>
    public static byte[] Encode(ReadOnlySpan<short> samples, int channels, int frequency, int quality)
    {
        using var encoder = new VorbisEncoder();
        encoder.WriteHeaders(channels, frequency, quality);
        // Advances by whole frames. With 2 channels, 5000 samples go out as 2048, 2048 and 904,
        // the last being 452 frames. Empty input skips the loop and gives a file without sound.
        for (var start = 0; start < samples.Length; start += FramesPerBlock * channels)
            encoder.Add(samples[start..Math.Min(samples.Length, start + FramesPerBlock * channels)], channels);
        // A block without frames ends the stream.
        encoder.Encode(frames: 0);
        return encoder._file.ToArray();
    }

    /// <summary>
    /// Clears in the reverse order of setting up, because the block refers to the analysis state
    /// and that to the info. The memory that holds them all goes last. This also runs when
    /// WriteHeaders throws, with the later structures still zero.
    /// </summary>
    public void Dispose()
    {
        _ = ogg_stream_clear(Stream);
        _ = vorbis_block_clear(Block);
        vorbis_dsp_clear(Analysis);
        vorbis_comment_clear(Comment);
        vorbis_info_clear(Info);
        NativeMemory.Free(_memory);
    }

    private void* Structure(int index) => _memory + index * StructureBytes;

    private void WriteHeaders(int channels, int frequency, int quality)
    {
        vorbis_info_init(Info);
        // The library takes the quality as a fraction, so 5 becomes 0.5 and -1 becomes -0.1. This
        // call must come before the analysis state is made, which takes its setup from Info.
        if (vorbis_encode_init_vbr(Info, new CLong(channels), new CLong(frequency), quality / 10f) != 0)
            throw new ContentException($"Vorbis cannot encode {channels} channels at {frequency} Hz");
        _ = vorbis_analysis_init(Analysis, Info);
        _ = vorbis_block_init(Analysis, Block);
        _ = ogg_stream_init(Stream, SerialNumber);

        var comments = Structure(6);
        var codebooks = Structure(7);
        // Vorbis prescribes this order of headers: identification, comments, codebooks. The stream
        // copies what it is given, so Packet is free again for audio afterwards.
        _ = vorbis_analysis_headerout(Analysis, Comment, Packet, comments, codebooks);
        _ = ogg_stream_packetin(Stream, Packet);
        _ = ogg_stream_packetin(Stream, comments);
        _ = ogg_stream_packetin(Stream, codebooks);
        // The audio must begin on a page of its own.
        while (ogg_stream_flush(Stream, out var page) != 0)
            Write(page);
    }

    private void Add(ReadOnlySpan<short> samples, int channels)
    {
        // Counts frames, not samples: 2048 interleaved samples in 2 channels are 1024 frames.
        var frames = samples.Length / channels;
        // The library has a separate buffer for each channel, so the samples are deinterleaved: of
        // 2 channels, sample 5 goes to buffers[1][2]. The buffers must be asked for anew each
        // time, as they move on with the written frames. Dividing maps -32768 to -1 and 32767 to
        // just below 1.
        var buffers = vorbis_analysis_buffer(Analysis, frames);
        for (var i = 0; i < frames * channels; i++)
            buffers[i % channels][i / channels] = samples[i] / FullScale;
        Encode(frames);
    }

    private void Encode(int frames)
    {
        // A count of 0 tells the library that no more samples follow. It then releases what it
        // held back and marks the last packet, which makes Ogg give out the final page even if it
        // is not full.
        _ = vorbis_analysis_wrote(Analysis, frames);
        // Blocks overlap and need samples beyond their own, so one call may yield no block or
        // several.
        while (vorbis_analysis_blockout(Analysis, Block) == 1)
        {
            // Taking the packet straight from the analysis works because the encoder was set up
            // for a variable bitrate. Managed bitrates would need the library's bitrate calls in
            // between.
            _ = vorbis_analysis(Block, Packet);
            _ = ogg_stream_packetin(Stream, Packet);
            while (ogg_stream_pageout(Stream, out var page) != 0)
                Write(page);
        }
    }

    /// <summary>
    /// The page points into memory of the Ogg stream, which later calls on the stream reuse, so its
    /// bytes are copied at once.
    /// </summary>
    private void Write(Page page)
    {
        _file.Write(new ReadOnlySpan<byte>(page.Header, (int)page.HeaderLength.Value));
        _file.Write(new ReadOnlySpan<byte>(page.Body, (int)page.BodyLength.Value));
    }

    [DllImport(Vorbis)]
    private static extern void vorbis_info_init(void* info);

    [DllImport(Vorbis)]
    private static extern void vorbis_info_clear(void* info);

    [DllImport(Vorbis)]
    private static extern void vorbis_comment_clear(void* comment);

    [DllImport(VorbisEnc)]
    private static extern int vorbis_encode_init_vbr(void* info, CLong channels, CLong rate, float quality);

    [DllImport(Vorbis)]
    private static extern int vorbis_analysis_init(void* analysis, void* info);

    [DllImport(Vorbis)]
    private static extern void vorbis_dsp_clear(void* analysis);

    [DllImport(Vorbis)]
    private static extern int vorbis_block_init(void* analysis, void* block);

    [DllImport(Vorbis)]
    private static extern int vorbis_block_clear(void* block);

    [DllImport(Vorbis)]
    private static extern int vorbis_analysis_headerout(void* analysis, void* comment, void* identification, void* comments, void* codebooks);

    [DllImport(Vorbis)]
    private static extern float** vorbis_analysis_buffer(void* analysis, int frames);

    [DllImport(Vorbis)]
    private static extern int vorbis_analysis_wrote(void* analysis, int frames);

    [DllImport(Vorbis)]
    private static extern int vorbis_analysis_blockout(void* analysis, void* block);

    [DllImport(Vorbis)]
    private static extern int vorbis_analysis(void* block, void* packet);

    [DllImport(Ogg)]
    private static extern int ogg_stream_init(void* stream, int serialNumber);

    [DllImport(Ogg)]
    private static extern int ogg_stream_clear(void* stream);

    [DllImport(Ogg)]
    private static extern int ogg_stream_packetin(void* stream, void* packet);

    /// <summary>
    /// Gives out a page even if it is not full, unlike ogg_stream_pageout, which normally waits for
    /// enough data. Both return 0 when there is no page.
    /// </summary>
    [DllImport(Ogg)]
    private static extern int ogg_stream_flush(void* stream, out Page page);

    [DllImport(Ogg)]
    private static extern int ogg_stream_pageout(void* stream, out Page page);

    /// <summary>
    /// Must match the fields of libogg's ogg_page in order and size. CLong follows the platform's C
    /// long.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Page
    {
        public readonly byte* Header;
        public readonly CLong HeaderLength;
        public readonly byte* Body;
        public readonly CLong BodyLength;
    }
}
