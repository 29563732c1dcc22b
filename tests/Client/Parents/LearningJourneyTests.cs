/*
 * Drives the learning journey of a new child from sign-in to the open world and checks what is
 * shown, saved and posted. Tests that need a certain plan replace the generated one through
 * Reopen, which saves it, leaves the screen and opens it again. Saved and Plan read the journey in
 * memory, while LearningJourneyProgressionSave.Load reads the file, so a test can compare the two.
 * Page 0 is the start page, page n belongs to Saved[n - 1], and the final page follows the last
 * activity.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using Client;
using Client.Account;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Drawing;
using Client.Areas;
using Client.Localisation;
using Client.Screens.LearningJourney;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;
using Kind = Client.Learning.EngineActivityType;

namespace Tests.Parents;

public sealed class LearningJourneyTests : SignedInParentTestBase
{
    /// <summary>
    /// Has to be set before SignIn, and the constructor runs ahead of the test method.
    /// </summary>
    public LearningJourneyTests() => IsNewChild = true;

    /// <summary>
    /// Looked up anew on each use, so it turns null once the screen is gone. Leave and other waits
    /// rely on that.
    /// </summary>
    private static LearningJourneyScreen Journey => ScreenManager.GetScreen<LearningJourneyScreen>()!;

    /// <summary>
    /// Goes through the current instance each time, so it also follows when Reopen replaces the
    /// list or Leave resets the instance.
    /// </summary>
    private static List<LearningJourneyActivity> Saved => LearningJourneyProgressionSave.Instance.GeneratedActivities;

    /// <summary>
    /// Puts the plan into one line, with "True" or "False" at the end of each activity. Tests
    /// search it for "True" to see whether anything counts as complete, or for the name of a kind.
    /// Null words are shown as nothing.
    /// </summary>
    private static string Plan =>
        string.Join("; ", Saved.Select(static activity => $"{activity.ActivityType} {string.Join(' ', activity.Words ?? [])} {activity.IsComplete}"));

    private int CompletionsPosted => CountPosts("ActivityDataSources");

    [Fact]
    public void LearningJourneyMustBeCompletedBeforeTheWorldOpens()
    {
        SignIn("pupil");
        Shot("journey-welcome");
        // The unlocked button is missing as long as the journey is open, which is what keeps the
        // child out of the world.
        Assert.Empty(All("EnterGWButton_Unlocked"));
        Open();
        Assert.True(Shows(string.Format(Strings.LearningJourney.Title, "Student")));
        Shot("journey-words");
        Begin("journey-game");
        ActivityManager.Instance!.Current!.Quit();
        // A child who leafs back while the game leaves the screen is not pulled back to it.
        Until(static () => Sees("ArrowLeft"));
        Tap("ArrowLeft");
        Until(static () => !Journey.ActivityIsRunning);
        // Still page 0, although the game that has just ended belongs to page 1.
        Assert.Equal(0, Journey.CurrentActivityPageIndex);
        // A game that was quit, not won, must not be marked as complete.
        Assert.DoesNotContain("True", Plan);

        // Continue as if all activities but the rhyme had been completed earlier.
        Reopen([new LearningJourneyActivity(Kind.MemoryMatch, Words(), default) { IsComplete = true }, Rhyme()]);
        // The first activity is complete already, so this has to lead to the rhyme, the last one.
        // The wait below would time out otherwise.
        Tap("StartLessonButton");
        Wait(1);
        Tap("LearnNowButton");
        // The rhyme plays to its end without any input, hence the long limit.
        Until(static () => Saved[^1].IsComplete, seconds: 180);
        ShotAfter("journey-well-done", seconds: 2);
        Until(static () => Journey.CurrentPage is LearningJourneyFinalPage);
        ShotSeries("journey-castle", 10, secondsBetween: 0.45f);
        // Read from the file, since the completion has to outlast the running program.
        Assert.True(LearningJourneyProgressionSave.Load().Completed);
        Tap("LearningJourneyUI/QuitButton");
        // Closes the parental gate that the quit button has opened. The journey must stay open
        // behind it, as the castle is tapped next.
        Tap("CloseButton");
        ShotAfter("journey-castle-still-open", seconds: 1);
        // A child who can't read taps the open gate instead of the button. The gate takes some seconds to open.
        Wait(4);
        Tap("LearningJourneyFinalPage/Castle");
        Tap("ButtonOkay");
        // Waits for both, as the move to the bedroom and the post need not happen in a fixed
        // order.
        GoOnUntil(() => AreaManager.CurrentAreaIs(AreaNames.Bedroom) && CompletionsPosted == 1);
        ShotAfter("journey-then-home", seconds: 5);
        Assert.Equal(GameMode.FreePlay, GameManager.Mode);
    }

    [Fact]
    public void LearningJourneyWithoutAMicrophoneHasAllItsPagesButNoRobotTalk()
    {
        SignIn("pupil");
        Open();
        // The maximum of both groups must be reached even though robot talk is not available here.
        Assert.Equal(LearningJourneyScreen.MaxGWActivities + LearningJourneyScreen.MaxClassroomActivities + 1, Saved.Count);
        // The random choice could have left robot talk out by chance.
        var choice = new Coroutine(static () => Journey.CreateActivities([Kind.RobotTalk], 1));
        // Robot talk is the only kind on offer, so it would be chosen if the missing microphone
        // were ignored. The plan can be judged only after the coroutine has ended.
        Until(() => choice.IsDeleted);
        Assert.DoesNotContain("RobotTalk", Plan);
    }

    [Fact]
    public void LearningJourneySavesAWonGameAndOpensTheNextPage()
    {
        SignIn("pupil");
        Open();
        Reopen([Game(Kind.Drawing), Game(Kind.MemoryMatch), Game(Kind.MatchMaster), Game(Kind.Patterns), Rhyme()]);
        // Marks the introduction by the monkey as already seen, so that WinArtClass can wait for
        // the first painting straight away.
        Flags.Set(InGameFlags.DrawingActivity_PlayerHasCompleted_MonkeyIntroducesDrawing, true);
        Begin("journey-art");
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.Formal_Garden));
        WinArtClass();
        // The child leafs back while the game still leaves the screen.
        Tap("ArrowLeft");
        // Unlike after quitting, the journey must now move on to page 2, although the child has
        // leafed back.
        UntilTicked(page: 1);
        // The art class took place in another area. The next game is started only after the return
        // from there.
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.World));

        // The page of the game is ticked, even if the child leafs back while the game loads.
        Tap("LearnNowButton");
        Tap("ArrowLeft");
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
        // The cast holds because the second activity of the plan is the memory game.
        var game = new MemoryMatchDriver(this, (MemoryMatchActivity)ActivityManager.Instance!.Current!.MainLoop);
        game.Begin();
        game.FindAllPairs();
        UntilTicked(page: 2);
    }

    [Fact]
    public void LearningJourneySwipesEndAtTheFirstActivityThatIsNotComplete()
    {
        SignIn("pupil");
        Open();
        Reopen([Game(Kind.Drawing, isComplete: true), Game(Kind.MemoryMatch, isComplete: true), Game(Kind.MatchMaster), Game(Kind.Patterns), Rhyme()]);
        ShotAfter("journey-reopened", seconds: 2);
        var rightSide = new Vector2(800, 620);
        var leftSide = new Vector2(260, 620);
        var reached = new List<int> { Journey.CurrentActivityPageIndex };
        for (var swipe = 0; swipe < 4; swipe++)
        {
            Drag(rightSide, leftSide);
            // Gives the page time to settle, so that the index read next is the final one of this
            // swipe.
            Wait(1.5f);
            reached.Add(Journey.CurrentActivityPageIndex);
        }

        // Pages 1 and 2 are complete and can be passed. Page 3 is the first open one, so the third
        // swipe reaches it and the fourth has no effect.
        Assert.Equal([0, 1, 2, 3, 3], reached);
    }

    [Fact]
    public void LearningJourneyCheatsChooseUnlockAndCompleteActivities()
    {
        SignIn("pupil", BuildConfiguration.Debug);
        // Must be set before Open, because the activities are chosen when the journey opens.
        LearningJourneyScreen.DebugCheatGWActivities[0] = Kind.Fishing;
        LearningJourneyScreen.DebugCheatGWActivities[1] = Kind.Mushroom;
        Open();
        var worldGames = Saved.Select(static activity => activity.ActivityType).Where(LearningJourneyScreen.GWActivityTypes.Contains);
        // Order sorts by the value of the enum, so the position of the two games in the plan does
        // not matter. The expected list has to be in enum order too.
        Assert.Equal([Kind.Mushroom, Kind.Fishing], worldGames.Order());

        // Nothing is complete yet, so the arrow would not lead past page 1 without this.
        Journey.PagesLocked = false;
        // Runs one page beyond the activities to include the final page. With 5 activities that is
        // page 6.
        for (var page = 1; page <= Saved.Count + 1; page++)
        {
            Tap("ArrowRight");
            ShotAfter($"journey-page-{page}", seconds: 1);
            Assert.Equal(page, Journey.CurrentActivityPageIndex);
        }

        Journey.DebugSetAllActivitiesCompleted();
        GoOnUntil(() => CompletionsPosted > 0);
        ShotAfter("journey-all-done", seconds: 2);
        Assert.True(LearningJourneyProgressionSave.Load().Completed);
        // Waits until everything is sent before counting, so that a second post of the completion
        // would be noticed.
        UntilSent();
        Assert.Equal(1, CompletionsPosted);
    }

    [Fact]
    public void LearningJourneyIsCompleteWhenItsRemainingActivitiesCannotBePlayed()
    {
        SignIn("pupil");
        Open();
        // There is no microphone, and learning journeys contain no storybooks.
        var withoutPage = new[] { Kind.RobotTalk, Kind.Storybook }.Select(static kind => new LearningJourneyActivity(kind, Words(), default));
        Reopen([Game(Kind.MemoryMatch, isComplete: true), .. withoutPage]);
        // The one activity that can be played is complete, so the journey has to be reported
        // without a further game.
        GoOnUntil(() => CompletionsPosted > 0);
        // The activities without a page are also gone from the file, not just hidden on the
        // screen.
        Assert.Equal([Kind.MemoryMatch], LearningJourneyProgressionSave.Load().GeneratedActivities.Select(static activity => activity.ActivityType));
        Leave();
        Assert.Single(All("EnterGWButton_Unlocked"));
        // Opening a completed journey again must not post it a second time.
        Open();
        UntilSent();
        Assert.Equal(1, CompletionsPosted);
    }

    [Fact]
    public void LearningJourneyLeadsToTheRobotStationAndBackWithAMicrophone()
    {
        // Comes before the sign-in and supplies the microphone. Without one, robot talk is not
        // supported and Game would fail on a null activity.
        TutorDriver.SayIntoMicrophone(null);
        SignIn("pupil");
        Open();
        Reopen([Game(Kind.RobotTalk)]);
        Begin("journey-robot");
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.RobotStation));
        QuitActivity();
        // QuitActivity waits only for the end of the activity, so the child must be back in the
        // world by then.
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.World));
    }

    [Fact]
    public void EveryLearningJourneyActivityCanBeSavedAndPlayed()
    {
        // The others need a microphone, or content that a journey does not have.
        const int LeastPlayableKinds = 12;
        SignIn("pupil");
        Open();
        var kinds = LearningJourneyScreen.GWActivityTypes.Concat(LearningJourneyScreen.ClassroomActivityTypes);
        // OfType drops the null that Choose returns for unsupported kinds. ToList makes the
        // choices now, while the journey is open, and not during the loop that keeps reopening it.
        var activities = kinds.Select(Choose).OfType<LearningJourneyActivity>().ToList();
        // Keeps the test from passing with hardly any games if many kinds were suddenly
        // unsupported.
        Assert.True(activities.Count >= LeastPlayableKinds);
        activities.Add(new LearningJourneyActivity(Kind.Songs, new LearningJourneyActivityData().Songs[0]));
        foreach (var activity in activities)
        {
            // The activity comes first, so that Begin finds it on page 1.
            Reopen([activity, Rhyme()]);
            Begin($"journey-{activity.ActivityType}");
            Assert.Equal(activity.ActivityType, ActivityManager.Instance!.Current!.Type);
            QuitActivity();
        }
    }

    [Theory]
    [InlineData(Kind.ShadowMatch, "red", "blue", "green", "yellow")]
    [InlineData(Kind.ShadowMatch, "two", "happy", "kitchen", "run")]
    [InlineData(Kind.ShadowMatch, "pizza", "biscuit", "tomato", "plate")]
    [InlineData(Kind.Fishing, "fish")]
    public void LearningJourneyGameGetsNoWordForWhichSeveralAnswersLookRight(Kind kind, params string[] ambiguous)
    {
        SignIn("pupil");
        Open();
        var content = new LearningJourneyActivityData();
        // Puts the ambiguous words at the head of the candidates, so that their absence from the
        // result is hardly due to chance.
        content.CurriculumWords.InsertRange(0, ambiguous.Select(static text => ActivityQuickStart.GetWord(text)!));
        var words = Choose(kind, content)!.Words!;
        Assert.Empty(words.Select(static word => word!.Text).Intersect(ambiguous));
    }

    /// <summary>
    /// One name contains path separators and the other is a plain word. Both must lead to a save
    /// apart from the pupil's.
    /// </summary>
    [Theory]
    [InlineData("sibling/../2")]
    [InlineData("new")]
    public void LearningJourneyIsKeptWhileASiblingPlaysOrDeletesTheirOwn(string sibling)
    {
        SignIn("pupil");
        Open();
        Saved.ForEach(static activity => activity.IsComplete = true);
        Save();
        var account = Pellora.WorldService!.Account!;

        // Renaming the account is enough to switch the save that Load reads, without another
        // sign-in.
        account.UserName = sibling;
        Assert.Empty(LearningJourneyProgressionSave.Load().GeneratedActivities);
        // Writes an empty journey with the same creation time, so only the user name tells the two
        // saves apart.
        new LearningJourneyProgressionSave().Save(account.UserName, account.LearningJourney!.CreatedAt);
        account.UserName = "pupil";
        Assert.NotEmpty(LearningJourneyProgressionSave.Load().GeneratedActivities);
        Assert.True(LearningJourneyProgressionSave.Load().Completed);

        Save();
        Assert.True(LearningJourneyProgressionSave.DeleteSave());
        Assert.Empty(LearningJourneyProgressionSave.Load().GeneratedActivities);
        account.UserName = sibling;
        // The sibling's save has no activities, so its user name is what shows that it has
        // survived the deletion.
        Assert.Equal(sibling, LearningJourneyProgressionSave.Load().UserName);
    }

    [Fact]
    public void LearningJourneySaveIsIgnoredIfInvalidOrOfAnotherAccountOrJourney()
    {
        SignIn("pupil");
        Open();
        Saved.ForEach(static activity => activity.IsComplete = true);
        Save();
        Assert.True(LearningJourneyProgressionSave.Load().Completed);
        // Each faulty file is made from this valid text, so every pass of the loop tests one fault
        // alone.
        var file = File.ReadAllText(LearningJourneyProgressionSave.PathToFile);
        var activity = $"\"{Saved[0].ActivityType}\"";
        // In turn: another user, another save version, an unknown kind of activity, and JSON that
        // lacks its closing brackets.
        foreach (var (right, wrong) in new[] { ("pupil", "other"), ("\"SaveVersion\": 2", "\"SaveVersion\": 1"), (activity, "\"Skipping\""), ("]", "") })
        {
            // If the text were missing, Replace would leave the file valid and the check below
            // would fail for a misleading reason.
            Assert.Contains(right, file);
            File.WriteAllText(LearningJourneyProgressionSave.PathToFile, file.Replace(right, wrong));
            Assert.Empty(LearningJourneyProgressionSave.Load().GeneratedActivities);
        }

        // An earlier journey can be read, but does not count for the present one.
        File.WriteAllText(LearningJourneyProgressionSave.PathToFile, Regex.Replace(file, @"\b20\d\d-", "2025-"));
        Assert.False(LearningJourneyProgressionSave.Load().Completed);
        Leave();
        Open();
        // The journey was complete in memory and in the old file, but neither may carry over into
        // the new plan.
        Assert.DoesNotContain("True", Plan);
        // Accounts for the errors that the unreadable files above have caused.
        ClaimErrors("^A saved learning journey can't be read");
    }

    [Fact]
    public void WorldIsOpenWithoutALearningJourneyFromTheSchool()
    {
        SignIn("managed");
        // The world is open right after the sign-in, before the journey has been visited.
        Assert.Single(All("EnterGWButton_Unlocked"));
        Open();
        Shot("journey-without-lesson");
        Tap("LearningJourneyFinalPage/EnterGWButton_Unlocked");
        Until(static () => Journey == null);
    }

    [Fact]
    public void OnlyPageOfALearningJourneyKeepsItsHeadingAfterASmallDrag()
    {
        SignIn("managed");
        Open();
        // The heading has to be there first, or the check after the drag would say nothing about
        // the drag.
        Until(static () => Shows(Strings.LearningJourney.WellDone));
        // Moves by just 30 pixels, and there is no other page to turn to.
        Drag(new Vector2(600, 620), new Vector2(570, 620));
        Wait(0.5f);
        Assert.True(Shows(Strings.LearningJourney.WellDone));
    }

    /// <summary>
    /// Writes the journey in memory under "pupil", whatever the account is called at the moment.
    /// The creation time ties it to the present journey, so the account must have one.
    /// </summary>
    private static void Save() => LearningJourneyProgressionSave.Instance.Save("pupil", Pellora.WorldService!.Account!.LearningJourney!.CreatedAt);

    private static List<Velmont.Curriculum.Data.Objects.CurriculumWord?> Words() => [.. new LearningJourneyActivityData().CurriculumWords.Take(6)];

    private static LearningJourneyActivity Rhyme() => new(Kind.NurseryRhyme, new LearningJourneyActivityData().NurseryRhymeNames[0]);

    /// <summary>
    /// Needs an open journey and a kind that is supported, since a null from Choose would fail at
    /// the next step.
    /// </summary>
    private LearningJourneyActivity Game(Kind kind, bool isComplete = false)
    {
        var game = Choose(kind)!;
        game.IsComplete = isComplete;
        return game;
    }

    /// <summary>Creates an activity, or returns null if this student's journey cannot contain it.</summary>
    private LearningJourneyActivity? Choose(Kind kind) => Choose(kind, new LearningJourneyActivityData());

    private LearningJourneyActivity? Choose(Kind kind, LearningJourneyActivityData content)
    {
        if (LearningJourneyScreen.GetActivityConfiguration(kind) is not { IsSupported: true } config)
            return null;
        // The planner delivers its choice later, so the game has to run on until it is available.
        // The value can still be null then.
        var choice = new LearningJourneyPlanner(content).Choose(config, Journey);
        Until(() => choice.Available);
        return choice.Value;
    }

    private void Open()
    {
        Tap("LearningJourneyButton");
        Until(ScreenManager.CurrentIs<LearningJourneyScreen>);
        // The screen can be current before its content is ready, so this also looks for the last
        // dot and lets the opening finish.
        Find("LearningJourneyCastleDot");
        Wait(1);
    }

    private void Leave()
    {
        Tap("LearningJourneyUI/QuitButton");
        AnswerParentalGate();
        Until(static () => Journey == null);
        // Resets the journey in memory after the screen has gone, so that the next Open starts
        // from the file.
        LearningJourneyProgressionSave.Initialize();
    }

    /// <summary>Opens the journey as if these activities had been chosen.</summary>
    private void Reopen(List<LearningJourneyActivity> activities)
    {
        // The order matters: the list must be in the file before Leave resets the instance, or
        // Open would not see it.
        LearningJourneyProgressionSave.Instance.GeneratedActivities = activities;
        Save();
        Leave();
        Open();
    }

    /// <summary>
    /// Expects the start page of a journey with an open activity, and returns once the game has
    /// been running for some seconds.
    /// </summary>
    private void Begin(string picture)
    {
        Tap("StartLessonButton");
        ShotAfter(picture + "-page", seconds: 1);
        // The way forward stays locked until the activity of this page is complete.
        Assert.False(Find("ArrowRight").Get<UiButton>()!.Interactable);
        Tap("LearnNowButton");
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
        ShotAfter(picture, seconds: 4);
    }

    private void QuitActivity()
    {
        ActivityManager.Instance!.Current!.Quit();
        Until(static () => !Journey.ActivityIsRunning);
    }

    /// <summary>
    /// Judges six paintings correctly, which wins the game.
    /// </summary>
    private void WinArtClass()
    {
        var game = (DrawingActivity)ActivityManager.Instance!.Current!.MainLoop;
        for (var painting = 0; painting < 6; painting++)
        {
            Until(() => game is { GameState: DrawingActivity.ActivityGameState.BotPaintingBegan, CurrentPainter.Easel.IsShowingPainting: true }, 90);
            Wait(2);
            // Kept in a variable because the game may move on to another painter while this easel
            // is still being waited for.
            var painter = game.CurrentPainter!;
            Tap(PlaceOf(painter.Easel.Canvas.Position));
            Until(() => painter.Easel.Layout.PlayerThoughtBubbleParent.Active);
            Wait(1);
            // Says "correct" only if the painting fits its description, so each answer is right.
            var answer = painter.PictureMatchesDescription ? painter.Easel.Layout.CorrectButton : painter.Easel.Layout.IncorrectButton;
            Tap(PlaceOf(answer.Transform.Position));
            // Ends the round before the loop looks for the next painting.
            Until(() => painter.Easel.Available.IsDeleted);
        }
    }

    /// <summary>
    /// Follows a won game until the journey shows the next page, which must hold another activity
    /// because its start button is awaited.
    /// </summary>
    private void UntilTicked(int page)
    {
        Until(() => Saved[page - 1].IsComplete, seconds: 180);
        Assert.True(LearningJourneyProgressionSave.Load().GeneratedActivities[page - 1].IsComplete);
        ShotAfter($"journey-ticking-{page}", seconds: 1.5f);
        // A fill strictly between 0 and 1 catches the tick while it is being drawn. A longer pause
        // before this line could miss it.
        Until(static () => All("LearningJourneyProgressionDot/complete").Exists(static fill => fill.Get<UiImage>()!.FillAmount is > 0 and < 1), seconds: 4);
        ShotAfter($"journey-ticked-{page}", seconds: 1);
        Until(() => Journey.CurrentActivityPageIndex == page + 1 && Sees("LearnNowButton"));
        ShotAfter($"journey-next-{page}", seconds: 1);
    }
}
