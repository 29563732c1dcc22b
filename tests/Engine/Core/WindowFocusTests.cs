/*
 * Checks what components are told when the window loses the focus. Each row restarts the engine
 * with a window, sends a focus event of its own and compares the calls that Listener has
 * collected, in their order.
 */
using System.Collections.Generic;
using GameEngine;
using SDL;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class WindowFocusTests : EngineTest
{
    /// <summary>
    /// Running in the background prevents only the pause, whereas a run for screenshots reports
    /// neither change.
    /// </summary>
    [Theory]
    [InlineData(false, false, "focused False, paused True")]
    [InlineData(false, true, "focused False")]
    [InlineData(true, false, "")]
    public void FocusLossPausesTheProgramUnlessItRunsInTheBackgroundOrForScreenshots(bool isForScreenshots, bool runInBackground, string expected)
    {
        Restart(new EngineOptions { HasWindow = true, IsForScreenshots = isForScreenshots, Width = 80, Height = 40 });
        Application.RunInBackground = runInBackground;
        var listener = new SceneObject("listener").Add<Listener>();

        // Drop the real window events, which depend on the other windows on the screen.
        SDL3.SDL_SetEventEnabled((uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED, false);
        // Both types are switched off before the first step, so that the event sent below is the
        // only focus change.
        SDL3.SDL_SetEventEnabled((uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST, false);
        Host.Step();
        WindowEvents.Send(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        Host.Step();

        // The joined text also fixes the order, focus before pause, and is empty if there was no
        // call.
        Assert.Equal(expected, string.Join(", ", listener.Calls));
    }

    private sealed class Listener : ScriptComponent
    {
        public List<string> Calls { get; } = [];

        protected override void AppFocused(bool focused) => Calls.Add($"focused {focused}");

        protected override void AppPaused(bool paused) => Calls.Add($"paused {paused}");
    }
}
