using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector;
using Client.Activities.MushroomCollector.Abilities;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Tutorials;
using Client.Areas;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.GameData.Common;
using EngineClient;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Tests.Mushrooms;

public sealed partial class MushroomActivityTests : EndToEndTestBase
{
    private const TrackedLearningCategory Listening = TrackedLearningCategory.ListenUnderstandWord;
    private const TrackedLearningCategory Reading = TrackedLearningCategory.ReadUnderstandWord;

    [Fact]
    public void FirstMushroomGameIsExplainedAndEachAnswerIsRecorded()
    {
        Tutor.EnterHub();
        var classmate = new ClassMatesData.ClassMateData(new Avatar { Name = "Mia", Fullname = "Mia" });
        classmate.StudentData.Hat = Hats.HatPirate;
        Pellora.WorldService!.ClassMates.ClassmatesData.Add(classmate);
        List<string> registered = [];
        List<string> expected = [];
        AdaptiveLearning.GetInstance().ResultRegistered += (word, category, success) => registered.Add($"{word} {category} {success}");
        Launch(AreaNames.Mushroom_World, Listening);
        Until(() => TutorLines.Contains('2'));
        Shot("first-1-tutor");
        bool[] answers = [true, true, true, false, false, true];
        for (var round = 0; round < answers.Length; round++)
        {
            if (round < 2)
                FollowTutorialHand(tapWrist: round == 1);
            else
                Answer(answers[round]);
            expected.Add($"{Game.Target!.ID} {Listening} {answers[round]}");

            Until(() => !Game.ActivitySequence.IsSuspended && HasSprouted && Mushroom.Mushrooms.Count > 0);
            ShotAfter($"first-3-round{round}", seconds: 0.7f);
            if (round == 0)
                PickShownMushroom();
            if (round == 2)
                PickGoldenMushroomWhenTold();
            PickAll();
        }

        ShotAfter("first-5-whirl", seconds: 1.2f);
        var game = Game;
        Until(() => game.Completed);
        Assert.All(game.Hud.Scores, static score => Assert.True(score.MushroomCount > 0));
        Assert.Equal(Tutor.Heard.Count(static name => name.StartsWith("CollectMushroom")), game.Hud.Scores.Sum(static score => score.MushroomCount));
        ShotAfter("first-6-wow", seconds: 4.5f);
        Assert.True(game.Collectors.Collectors[0].Customizer.Hat is { IsActive: true });
        Until(() => Tutor.Heard.Contains("BombMushroom_Explode"));
        ShotAfter("first-7-off", seconds: 0.8f);
        AssertBackIn(AreaNames.World);
        Shot("first-8-back");

        Assert.Equal(expected, registered);
        Assert.Equal(new ActivityMainLoop.ActivityResult(4, 6), game.Result);
        Assert.Equal("1 2 3 4 5 7 6", TutorLines);
        Assert.False(MonkeyIntroducesMushroomListenUnderstandWord.IsEligible);
        Assert.Equal(1, Flags.GetValue(InGameFlags.MushroomActivity_PlayCont, 0));
        Assert.Equal(1, Flags.GetValue(MonkeyOffersMushroomTutorial.Struggling, 0));
    }

