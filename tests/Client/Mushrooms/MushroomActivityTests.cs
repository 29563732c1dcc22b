/*
 * Plays the mushroom game end to end by taps and timed waits, and checks its rules, tutorials,
 * special mushrooms and ways out. A test enters the hub, launches a place with a learning category
 * and then plays rounds: Answer chooses a bed once the choices have appeared, and PickAll taps
 * mushrooms until the beds are no longer open, which lets the next question come. Game, RightBed
 * and HasSprouted read the running activity, so they are of use only after a launch. Beds,
 * mushrooms and the answer are reached through static members such as GardenBed.All, which change
 * from round to round.
 */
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
using GameWorld.Learning.Core;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Tests.Mushrooms;

public sealed partial class MushroomActivityTests : EndToEndTestBase
{
    /// <summary>
    /// Listening launches bring up the tutor's introduction, or an offer to repeat it once it is
    /// completed. Tests that want to play undisturbed launch with Reading.
    /// </summary>
    private const TrackedLearningCategory Listening = TrackedLearningCategory.ListenUnderstandWord;
    private const TrackedLearningCategory Reading = TrackedLearningCategory.ReadUnderstandWord;

    /// <summary>
    /// Plays a complete first game of six rounds. The tutor's hand leads the first two, the shown
    /// mushroom is picked in the first and the golden one in the third.
    /// </summary>
    [Fact]
    public void FirstMushroomGameIsExplainedAndAllItsAnswersAreRecorded()
    {
        Tutor.EnterHub();
        // The classmate has to be in the list before the launch, so that the game can take her in
        // as a collector. Her hat gives the check of the first collector something to find.
        var classmate = new ClassMatesData.ClassMateData(new Avatar { Name = "Mia", Fullname = "Mia" });
        classmate.StudentData.Hat = Hats.HatPirate;
        Pellora.WorldService!.ClassMates.ClassmatesData.Add(classmate);
        List<string> registered = [];
        List<string> expected = [];
        // Each result becomes one string in the same form as the expected ones, so the comparison
        // at the end also covers their order and number.
        AdaptiveLearning.GetInstance().ResultRegistered += (word, category, success) => registered.Add($"{word} {category} {success}");
        Launch(AreaNames.Mushroom_World, Listening);
        Until(() => TutorLines.Contains('2'));
        Shot("first-1-tutor");
        // Four of the six are right, hence the result of 4 out of 6 below. The first two have to
        // be true, because FollowTutorialHand taps the right bed whatever this array says.
        bool[] answers = [true, true, true, false, false, true];
        for (var round = 0; round < answers.Length; round++)
        {
            if (round < 2)
                FollowTutorialHand();
            else
                Answer(answers[round]);
            // Noted before PickAll ends the round, because Game.Target is then replaced by the
            // word of the next question.
            expected.Add($"{Game.Target!.ID} {Listening} {answers[round]}");
            // HasSprouted compares two counts, which are also equal while both are zero, so at
            // least one mushroom is demanded as well. The tutor must have let the game go on too,
            // or the taps would come during an explanation.
            Until(() => !Game.ActivitySequence.IsSuspended && HasSprouted && Mushroom.Mushrooms.Count > 0);
            ShotAfter($"first-3-round{round}", seconds: 0.7f);
            if (round == 0)
                PickShownMushroom();
            if (round == 2)
                PickGoldenMushroomWhenTold();
            PickAll();
        }

        ShotAfter("first-5-whirl", seconds: 1.2f);
        // Kept in a local, because the result and the scores are still read when the activity is
        // over.
        var game = Game;
        Until(() => game.Completed);
        Assert.All(game.Hud.Scores, static score => Assert.True(score.MushroomCount > 0));
        // A collected mushroom makes one sound whose name starts with CollectMushroom, whoever
        // picks it, so the sounds must add up to the scores of all players.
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
        // Only a finished game counts as played; after quitting, the same flag is expected to be
        // 0.
        Assert.Equal(1, Flags.GetValue(InGameFlags.MushroomActivity_PlayCont, 0));
        Assert.Equal(1, Flags.GetValue(MonkeyOffersMushroomTutorial.Struggling, 0));
    }

    /// <summary>
    /// The run speed shows that the game has taken over the player, although no question is
    /// displayed yet. BeginToLaunch is needed to catch this moment, and the tap then must not leave
    /// the player in a bed when the question comes.
    /// </summary>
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

