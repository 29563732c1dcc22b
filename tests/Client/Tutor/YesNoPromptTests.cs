/*
 * Tests the prompt with a tick and a cross: when its buttons appear, how a tap answers it and what
 * happens to it when another prompt opens.
 */
using System.Linq;
using Client.Screens.Common;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class YesNoPromptTests : EndToEndTestBase
{
    [Fact]
    public void YesNoPromptShowsItsButtonsAfterTheNpcHasSpoken()
    {
        Tutor.EnterHub();
        var animal = Here.NPCManager.NPCs.Values.First(static npc => YesNoPrompt.HasActivity(npc));
        var prompt = YesNoPrompt.Present(animal);
        // The NPC is still speaking after 0.3 seconds, so the tick must not be there yet.
        Wait(0.3f);
        Assert.False(Sees("TickButton"));
        Until(() => Sees("TickButton"));
        Assert.True(prompt.SpeechDidFinish);
    }

    [Theory]
    [InlineData("TickButton", true)]
    [InlineData("CrossButton", false)]
    public void YesNoPromptIsAnsweredByItsButtons(string button, bool isConfirmed)
    {
        Tutor.EnterHub();
        var prompt = YesNoPrompt.CreateFuture(Here);
        Tap(button);
        Assert.Equal(isConfirmed, prompt.B.Value);
        Assert.Null(YesNoPrompt.Current);
    }

    [Fact]
    public void YesNoPromptTakesATapAtOnceOnASlowComputer()
    {
        // Equals eight frames per second.
        const float SlowFrameSeconds = 0.125f;
        Tutor.EnterHub();
        // This prompt only serves to find the place of the tick. The next one is tapped there
        // after a single frame, without searching for its button.
        _ = YesNoPrompt.Create();
        Wait(1);
        var tick = PlaceOf(Find("TickButton"));

        var prompt = YesNoPrompt.CreateFuture(Here);
        Frames(1, SlowFrameSeconds);
        InputFeed.Move(tick);
        InputFeed.Press();
        // Press and release both come before the next frame, so the tap must be noticed although
        // no frame saw the button held down.
        InputFeed.Release();
        Frames(2, SlowFrameSeconds);
        Assert.True(prompt.B.StoredValue);
    }

    [Fact]
    public void YesNoPromptIsDeclinedWhenAnotherOneOpens()
    {
        Tutor.EnterHub();
        var first = YesNoPrompt.CreateFuture(Here);
        var cancelled = 0;
        first.A.Cancelled += () => cancelled++;
        _ = YesNoPrompt.CreateFuture(Here);
        Assert.True(first.A.IsDeleted);
        Assert.True(first.B.Available);
        Assert.False(first.B.Value);
        // Being replaced counts as an answer of no, not as a cancellation, so the handler must not
        // have run.
        Assert.Equal(0, cancelled);
    }
}
