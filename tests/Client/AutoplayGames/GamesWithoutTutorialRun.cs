using Client.Activities.Common.UITutorial;
using Client.UIs.DebugMenu;
using Tests.Support;
using Xunit;

namespace Tests.AutoplayGames;

public sealed class GamesWithoutTutorialRun : ActivityAutoplayTestBase
{
    [Fact]
    public void AutoplayFinishesEveryGameWithWrongAnswersAndWithoutTutorial()
    {
        EnterWorld(seed: 2);
        TutorialSequence.tutorialForced = TutorialSequence.TutorialForceSetting.AlwaysOff;
        Automation.Instance!.intelligence = 0.6f;
        CheckForLeaksInBedroom();

        var results = PlayEveryGame().ConvertAll(static sequence => sequence.MainLoop.Result);

        Assert.Contains(results, static result => result?.CorrectAnswers < result?.TotalQuestions);
        CheckForLeaksInBedroom();
    }
}
