using System.Linq;
using Client.Screens.Common;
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
        Wait(0.3f);
        Assert.False(Sees("TickButton"));
        Until(() => Sees("TickButton"));
        Assert.True(prompt.SpeechDidFinish);
        Tap("TickButton");
        Assert.True(prompt.DidConfirm);
        Assert.True(prompt.IsDeleted);
    }

    [Fact]
    public void YesNoPromptIsDeclinedWhenAnotherOneOpens()
    {
        Tutor.EnterHub();
        var first = YesNoPrompt.CreateFuture(Here);
        var cancelled = 0;
        first.A.Cancelled += () => cancelled++;
        var second = YesNoPrompt.CreateFuture(Here);
        Assert.True(first.A.IsDeleted);
        Assert.True(first.B.Available);
        Assert.False(first.B.Value);
        Assert.Equal(0, cancelled);
        Tap("CrossButton");
        Assert.False(second.B.Value);
        Assert.Null(YesNoPrompt.Current);
    }
}