    [Fact]
    public void MushroomGameTakesNoTapForAnAnswerBeforeTheWordIsSaid()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        var bed = PlaceOf(GardenBed.All[0].Position);
        // A press that begins before the question appears must not count as an answer, even if it is released afterwards.
        InputFeed.Move(bed);
        InputFeed.Press();
        UntilState(ActivityState.QuestionDisplayed);
        InputFeed.Release();
        for (var taps = 0; taps < 4; taps++)
            Tap(bed);
        Assert.False(Child.IsMoving);
        // Nor can a tap mean a picture that has only just appeared.
        UntilState(ActivityState.AnswerChoicesAppeared);
        Tap(bed);
        Wait(0.2f);
        Assert.False(Child.IsMoving);
        InputFeed.Press();
        Until(static () => PresentOptions.Instance!.CanChildAnswer, 3);
        Wait(0.1f);
        InputFeed.Release();
        WaitChecking(seconds: 0.3f, static () => Assert.False(Child.IsMoving));
        Tap(bed);
        Until(static () => Child.IsMoving, 1);
    }

    [Fact]
    public void MushroomGameTakesNoFingerForAnAnswerThatWasHeldBeforeThePicturesAppeared()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.QuestionDisplayed);
        var bed = PlaceOf(GardenBed.All[0].Position);
        InputFeed.Move(bed);
        InputFeed.Press();
        UntilState(ActivityState.AnswerChoicesAppeared);
        Until(static () => PresentOptions.Instance!.CanChildAnswer, 3);
        WaitChecking(seconds: 0.5f, static () => Assert.False(Child.IsMoving));
        InputFeed.Release();
        WaitChecking(seconds: 0.3f, static () => Assert.False(Child.IsMoving));
        Tap(bed);
        Until(static () => Child.IsMoving, 1);
    }

    [Fact]
    public void MushroomGameFollowsAHeldFingerThatMovesToAPicture()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.QuestionDisplayed);
        InputFeed.Move(PlaceOf(Child.Position));
        InputFeed.Press();
        UntilState(ActivityState.AnswerChoicesAppeared);
        Until(static () => PresentOptions.Instance!.CanChildAnswer, 3);
        Wait(0.5f);
        InputFeed.Move(PlaceOf(RightBed.Position));
        UntilState(ActivityState.GardenBedsRevealed);
        Assert.True(PresentOptions.Correct);
    }

    [Fact]
    public void MushroomGameFollowsAFingerThatIsPressedAnewSoonAfterThePicturesAppeared()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.QuestionDisplayed);
        InputFeed.Move(PlaceOf(GardenBed.All[0].Position));
        InputFeed.Press();
        UntilState(ActivityState.AnswerChoicesAppeared);
        InputFeed.Release();
        Wait(0.2f);
        InputFeed.Press();
        Wait(0.1f);
        Assert.False(PresentOptions.Instance!.CanChildAnswer);
        Until(static () => Child.IsMoving, 3);
    }

    [Fact]
    public void MushroomGameLeadsNobodyIntoABedBeforeTheFirstQuestion()
    {
        EnterWithTutorialsCompleted();
        BeginToLaunch(AreaNames.Mushroom_World, Reading);
        Until(static () => Child.Controller.SpeedMultiplier == MushroomActivitySettings.RunSpeed);
        Tap(PlaceOf(GardenBed.All[0].Position));
        UntilState(ActivityState.QuestionDisplayed);
        Assert.False(GardenBed.InGardenBed(Child.Position));
    }

    [Fact]
    public void MushroomGameOffersSimilarWordsInDifferentRounds()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading, "girl", "hair", "cat", "cow", "bus", "pig", "hat");
        Answer(right: true);
        Shot("similar-1");
        AssertOffered("girl", "cat", "cow");
        PickAll();
        Answer(right: true);
        Shot("similar-2");
        AssertOffered("hair", "bus", "pig");

        void AssertOffered(params string[] words) =>
            Assert.Equal(words.Select(word => PictureOf(ActivityQuickStart.GetWord(word)!)), GardenBed.All.Select(SignOf));
    }

    [Fact]
    public void MushroomGameWithTwoWordsOffersEachOfThemOnce()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading, "cat", "cow");
        Answer(right: true);
        Shot("two-words");
        Assert.Equal([true, true, false], GardenBed.All.Select(static bed => bed.Signpost.IsActive));
        PickAll();
        UntilState(ActivityState.AnswerChoicesAppeared);
        Assert.Equal([true, true, false], GardenBed.All.Select(static bed => bed.Signpost.IsActive));
    }

    [Fact]
    public void MushroomGameWaitsForAPlayerWhoIsStillRunningToABed()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.AnswerChoicesAppeared);
        Wait(3.8f);
        Tap(PlaceOf(RightBed.Signpost.TutorialSceneObject));
        UntilState(ActivityState.GardenBedsRevealed);
        Assert.True(PresentOptions.Correct);
    }

    /// <summary>During a long press the player's own figure reaches the pressed place, and then hides it.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(2)]
    public void MushroomGameTakesAPressThatNarrowlyMissesABedAsAnAnswer(float seconds)
    {
        const float BesideMetres = 0.3f;
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_Barn, Reading);
        UntilState(ActivityState.AnswerChoicesAppeared);
        Wait(0.8f);
        var bedAtTheSide = GardenBed.All.MaxBy(static bed => bed.Position.X)!;
        var towardsPlayer = Vector3.Normalize((Child.Position - bedAtTheSide.Position).SetY(0));
        InputFeed.Move(PlaceOf(bedAtTheSide.Position + towardsPlayer * (MushroomActivitySettings.PrimaryMushroomRadius + BesideMetres)));
        InputFeed.Press();
        Wait(seconds);
        InputFeed.Release();
        Until(() => GardenBed.InGardenBed(Child.Position), 2);
    }

    [Fact]
    public void MushroomGameKnocksDownNoClassmateWhoWaitsInTheRightBed()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.AnswerChoicesAppeared);
        var classmates = Game.Collectors.Collectors.OfType<MushroomCollectorBot>().ToList();
        Assert.Equal(2, classmates.Count);
        foreach (var classmate in classmates)
            classmate.RunToGardenBed(RightBed);
        UntilState(ActivityState.GardenBedsRevealed);
        WaitChecking(seconds: 1, () => Assert.DoesNotContain(classmates, static classmate => classmate.IsStillStunning()));
    }

    [Fact]
    public void MushroomGameShowsAPlayerWhoCameTooLateWhatIsLeft()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        // The classmates could be quicker.
        Game.Collectors.IgnoreMushrooms(true);
        UntilState(ActivityState.AnswerChoicesAppeared);
        Until(static () => PresentOptions.Instance!.TeacherSign.HasBeenHeard, 3);
        // Who has never finished a game is shown the first bed, too, but only after having had time to choose it alone.
        WaitChecking(seconds: 1.8f, static () => Assert.False(Sees("TutorialHand/Tapping")));
        Until(static () => Sees("TutorialHand/Tapping"), 1);
        UntilState(ActivityState.GardenBedsRevealed);
        Until(static () => !Sees("TutorialHand/Tapping"), 1);
        // Taps help her up, and must not keep the hand away.
        for (var taps = 0; !Sees("TutorialHand/Tapping"); taps++)
        {
            Assert.InRange(taps, 0, 12);
            Tap(PlaceOf(Child.Position));
            Wait(0.25f);
        }

        Shot("what-is-left");
        Tap(PlaceOf(Find("TutorialHand/Tapping/Hand")));
        Until(() => Game.Hud.Scores[0].MushroomCount > 0, 4);

        // Two seconds were too short for her, so she sees the next bed at once.
        PickAll();
        UntilState(ActivityState.AnswerChoicesAppeared);
        Until(static () => Sees("TutorialHand/Tapping"), 1.5f);
        Assert.True(PresentOptions.Instance!.TeacherSign.HasBeenHeard);
    }

    [Fact]
    public void MushroomGameHandComesAtOnceWhenAPlayerWhoWasSteeringLetsGo()
    {
        const float SteeringPixels = 60;
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        Game.Collectors.IgnoreMushrooms(true);
        UntilState(ActivityState.AnswerChoicesAppeared);
        var place = PlaceOf(Child.Position);
        InputFeed.Move(place);
        InputFeed.Press();
        Wait(0.5f);
        InputFeed.Move(place - new Vector2(0, SteeringPixels));
        UntilState(ActivityState.GardenBedsRevealed);
        Until(static () => Child.Controller.DenialOfMoving, 1);
        Until(static () => !Child.Controller.DenialOfMoving, 8);
        InputFeed.Release();
        Until(static () => Sees("TutorialHand/Tapping"), 0.3f);
    }

    [Fact]
    public void MushroomGameCanBeQuitWhileTheHandShowsTheRightBed()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.AnswerChoicesAppeared);
        Until(static () => Sees("TutorialHand/Tapping"), 3);
        Game.ActivitySequence.Quit();
        AssertBackIn(AreaNames.World);
    }

    /// <summary>The camera is close only while the player is in the bed, so it would move with each tap that narrowly misses.</summary>
    [Fact]
    public void MushroomGameKeepsAPlayerWhoTapsBesideTheBedInIt()
    {
        const float BesideMetres = 0.6f;
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_Barn, Reading);
        Answer(right: true);
        var rim = MushroomActivitySettings.PrimaryMushroomRadius;
        Tap(PlaceOf(RightBed.Position + Vector3.Normalize(RightBed.Position) * (rim + BesideMetres)));
        WaitChecking(seconds: 2, () =>
            Assert.InRange(Child.Position.Distance2D(RightBed.Position), 0, MushroomActivitySettings.CollectionZoomDistanceThreshold));
    }

    [Theory]
    [InlineData(AreaNames.Mushroom_World)]
    [InlineData(AreaNames.Mushroom_Barn)]
    [InlineData(AreaNames.Mushroom_Beach)]
    [InlineData(AreaNames.Mushroom_Cave)]
    [InlineData(AreaNames.Mushroom_Greenhouse)]
    public void MushroomGameCanBeStartedAndQuitInEveryPlace(AreaNames place)
    {
        EnterWithTutorialsCompleted();
        Launch(place, Reading);
        UntilState(ActivityState.AnswerChoicesAppeared);
        ShotAfter(place + "-question", seconds: 0.8f);
        Assert.True(Shows(Game.Target!.Text!));
        AssertPlayerCannotLeaveTheView();
        Answer(right: true);
        ShotAfter(place + "-harvest", seconds: 2);
        Assert.False(Child.Controller.DenialOfMoving);

        // A new mushroom is too small to hit at first, and a classmate could pick it before the player does.
        Game.Collectors.IgnoreMushrooms(true);
        Until(() => HasSprouted);
        Wait(MushroomActivitySettings.MushroomGrowTimeMax);
        Pick(Mushroom.NearestTo(Child.Position)!);
        Until(() => Game.Hud.Scores[0].MushroomCount == 1, 3);

        TapInPauseMenu("QuitActivityButton");
        AssertBackIn(place == AreaNames.Mushroom_Beach ? AreaNames.Observatory : AreaNames.World);
        Assert.Equal(0, Flags.GetValue(InGameFlags.MushroomActivity_PlayCont, 0));
    }

    /// <summary>Young children tap faster than the player can walk and pick, and some press slowly.</summary>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.4f)]
    public void MushroomGamePicksAllMushroomsInTheOrderOfQuickTaps(float pressSeconds)
    {
        BeginToPickAlone();
        List<Mushroom> picked = [];
        Game.MushroomCollected += (mushroom, _) => picked.Add(mushroom);
        List<Mushroom> tapped = [.. Mushroom.Mushrooms.Where(static (_, index) => index % 3 == 0)];
        foreach (var mushroom in tapped)
        {
            PressAt(MiddleOf(mushroom), pressSeconds);
            // The second tap of a double click falls on a mushroom that may have been taken already.
            PressAt(MiddleOf(mushroom), pressSeconds);
        }

        Until(() => picked.Count == tapped.Count, 8);
        Wait(1);
        Assert.Equal(tapped, picked);
    }

    [Fact]
    public void MushroomGameForgetsTappedMushroomsWhenThePlayerIsLedElsewhere()
    {
        BeginToPickAlone();
        List<Mushroom> tapped = [.. Mushroom.Mushrooms.Where(static (_, index) => index % 3 == 0)];
        tapped.ForEach(Pick);
        PressAt(RightBed.Position, seconds: 1);
        Wait(6);
        Assert.False(tapped[0].CanCollect);
        Assert.True(tapped[^1].CanCollect);
    }

    /// <summary>Children who tap quickly also tap where a mushroom has just been taken. The sign of the bed may be behind that place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MushroomGameStillPicksTappedMushroomsAfterATapBesideThem(bool isAtSign)
    {
        BeginToPickAlone();
        List<Mushroom> tapped = [.. Mushroom.Mushrooms.Where(static (_, index) => index % 3 == 0)];
        tapped.ForEach(Pick);
        for (var taps = 0; taps < 3; taps++)
            PressAt(isAtSign ? RightBed.Signpost.TutorialSceneObject.Transform.Position : RightBed.Position, seconds: 0.05f);
        Until(() => tapped.TrueForAll(static mushroom => !mushroom.CanCollect), 8);
    }

    /// <summary>Children who tap wildly would otherwise be led back and forth over the grass.</summary>
    [Fact]
    public void MushroomGameLeadsThePlayerToATappedMushroomWhateverIsTappedOnTheWay()
    {
        AnswerAlone(right: false);
        Until(() => HasSprouted && !Child.Controller.DenialOfMoving, 20);
        var start = Child.Position;
        var mushroom = Mushroom.NearestTo(start)!;
        Pick(mushroom);
        for (var taps = 0; taps < 20 && mushroom.CanCollect; taps++)
        {
            Wait(0.2f);
            PressAt(start, seconds: 0.1f);
        }

        Assert.False(mushroom.CanCollect);
    }

    [Fact]
    public void MushroomGameLetsATapFreeAPlayerWhoIsBlockedOnHerWay()
    {
        AnswerAlone(right: false);
        Until(() => HasSprouted && !Child.Controller.DenialOfMoving, 20);
        var start = Child.Position;
        Pick(Mushroom.NearestTo(start)!);
        Until(() => Child.Position.Distance2D(start) > 1, 3);
        WaitChecking(seconds: 2.2f, static () => Child.Controller.Agent.IsStopped = true);
        PressAt(start, seconds: 0.1f);
        Until(() => Child.Position.Distance2D(start) < 0.3f, 3);
    }

    [Fact]
    public void TapOnAMushroomDoesNotMeanItsNeighbour()
    {
        BeginToPickAlone();
        Assert.All(Mushroom.Mushrooms, static mushroom =>
            Assert.Same(mushroom, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(MiddleOf(mushroom))).Physical));
    }

    [Fact]
    public void MushroomGameHoldsThePlayerAfterAWrongAnswerAndCanStillBeQuit()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        Answer(right: false);
        Until(static () => Sees("MushroomShockwave/Wave"), 1);
        Assert.False(Sees("MushroomShockwave/Stars"));
        ShotAfter("wrong-answer", seconds: 2);
        Assert.True(Child.Controller.DenialOfMoving);
        TapInPauseMenu("QuitActivityButton");
        AssertBackIn(AreaNames.World);
    }

    [Fact]
    public void MushroomTutorialIsRepeatedOnTheLawnBeforeTheChosenGame()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_Cave, Listening);
        Tap("TickButton");
        Until(() => TutorLines.Contains('1'));
        Shot("again");
        Assert.Equal(AreaNames.Mushroom_World, Here.AreaName);
        for (var round = 0; round < 2; round++)
        {
            FollowTutorialHand();
            Until(() => !Game.ActivitySequence.IsSuspended && HasSprouted);
            PickAll();
        }

        Until(() => Here.AreaName == AreaNames.Mushroom_Cave && Game.IsRunning);
        Answer(right: true);
        ShotAfter("chosen-game", seconds: 2);
        Assert.Equal(0, Game.RoundNumber);
        Assert.False(Sees("TickButton"));
        Assert.False(GardenBed.AbortSpecialMushroom);
        Game.ActivitySequence.Quit();
        AssertBackIn(AreaNames.World);
        Assert.Equal(AreaNames.Mushroom_Cave, FindLauncher(AreaNames.Mushroom_Cave).ActivityVariationExecutor!.AreaName);
    }

    [Fact]
    public void MushroomReadingGameGivesAHintAfterTwoWrongBeds()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_Greenhouse, Reading);
        Answer(right: false);
        PickAll();
        Assert.Equal("", TutorLines);
        Answer(right: false);
        Until(() => TutorLines != "", 20);
        Assert.Equal("12", TutorLines);
        ShotAfter("hint", seconds: 1);
        var tutorial = (UITutorialSpots)Game.ActivitySequence.Tutorial!;
        Assert.Equal(2, tutorial.GetTotalSpotCount());
    }

    [Fact]
    public void SpecialMushroomsOfThePlayerTakeEffectAndWearOff()
    {
        CompleteFirstRound();
        PickSpecial<BoostMushroom>();
        Assert.Equal(MushroomActivitySettings.BoostMushroomSpeedMultiplier, Child.Controller.SpeedMultiplier);
        PickAll();
        PickSpecial<BoostMushroom>();
        PickAll();

        PickSpecial<IceMushroom>();
        Assert.Equal([false, true, true], MushroomActivityGameState.Students().Select(static student => student.ActorController.IsStatic));
        PickAll();
        PickSpecial<BombMushroom>();
        Assert.Equal(MushroomActivitySettings.RunSpeed, Child.Controller.SpeedMultiplier);
        Assert.False(Game.Collectors.Collectors[0].ActorController.IsStatic);
        ShotAfter("special-blast", seconds: 1.2f);
        Assert.Equal([false, true, true], MushroomActivityGameState.Students().Select(static student => student.ActorController.DenialOfMoving));
        PickAll();

        PickSpecial<MagnetMushroom>();
        var left = Mushroom.Mushrooms.Count;
        Until(() => Mushroom.Mushrooms.Count <= left - 2, 3);
    }

    [Fact]
    public void BombMushroomOfAClassmateEndsThePlayersBoost()
    {
        CompleteFirstRound();
        PickSpecial<BoostMushroom>();
        Ability.Add(Game, Game.Collectors.Collectors[0], new TimeBomb(Game, Child.Position));
        Until(() => Child.Controller.DenialOfMoving, 3);
        Assert.Equal(MushroomActivitySettings.RunSpeed, Child.Controller.SpeedMultiplier);
        Until(() => !Child.Controller.DenialOfMoving, 4);
    }

    [Fact]
    public void IceMushroomOfAClassmateHoldsThePlayerForSevenToTenTaps()
    {
        CompleteFirstRound();
        Answer(right: true);
        var classmate = Game.Collectors.Collectors[0];
        Ability.Add(Game, classmate, new FrozenIce(Game));
        ShotAfter("special-frozen", seconds: 0.5f);
        var taps = 0;
        for (; Child.Controller.IsStatic && taps < 20; taps++)
            Tap(PlaceOf(Child.Position));
        Assert.InRange(taps, 7, 10);
        var walk = Child.Controller.WalkToWorldPoint(Child.Position + Vector3.UnitX)!;
        // The end of the ability must not end the new walk.
        Ability.Remove(classmate, typeof(FrozenIce));
        Assert.False(walk.IsDeleted);
    }

    [Fact]
    public void RestartedMushroomGameBeginsAnewWithoutTheOldAbilities()
    {
        CompleteFirstRound();
        PickSpecial<BoostMushroom>();
        Ability.Add(Game, Game.Collectors.Collectors[0], new FrozenIce(Game));
        var old = Game;
        TapInPauseMenu("RestartActivityButton");
        Until(() => Game != old && Game.IsRunning);
        Answer(right: true);
        Assert.Equal(0, Game.RoundNumber);
        Assert.Equal(3, GardenBed.All.Count);
        Assert.False(Sees("Badge"));
    }

    /// <summary>Starts a game in which the classmates pick nothing, and plays its first round.</summary>
    private void CompleteFirstRound()
    {
        AnswerAlone(right: true);
        PickAll();
    }

    private void PickSpecial<T>() where T : Mushroom
    {
        GardenBed.OverrideSpecialMushroom = typeof(T);
        Answer(right: true);
        Until(() => HasSprouted);
        ShotAfter("special-" + typeof(T).Name, seconds: 1.5f);
        var special = Assert.Single(Mushroom.Mushrooms.OfType<T>());
        for (var taps = 0; special.CanCollect && taps < 5; taps++)
        {
            Pick(special);
            Wait(0.7f);
        }

        Shot($"special-{typeof(T).Name}-picked");
        Assert.False(special.CanCollect);
    }

    private void FollowTutorialHand(bool tapWrist = false)
    {
        UntilState(ActivityState.AnswerChoicesAppeared);
        var hand = Find("TutorialHand/Tapping");
        ShotAfter("first-2-hand", seconds: 6);
        Assert.Equal(ActivityState.AnswerChoicesAppeared, Game.MushroomActivityState);
        if (tapWrist)
            TapWrist();
        else
            Tap(PlaceOf(RightBed.Position));
        UntilState(ActivityState.GardenBedsRevealed);
        Until(() => hand.ActiveInScene);
    }

    private void PickGoldenMushroomWhenTold()
    {
        Until(() => TutorLines.Contains('7') && !Game.ActivitySequence.IsSuspended);
        ShotAfter("first-4-golden", seconds: 0.5f);
        var golden = Mushroom.Mushrooms.OfType<BoostMushroom>().Single();
        TapPalm();
        Until(() => !golden.CanCollect, 5);
        Assert.False(Sees("TutorialHand/Tapping"));
        Until(() => golden.IsDeleted, 2);
    }

    private void PickShownMushroom()
    {
        Until(static () => Sees("TutorialHand/Tapping"), 2);
        var left = Mushroom.Mushrooms.Count;
        ShotAfter("first-4-shown", seconds: 0.5f);
        TapWrist();
        Until(() => Mushroom.Mushrooms.Count < left, 4);
    }

    private void TapWrist()
    {
        var hand = Find("TutorialHand/Tapping/Hand");
        Tap(PlaceOf(hand) - new Vector2(0, hand.Get<UiRect>()!.Rect.Size.Y / 2));
    }

    /// <summary>Taps the part of the tutorial hand that lies beside what it shows.</summary>
    private void TapPalm() => Tap(PlaceOf(Find("TutorialHand/Tapping/Hand")));
}
