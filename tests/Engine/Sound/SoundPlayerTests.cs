using GameEngine;
using Xunit;

namespace Tests.Sound;

public sealed class SoundPlayerTests
{
    [Fact]
    public void SoundPlayerAdvancesAtItsPitchAndEndsWithItsClip()
    {
        using var host = new EngineHost(new EngineOptions());
        var player = new SceneObject("player").Add<SoundPlayer>();
        player.Clip = AudioClip.Create("", 48_000, 1, 48_000);
        player.Time = 0.25f;
        player.Play();
        Assert.True(player.IsPlaying);
        Step(host, 15);
        Assert.Equal(0.5f, player.Time, 0.001f);
        player.Pitch = 2;
        Step(host, 16);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void SoundPlayerStartsAtTheBeginningAfterASeekDuringTheLastRun()
    {
        using var host = new EngineHost(new EngineOptions());
        var player = new SceneObject("player").Add<SoundPlayer>();
        player.Clip = AudioClip.Create("", 48_000, 1, 48_000);
        player.Play();
        Step(host, 6);
        player.Time = 0.5f;
        Step(host, 40);
        Assert.False(player.IsPlaying);
        player.Play();
        Step(host, 6);
        Assert.Equal(0.1f, player.Time, 0.001f);
    }

    private static void Step(EngineHost host, int frames)
    {
        for (var i = 0; i < frames; i++)
            host.Step();
    }
}