    /// <summary>
    /// Seven words fill two rounds of three beds, with one left over. "girl" and "hair" must not
    /// meet in one round, and "hat" must stay out of the first, where "cat" is offered.
    /// </summary>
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

        // Compares the pictures bed by bed, so a right set of words in another order fails too.
        void AssertOffered(params string[] words) =>
            Assert.Equal(words.Select(word => PictureOf(ActivityQuickStart.GetWord(word)!)), GardenBed.All.Select(SignOf));
    }

    /// <summary>
    /// Three beds share two words, so the third sign has to stay hidden instead of repeating a
    /// word. The second round is checked as well, since the signs are set anew for it.
    /// </summary>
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

    /// <summary>A player who already stands in a wrong bed has not chosen it, and sets out for the right one too late.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MushroomGameWaitsFourSecondsForThePlayerToEnterABed(bool startsInWrongBed)
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.QuestionDisplayed);
        // The player is moved between the question and the choices, so as to be in the bed before
        // a choice can count. If the right bed is number 2, (2 + 1) % 3 gives bed 0.
        if (startsInWrongBed)
            Child.Controller.Warp(GardenBed.All[(RightBed.Index + 1) % 3].Position, Child.Rotation);
        UntilState(ActivityState.AnswerChoicesAppeared);
        // The state must hold for 3.8 seconds and change within the next 0.5, which puts the end
        // of the waiting time between 3.8 and 4.3 seconds.
        WaitChecking(seconds: 3.8f, () => Assert.Equal(ActivityState.AnswerChoicesAppeared, Game.MushroomActivityState));
        // Only about 0.2 seconds remain for the way to the right bed, so the answer still has to
        // count as wrong.
        if (startsInWrongBed)
            Tap(PlaceOf(RightBed.Position));
        Until(() => Game.MushroomActivityState == ActivityState.GardenBedsRevealed, 0.5f);
        Assert.False(PresentOptions.Correct);
    }

    /// <summary>
    /// The player chooses nothing here, and the beds open when the time is up. The equality works
    /// both ways: a classmate in a wrong bed must be stunned, and one in the right bed must not.
    /// </summary>
    [Fact]
    public void MushroomGameKnocksDownOnlyTheClassmatesInWrongBeds()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        UntilState(ActivityState.GardenBedsRevealed);
        // Gives the fall time to begin, as it follows the opening of the beds.
        Wait(0.5f);
        Assert.All(Game.Collectors.Collectors, bot => Assert.Equal(bot.UserState.SelectedIndex != RightBed.Index, bot.IsStillStunning()));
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
        // In a reading game, the question is the written word itself.
        Assert.True(Shows(Game.Target!.Text!));
        AssertPlayerCannotLeaveTheView();
        Answer(right: true);
        ShotAfter(place + "-harvest", seconds: 2);
        Assert.False(Child.Controller.DenialOfMoving);

        // A new mushroom is too small to hit at first, and a classmate could pick it before the player does.
        Game.Collectors.IgnoreMushrooms(true);
        // HasSprouted only says that all mushrooms are there. The longest growing time is waited
        // for on top, so that even the last one is big enough to be tapped.
        Until(() => HasSprouted);
        Wait(MushroomActivitySettings.MushroomGrowTimeMax);
        Pick(Mushroom.NearestTo(Child.Position)!);
        Until(() => Game.Hud.Scores[0].MushroomCount == 1, 3);

        TapInPauseMenu("QuitActivityButton");
        // The player returns to the area of the launcher, and the one for the beach stands in the
        // observatory.
        AssertBackIn(place == AreaNames.Mushroom_Beach ? AreaNames.Observatory : AreaNames.World);
        Assert.Equal(0, Flags.GetValue(InGameFlags.MushroomActivity_PlayCont, 0));
    }

    /// <summary>
    /// Sends the ray of a tap through the middle of each mushroom. The first thing that it hits
    /// must be that mushroom, and not one standing in front of it.
    /// </summary>
    [Fact]
    public void TapOnAMushroomDoesNotMeanItsNeighbour()
    {
        BeginToPickAlone();
        Assert.All(Mushroom.Mushrooms, static mushroom =>
            Assert.Same(mushroom, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(MiddleOf(mushroom))).Physical));
    }

    /// <summary>
    /// The hold must block walking but not the pause menu. AssertBackIn then checks that it has
    /// been lifted in the world.
    /// </summary>
    [Fact]
    public void MushroomGameHoldsThePlayerAfterAWrongAnswerAndCanStillBeQuit()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        Answer(right: false);
        ShotAfter("wrong-answer", seconds: 2);
        Assert.True(Child.Controller.DenialOfMoving);
        TapInPauseMenu("QuitActivityButton");
        AssertBackIn(AreaNames.World);
    }

    /// <summary>
    /// The game is launched in the cave, but accepting the offered repetition moves it to the lawn,
    /// and it stays there for the rounds that follow.
    /// </summary>
    [Fact]
    public void MushroomTutorialIsRepeatedOnTheLawnWhereTheGameThenGoesOn()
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

        Answer(right: true);
        // Rounds are numbered from 0, so the first round after the two of the tutorial has number
        // 2.
        Assert.Equal(2, Game.RoundNumber);
        Assert.False(GardenBed.AbortSpecialMushroom);
        Game.ActivitySequence.Quit();
        AssertBackIn(AreaNames.World);
    }

    /// <summary>Once the beds have opened, the player lies on the ground, and can't walk to the bed that the hand shows.</summary>
    [Fact]
    public void MushroomTutorialShowsTheRightBedBeforeTheBedsOpen()
    {
        Tutor.EnterHub();
        Launch(AreaNames.Mushroom_World, Listening, "apple", "rainy", "sixteen");
        Until(static () => Sees("TutorialHand/Tapping"));
        Assert.Equal(ActivityState.AnswerChoicesAppeared, Game.MushroomActivityState);
    }

    /// <summary>Running on through the right bed would open it early, and knock the player down beside it while the tutor holds up the game.</summary>
    [Fact]
    public void MushroomTutorialStopsAPlayerWhoIsRunning()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Listening);
        Until(static () => Sees("TickButton"));
        // The player starts 1.5 in front of the bed and is sent to a point 1.6 behind it, so the
        // straight way leads through the bed.
        World.StandAt(RightBed.Position + new Vector3(0, 0, 1.5f));
        Tap("TickButton");
        // The walk may begin only when the introduction is running, or the test would not show
        // that the tutor stops it.
        Until(() => Game.ActivitySequence.Tutorial!.RunningSequence(typeof(MonkeyIntroducesMushroomListenUnderstandWord)));
        Child.Controller.WalkToWorldPoint(RightBed.Position - new Vector3(0, 0, 1.6f));
        Until(static () => Sees("TutorialHand/Tapping"));
        Tap(PlaceOf(RightBed.Position));
        Until(() => !Game.ActivitySequence.IsSuspended, 10, "the player to reach the bed");
    }

    /// <summary>A player who stands in the right bed when the question is asked can make the beds open before the tutor has finished.</summary>
    [Fact]
    public void MushroomTutorialGoesOnIfAllMushroomsHaveComeUp()
    {
        BeginToPickAlone();
        // Starts this one step of the tutorial by itself, after the mushrooms have come up. It
        // must not hold the player while it waits for an appearance that is already over.
        Game.NewCoroutine(new CollectingMushrooms((UITutorialSpots)Game.ActivitySequence.Tutorial!, Game, collectNum: 1).MainSequenceFunc);
        Wait(1);
        Assert.False(Child.Controller.DenialOfMoving);
    }

    [Fact]
    public void MushroomReadingGameGivesAHintAfterTwoWrongBeds()
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_Greenhouse, Reading);
        Answer(right: false);
        // After a wrong answer too, PickAll just goes on until the state changes, so it serves to
        // wait for the end of the round.
        PickAll();
        Assert.Equal("", TutorLines);
        Answer(right: false);
        Until(() => TutorLines != "", 20);
        Assert.Equal("12", TutorLines);
        ShotAfter("hint", seconds: 1);
    }

    /// <summary>
    /// Takes the special mushrooms in a fixed order, so that each step can also check that an
    /// earlier effect has ended.
    /// </summary>
    [Fact]
    public void SpecialMushroomsOfThePlayerTakeEffectAndWearOff()
    {
        CompleteFirstRound();
        PickSpecial<BoostMushroom>();
        Assert.Equal(MushroomActivitySettings.BoostMushroomSpeedMultiplier, Child.Controller.SpeedMultiplier);
        PickAll();
        // A second boost follows the first, so the check for the plain run speed further down also
        // shows that boosts leave nothing behind.
        PickSpecial<BoostMushroom>();
        PickAll();

        PickSpecial<IceMushroom>();
        // The player comes first in this list. An ice mushroom freezes the two classmates and
        // spares the one who picked it.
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
        // Nothing is tapped and the classmates pick nothing in this game, so only the magnet can
        // make two mushrooms disappear.
        Until(() => Mushroom.Mushrooms.Count <= left - 2, 3);
    }

    [Fact]
    public void BombMushroomOfAClassmateEndsThePlayersBoost()
    {
        CompleteFirstRound();
        PickSpecial<BoostMushroom>();
        // The ability belongs to the classmate, and the bomb lies where the player stands, so the
        // player is the one it hits.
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
        // The limit of 20 ends the loop if the ice never breaks, and the range check then fails.
        // It also fails with 0 taps if the player was never frozen.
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
        // Game is read anew at each poll, so comparing it with the old one tells when the
        // restarted activity has taken its place.
        Until(() => Game != old && Game.IsRunning);
        Answer(right: true);
        Assert.Equal(0, Game.RoundNumber);
        // The list of beds is static, so beds left over from the old game would show up here as
        // more than three.
        Assert.Equal(3, GardenBed.All.Count);
        Assert.False(Sees("Badge"));
    }

    /// <summary>Starts a game in which the classmates pick nothing, and plays its first round.</summary>
    private void CompleteFirstRound()
    {
        AnswerAlone(right: true);
        PickAll();
    }

    /// <summary>
    /// Plays the next round with a special mushroom of the given kind, and picks it. The game must
    /// be waiting for an answer or about to, and the other mushrooms are left for PickAll.
    /// </summary>
    private void PickSpecial<T>() where T : Mushroom
    {
        // Has to be set before the answer, because the mushrooms come up once the beds open.
        GardenBed.OverrideSpecialMushroom = typeof(T);
        Answer(right: true);
        Until(() => HasSprouted);
        ShotAfter("special-" + typeof(T).Name, seconds: 1.5f);
        var special = Assert.Single(Mushroom.Mushrooms.OfType<T>());
        // A tap can miss or need time to take effect, so up to five are made, 0.7 seconds apart,
        // until the mushroom can no longer be collected.
        for (var taps = 0; special.CanCollect && taps < 5; taps++)
        {
            Pick(special);
            Wait(0.7f);
        }

        Shot($"special-{typeof(T).Name}-picked");
        Assert.False(special.CanCollect);
    }

    private void FollowTutorialHand()
    {
        UntilState(ActivityState.AnswerChoicesAppeared);
        var hand = Find("TutorialHand/Tapping");
        // Six seconds are longer than the four that a player normally has, so the unchanged state
        // below shows that the tutorial stops the countdown.
        ShotAfter("first-2-hand", seconds: 6);
        Assert.Equal(ActivityState.AnswerChoicesAppeared, Game.MushroomActivityState);
        Tap(PlaceOf(RightBed.Position));
        UntilState(ActivityState.GardenBedsRevealed);
        Until(() => hand.ActiveInScene);
    }

    private void PickGoldenMushroomWhenTold()
    {
        Until(() => TutorLines.Contains('7') && !Game.ActivitySequence.IsSuspended);
        ShotAfter("first-4-golden", seconds: 0.5f);
        var golden = Mushroom.Mushrooms.OfType<BoostMushroom>().Single();
        Pick(golden);
        // A picked mushroom stops being collectable first and is deleted a little later, so the
        // two are awaited one after the other.
        Until(() => !golden.CanCollect, 5);
        Until(() => golden.IsDeleted, 2);
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    private void PickShownMushroom()
    {
        Until(static () => Sees("TutorialHand/Tapping"), 2);
        var left = Mushroom.Mushrooms.Count;
        ShotAfter("first-4-shown", seconds: 0.5f);
        Pick(Mushroom.NearestTo(Child.Position)!);
        // Any smaller count will do, since classmates may pick mushrooms in the same moment.
        Until(() => Mushroom.Mushrooms.Count < left, 4);
    }
}
