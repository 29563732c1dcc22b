using Client.UIs.DebugMenu;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.AutoplayTutorials;

public sealed class GamesWithTutorialRun : ActivityAutoplayTestBase
{
    /// <summary>The flags that the tutorials set at their end. That of the monster game proves nothing, because the run sets it, too.</summary>
    private static readonly InGameFlags[] FinishedTutorials =
    [
        InGameFlags.MushroomActivity_PlayerHasCompleted_MonkeyIntroducesMushroomListenUnderstandWord,
        InGameFlags.FishingActivity_PlayerHasCompleted_MonkeyIntroducesFishingListenUnderstandWord,
        InGameFlags.DrawingActivity_PlayerHasCompleted_MonkeyIntroducesDrawing,
        InGameFlags.FireworkActivity_PlayerHasCompleted_MonkeyIntroducesFireworks,
        InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay,
        InGameFlags.SongsActivity_PlayerHasCompleted_MonkeyIntroducesSongsActivity,
    ];

    [Fact]
    public void AutoplayFinishesEveryGameWithItsTutorial()
    {
        EnterWorld(seed: 1);
        Automation.Instance!.intelligence = 1;
        PlayEveryGame();
        Assert.All(FinishedTutorials, static tutorial => Assert.Equal(1, GameState.Flags.GetValue(tutorial, 0)));
    }
}
