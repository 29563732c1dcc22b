/*
 * Checks that AudioHelper reads the length of a wave file in milliseconds and gives 0 for a broken
 * or missing one, each test using a path in its own temporary folder.
 */
using System.IO;
using GameEngine;
using Tests.Support;
using Tools.CommonUniversal;
using Xunit;

namespace Tests.General;

public sealed class AudioHelperTests : FlowTestBase
{
    private readonly string _file;

    public AudioHelperTests() => _file = Path.Combine(Own(new TemporaryFolder()).Path, "voice.wav");

    [Fact]
    public void AudioHelperReturnsTheLengthOfAWaveFileInMilliseconds()
    {
        // 8000 samples on one channel at 16000 per second last half a second, hence 500.
        File.WriteAllBytes(_file, WaveFile.Write(new float[8000], channels: 1, frequency: 16000));
        Assert.Equal(500, AudioHelper.GetDuration_Win32(_file));
    }

    [Theory]
    [InlineData("")]
    [InlineData("RIFF")]
    [InlineData("RIFF....WAVEdata....")]
    [InlineData("no sound at all")]
    public void AudioHelperGivesABrokenWaveFileNoLength(string content)
    {
        File.WriteAllText(_file, content);
        Assert.Equal(0, AudioHelper.GetDurationForAudioClip(_file).Value);
    }

    /// <summary>
    /// The constructor only builds the path, so without a write there is no file.
    /// </summary>
    [Fact]
    public void AudioHelperGivesAMissingFileNoLength() => Assert.Equal(0, AudioHelper.GetDuration_Win32(_file));
}
