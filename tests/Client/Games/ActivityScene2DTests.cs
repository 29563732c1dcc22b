/*
 * Quits a 2D game at many moments of its loading and checks that no scene, screen or camera
 * setting stays behind.
 */
using Client.Activities;
using Client.Activities.Activities2D;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Games;

public sealed class ActivityScene2DTests : PlayedGame
{
    [Fact]
    public void ActivityScene2DIsUnloadedWhenItsGameIsQuitWhileLoading()
    {
        var scenes = Scenes.Loaded.Count;
        // Quits after 0, 2, 4 and so on up to 38 frames, twenty times in all. The scene count is
        // taken once beforehand, so a scene left by any pass shows.
        for (var frames = 0; frames < 40; frames += 2)
        {
            var sequence = ActivityQuickStart.Play(EngineActivityType.ShadowMatch, Farm);
            Frames(frames);
            sequence.Quit();
            Until(() => sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds: 10);
            Wait(0.5f);
            Assert.Equal(scenes, Scenes.Loaded.Count);
            Assert.False(ScreenManager.Owns<ActivityScene2D>());
            Assert.False(Camera.Main!.Orthographic);
        }
    }
}
