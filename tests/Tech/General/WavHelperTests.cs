/*
 * Writes a clip through WavHelper and reads the bytes back, checking the size, the converted
 * samples and the length that the engine decodes. A second test checks ReadToEnd alone on a stream
 * in memory.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class WavHelperTests : FlowTestBase
{
    [Fact]
    public void WavHelperWritesAnAudioClipAsAWaveFile()
    {
        using var host = TestHost.Start(new EngineOptions { DataFolder = Own(new TemporaryFolder()).Path });
        var samples = new float[8000];
        samples[0] = 1;
        samples[1] = -1;
        samples[2] = 0.5f;
        samples[3] = 7;
        var clip = AudioClip.Create("voice", samples, channels: 1, frequency: 16000);
        using var file = WavHelper.CreateEmpty("sample.wav");
        WavHelper.ConvertAndWrite(file, clip);
        // The header follows the samples but must land in front of them, without shifting or
        // overwriting them.
        WavHelper.WriteHeader(file, clip);
        var bytes = WavHelper.ReadToEnd(file);
        Assert.Equal(WavHelper.HEADER_SIZE + samples.Length * sizeof(short), bytes.Length);
        var written = Enumerable.Range(0, 4).Select(i => BitConverter.ToInt16(bytes, WavHelper.HEADER_SIZE + i * sizeof(short)));
        // Samples are scaled by 32767 and cut off, so 0.5 gives 16383, and the out-of-range 7 is
        // clamped to 32767.
        Assert.Equal([32767, -32767, 16383, 32767], written);
        Assert.Equal(0.5f, AudioClip.Decode(bytes).Length);
    }

    [Fact]
    public void WavHelperReadsAStreamFromItsStartAndRestoresThePosition()
    {
        // Starting at position 2 shows that the read covers the bytes before the position too.
        using var stream = new MemoryStream([1, 2, 3]) { Position = 2 };
        Assert.Equal([1, 2, 3], WavHelper.ReadToEnd(stream));
        Assert.Equal(2, stream.Position);
    }
}
