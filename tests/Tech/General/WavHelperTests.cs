using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.General;
using Tests.Support;
using Tools.CommonUniversal;
using Xunit;

namespace Tests.General;

public sealed class WavHelperTests : FlowTestBase
{
    private readonly string _folder;

    public WavHelperTests() => _folder = Own(new TemporaryFolder()).Path;

    [Fact]
    public void WavHelperWritesAnAudioClipAsAWaveFile()
    {
        using var host = TestHost.Start(new EngineOptions { DataFolder = Path.Combine(_folder, "data") });
        var samples = new float[8000];
        samples[0] = 1;
        samples[1] = -1;
        samples[2] = 0.5f;
        samples[3] = 7;
        var clip = AudioClip.Create("voice", samples, channels: 1, frequency: 16000);
        using var file = WavHelper.CreateEmpty("sample.wav");
        WavHelper.ConvertAndWrite(file, clip);
        WavHelper.WriteHeader(file, clip);
        var position = file.Position;
        var bytes = WavHelper.ReadToEnd(file);
        Assert.Equal(position, file.Position);
        file.Flush();

        Assert.Equal(16044, bytes.Length);
        Assert.Equal([32767, -32767, 16383, 32767], Enumerable.Range(0, 4).Select(i => BitConverter.ToInt16(bytes, 44 + 2 * i)));
        Assert.Equal(500, AudioHelper.GetDuration_Win32(file.Name));
        Assert.Equal(0.5f, AudioClip.Decode(bytes).Length);
    }

    [Theory]
    [InlineData("")]
    [InlineData("RIFF")]
    [InlineData("RIFF....WAVEdata....")]
    [InlineData("no sound at all")]
    public void AudioHelperGivesABrokenWaveFileNoDuration(string content)
    {
        var file = Path.Combine(_folder, "broken.wav");
        File.WriteAllText(file, content);
        Assert.Equal(0, AudioHelper.GetDurationForAudioClip(file).Value);
        Assert.Equal(0, AudioHelper.GetDuration_Win32(file + ".missing"));
    }
}
