/*
 * Plays the games with tutorials forced off and an automation that makes mistakes, to show that
 * wrong answers do not keep a game from ending. PlayEveryGame yields the finished sequences, whose
 * results and tutorial flags are then checked, with a leak check before and after.
 */
using System.Linq;
using Client.Activities.Common.UITutorial;
using Client.UIs.DebugMenu;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.AutoplayGames;

public sealed class GamesWithoutTutorialRun : ActivityAutoplayTestBase
{
    /// <summary>The tutorials that the tutor offers even if all are switched off. The automation accepts some of his offers.</summary>
    private static readonly InGameFlags[] OfferedTutorials =
    [
        InGameFlags.MushroomActivity_PlayerHasCompleted_MonkeyIntroducesMushroomListenUnderstandWord,
        InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay,
    ];

    [Fact]
    public void AutoplayFinishesEveryGameWithWrongAnswersAndWithoutTutorial()
    {
        EnterWorld(seed: 2);
        TutorialSequence.tutorialForced = TutorialSequence.TutorialForceSetting.AlwaysOff;
        Automation.Instance!.intelligence = 0.6f;
        CheckForLeaksInBedroom();

        var results = PlayEveryGame().ConvertAll(static sequence => sequence.MainLoop.Result);

        // A flag that was not stored reads as 0, which counts as a tutorial not completed.
        Assert.All(TutorialFlags.Except(OfferedTutorials), static tutorial => Assert.Equal(0, GameState.Flags.GetValue(tutorial, 0)));
        // A missing result compares as false, so it cannot stand in for the one game with a wrong
        // answer that is needed.
        Assert.Contains(results, static result => result?.CorrectAnswers < result?.TotalQuestions);
        CheckForLeaksInBedroom();
    }
}
