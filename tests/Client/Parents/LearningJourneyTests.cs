using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Learning;
using Client.Screens.LearningJourney;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Parents;

public sealed class LearningJourneyTests : SignedInTest
{
    public LearningJourneyTests() => IsNewChild = true;

    private static LearningJourneyScreen Journey => ScreenManager.GetScreen<LearningJourneyScreen>()!;

    private static string Plan =>
        string.Join("; ", Journey.Steps.Select(static step => $"{step.ActivityType} {string.Join(' ', step.Words ?? [])} {step.IsComplete}"));

    [Fact]
    public void APupilGetsIntoTheWorldOnlyByWayOfItsJourney()
    {
        SignIn("pupil");
        Shot("journey-welcome");
        Assert.Empty(All("EnterGWButton_Unlocked"));
        Open();
        Shot("journey-words");
        Assert.DoesNotContain("RobotTalk", Plan);
        Assert.Equal(EngineActivityType.NurseryRhyme, Journey.Steps[^1].ActivityType);
        BeginStep("journey-game");
        QuitStep();
        Assert.DoesNotContain("True", Plan);

        // All but the rhyme have been played on another day.
        Journey.Steps[..^1].ForEach(static step => step.IsComplete = true);
        LearningJourneyProgressionSave.Instance.Save("pupil", LearningJourneyProgressionSave.Instance.DateTime);
        var plan = Plan;
        LeaveAndForget();
        Open();
        Assert.Equal(plan, Plan);

        Tap("StartLessonButton");
        Wait(1);
        Tap("LearnNowButton");
        Until(static () => Journey.Steps[^1].IsComplete, seconds: 180);
        Wait(3);
        Shot("journey-well-done");
        Find("LearningJourneyFinalPage/EnterGWButton_Unlocked");
        Wait(2);
        Shot("journey-castle");
        Assert.True(LearningJourneyProgressionSave.Load().Completed);
        Tap("LearningJourneyFinalPage/EnterGWButton_Unlocked");
        Tap("ButtonOkay");
        GoOnUntil(() => AreaManager.CurrentAreaIs(AreaNames.Bedroom) && Posted("ActivityDataSources"));
        Wait(5);
        Shot("journey-then-home");
        Assert.Equal(GameMode.FreePlay, GameManager.Mode);
    }

    [Fact]
    public void WithAMicrophoneTheJourneyGoesToTheRobotAndBack()
    {
        var silence = Path.Combine(Application.TemporaryFolder, "silence.wav");
        File.WriteAllBytes(silence, WaveFile.Write(new float[16000], 1, 16000));
        Microphone.UseFile(silence);
        SignIn("pupil");
        Open();
        var robot = PlanMany().First(static step => step.ActivityType == EngineActivityType.RobotTalk);
        OpenWithFirstStep(robot);
        BeginStep("journey-robot");
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.RobotStation));
        QuitStep();
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.World));
    }

    [Fact]
    public void WhateverChanceChoosesCanBeSavedAndPlayed()
    {
        SignIn("pupil");
        Open();
        foreach (var step in PlanMany().DistinctBy(static step => step.ActivityType))
        {
            OpenWithFirstStep(step);
            BeginStep($"journey-{step.ActivityType}");
            Assert.Equal(step.ActivityType, ActivityManager.Instance!.Current!.Type);
            QuitStep();
        }
    }

    [Fact]
    public void ASaveCountsOnlyIfItIsWholeAndOfThisAccountVersionAndJourney()
    {
        SignIn("pupil");
        Open();
        Journey.Steps.ForEach(static step => step.IsComplete = true);
        LearningJourneyProgressionSave.Instance.Save("pupil", LearningJourneyProgressionSave.Instance.DateTime);
        var file = File.ReadAllText(LearningJourneyProgressionSave.PathToFile);
        var changes = new[] { ("pupil", "other"), ("\"SaveVersion\": 2", "\"SaveVersion\": 1"), ("NurseryRhyme", "Skipping"), ("]", ""), ("2026", "2025") };
        foreach (var (right, wrong) in changes)
        {
            File.WriteAllText(LearningJourneyProgressionSave.PathToFile, file.Replace(right, wrong));
            Assert.False(LearningJourneyProgressionSave.Load().Completed, wrong);
        }

        LeaveAndForget();
        Open();
        Assert.DoesNotContain("True", Plan);
    }

    [Fact]
    public void WithoutAJourneyFromTheSchoolTheCastleIsOpen()
    {
        SignIn("managed");
        Assert.Single(All("EnterGWButton_Unlocked"));
        Open();
        Assert.Empty(Journey.Steps);
        Tap("LearningJourneyFinalPage/EnterGWButton_Unlocked");
        Until(static () => Journey == null);
    }

    private void Open()
    {
        Tap("LearningJourneyButton");
        Until(ScreenManager.CurrentIs<LearningJourneyScreen>);
        Wait(1);
    }

    private List<LearningJourneyActivity> PlanMany()
    {
        List<LearningJourneyActivity> chosen = [];
        for (var i = 0; i < 30; i++)
        {
            var planner = new LearningJourneyPlanner(new LearningJourneyActivityData());
            planner.Steps.Clear();
            var planning = Journey.NewCoroutine(planner.Plan);
            Until(() => planning.IsDeleted);
            Assert.Equal(LearningJourneyPlanner.MaxGWActivities + LearningJourneyPlanner.MaxClassroomActivities + 1, planner.Steps.Count);
            chosen.AddRange(planner.Steps);
        }

        return chosen;
    }

    private void OpenWithFirstStep(LearningJourneyActivity step)
    {
        LearningJourneyProgressionSave.Instance.GeneratedActivities[0] = step;
        LearningJourneyProgressionSave.Instance.Save("pupil", LearningJourneyProgressionSave.Instance.DateTime);
        LeaveAndForget();
        Open();
    }

    private void BeginStep(string picture)
    {
        Tap("StartLessonButton");
        Wait(1);
        Shot(picture + "-page");
        Assert.False(Find("ArrowRight").Get<UiButton>()!.Interactable);
        Tap("LearnNowButton");
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
        Wait(4);
        Shot(picture);
    }

    private void QuitStep()
    {
        ActivityManager.Instance!.Current!.Quit();
        Until(static () => !Journey.ActivityIsRunning);
    }

    private void LeaveAndForget()
    {
        Tap("LearningJourneyUI/QuitButton");
        AnswerTheSum();
        LearningJourneyProgressionSave.Initialize();
    }
}
