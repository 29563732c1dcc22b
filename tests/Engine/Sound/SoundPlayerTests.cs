using GameEngine;
using Xunit;

namespace Tests.Sound;

public sealed class SoundPlayerTests
{
    [Fact]
    public void SoundPlayerAdvancesPausesAndEndsWithItsClip()
    {
        using var host = new EngineHost(new EngineOptions());
        var player = new SceneObject("player").Add<SoundPlayer>();
        player.Clip = AudioClip.Create("", 48_000, 1, 48_000);
        player.Time = 0.25f;
        player.Play();
        Assert.True(player.IsPlaying);
        Step(15);
        Assert.Equal(0.5f, player.Time, 0.001f);
        player.Pause();
        Step(60);
        Assert.False(player.IsPlaying);
        Assert.Equal(0.5f, player.Time, 0.001f);
        player.Pitch = 2;
        player.Play();
        Step(16);
        Assert.False(player.IsPlaying);

        void Step(int frames)
        {
            for (var i = 0; i < frames; i++)
                host.Step();
        }
    }
}
