/*
 * Runs six kinds of activity through the pause menu, restarting each one once and then quitting
 * it. The local Pause function lets the activity play, taps the pause button and returns when the
 * sequence is suspended and the menu has had time to open.
 */
using System.Linq;
using Client.Activities;
using Client.Learning;
using Client.Screens.Common;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class PauseMenuTests : PlayedActivity
{
    [Fact]
    public void PauseMenuRestartsAndQuitsSongsStoriesAndExercises()
    {
        EngineActivityType[] kinds =
        [
            EngineActivityType.NurseryRhyme, EngineActivityType.ByeByeSong, EngineActivityType.AlphabetPhonics,
            EngineActivityType.MindfulBreathing, EngineActivityType.GrowthMindset, EngineActivityType.Storybook,
        ];
        foreach (var kind in kinds)
        {
            var first = Play<ActivityMainLoop>(kind);
            Pause();
            Tap("RestartActivityButton");
            // The old main loop must be deleted as well, or it could itself satisfy the check for
            // a running one.
            Until(() => first.IsDeleted && Sequence.IsMainLoopRunning && !Sequence.IsSuspended, seconds: 10);
            Pause();
            Tap("QuitActivityButton");
            UntilOver(seconds: 5);
        }

        void Pause()
        {
            const float PlayedSeconds = 3.5f;
            Wait(PlayedSeconds);
            // Single requires the common interface to have exactly one button at this moment, so a
            // second one would fail the test here.
            Tap(CommonUI.Instance!.SceneObject.GetBelow<UiButton>().Single().SceneObject);
            Until(() => Sequence.IsSuspended, seconds: 3);
            Wait(0.5f);
        }
    }
}
