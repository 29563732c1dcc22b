/*
 * Tests how a sound player moves through its clip. Each clip lasts one second, and Step advances
 * the engine by whole frames, 60 of them to a second.
 */
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Sound;

public sealed class SoundPlayerTests : EngineTest
{
    [Fact]
    public void SoundPlayerAdvancesAtItsPitchAndEndsWithItsClip()
    {
        var player = new SceneObject("player").Add<SoundPlayer>();
        player.Clip = AudioClip.Create("", 48_000, 1, 48_000);
        player.Time = 0.25f;
        player.Play();
        Assert.True(player.IsPlaying);
        Assert.Equal(0.25f, player.Time);
        Step(15);
        Assert.Equal(0.5f, player.Time, 0.001f);
        player.Pitch = 2;
        // The half second that is left takes 15 frames at double pitch, so 16 frames run past the
        // end.
        Step(16);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void SoundPlayerStartsAtTheBeginningAfterASeekDuringTheLastRun()
    {
        var player = new SceneObject("player").Add<SoundPlayer>();
        player.Clip = AudioClip.Create("", 48_000, 1, 48_000);
        player.Play();
        Step(6);
        player.Time = 0.5f;
        Assert.Equal(0.5f, player.Time);
        // Forty frames outlast the remaining half second. The replay must then count from 0, not
        // from the earlier seek to 0.5.
        Step(40);
        Assert.False(player.IsPlaying);
        player.Play();
        Step(6);
        Assert.Equal(0.1f, player.Time, 0.001f);
    }
}
