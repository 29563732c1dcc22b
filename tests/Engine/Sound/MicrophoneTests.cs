/*
 * Checks that recording fails without a device, and that a wave file put in place of a microphone
 * is recorded at the pace of the host's steps.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Sound;

public sealed class MicrophoneTests : EngineTest
{
    [Fact]
    public void MicrophoneCannotStartWithoutADevice()
    {
        Assert.Empty(Microphone.Devices);
        Assert.Throws<InvalidOperationException>(static () => Microphone.Start(null, 1, 16_000));
    }

    [Fact]
    public void MicrophoneRecordsFromAFileInRealTime()
    {
        using var folder = new TemporaryFolder();
        var file = Path.Combine(folder.Path, "speech.wav");
        File.WriteAllBytes(file, WaveFile.Write(Enumerable.Repeat(0.5f, 16_000).ToArray(), 1, 16_000));
        Microphone.UseFile(file);

        Assert.Single(Microphone.Devices);
        var clip = Microphone.Start(Microphone.Devices[0], 2, 16_000);
        Assert.Equal(2, clip.Length);
        Host.Step(0.25f);
        Microphone.End();
        Host.Step(0.25f);
        // The file holds no zeros, so each sample other than zero was recorded: 0.25 s at 16,000
        // per second is 4000. The step after End must add none.
        Assert.Equal(4000, clip.Data.ToArray().Count(static sample => sample != 0));
    }
}
