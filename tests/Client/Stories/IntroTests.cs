/*
 * Plays the running client by taps and timed waits, from the character screen and the intro to the
 * tutorials of the bedroom and the world. Tests of the intro go through ChooseCharacter and then
 * either skip or watch it; tests of a single tutorial put the child straight into the world and
 * set that tutorial up. Progress is read from in-game flags, the current area and the current
 * screen, and a step waits for the state that the next tap depends on. FollowTutorialHand taps
 * where the tutorial hand points, so a hand in the wrong place makes the test fail.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using Client.Account;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Guidance;
using Client.Areas.Tutorials;
using Client.EntrySequence;
using Client.Layouts.Areas.Bedroom;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Client.Screens.GenderSelect;
using Client.Screens.WorldMap;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;
using Greetings = Client.FMOD.Banks.World.vo.World;

namespace Tests.Stories;

/// <summary>Tests of the intro and of the first tutorials in the world.</summary>
public sealed class IntroTests : EndToEndTestBase
{
    private readonly DialogueDriver _npcs;

    public IntroTests()
    {
        _npcs = new DialogueDriver(this);
        // xUnit builds a new instance for each test, so they all begin with this value. A test
        // that needs a returning child has to change it before the first Visit.
        IsNewChild = true;
    }

    [Fact]
    public void NewPlayerIsGuidedFromTheIntroToTheFirstDialogue()
    {
        Start(Product.WrenfoldWorld);
        ChooseCharacter("Mia");
        // The same tap that skips the intro for a returning player must do nothing here: the four
        // greetings still have to follow, in this order.
        Tap(PlaceOf(Child.Position));
        Assert.Equal(
            [Greetings.vo_SquirrelHelloIntro, Greetings.vo_OtterHelloIntro, Greetings.vo_MoleHelloIntro, Greetings.vo_BulldogHelloIntro], WatchIntro());

        Find("npc_Monkey");
        ShotAfter("welcome", seconds: 5);
        Assert.False(new BedroomLayout(Here.Scene!).WardrobeAnimator.Enabled);
        FollowTutorialHand("wardrobe");
        Assert.True(Has(InGameFlags.MonkeyInstructions_MonkeyDidWelcome));
        Find("ButtonExit");
        Wait(2);
        Tap("ButtonExit");
        Until(static () => Has(InGameFlags.BedroomTutorial_DidOpenWardrobe), 10);
        Wait(1);
        // The flag alone does not end this step. The child must also be back in its default
        // animation before the door hand is followed.
        Until(static () => Child.Controller.IsPlayingDefaultAnimation(), 10);
        FollowTutorialHand("door");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.World) && !AreaManager.InTransition, 15);
        Assert.True(Has(InGameFlags.BedroomTutorial_DidExitBedroom));

        // One walk need not set the flag, so up to 12 hands are followed, each after the child has
        // stopped. The assertion after the loop separates success from running out of tries.
        for (var walks = 0; walks < 12 && !Has(InGameFlags.WorldTutorial_DidTapToWalk); walks++)
        {
            FollowTutorialHand("walk");
            Until(static () => !Child.IsMoving, 10);
            Wait(0.3f);
        }

        Assert.True(Has(InGameFlags.WorldTutorial_DidTapToWalk));
        Tap(_npcs.Visit(ActorNames.Squirrel).Actor.SceneObject);
        AssertHandDoesNotCoverSecondAnswer();
        FollowTutorialHand("answer");
        Until(static () => Has(InGameFlags.WorldTutorial_DidStartStorybookWithSquirrel), 3);
    }

    [Fact]
    public void AnswerTutorialStartsAgainAfterAnotherAnswerThanTheOneItShows()
    {
        IsNewChild = false;
        var squirrel = _npcs.Visit(ActorNames.Squirrel);
        // With the flag cleared, the final assertion can show that the wrong answer did not
        // complete the tutorial.
        Flags.Set(InGameFlags.WorldTutorial_DidStartStorybookWithSquirrel, false);
        var tutorial = (WorldTutorial)Here.Tutorial!;
        StartingStorybookWithSquirrel.Add(tutorial);
        tutorial.NextSequence();
        var first = tutorial.SequenceCurrent;
        Tap(squirrel.Actor.SceneObject);
        Find("TutorialHand/Tapping");
        Tap("Response2");
        // Null would also end this wait, so the type is checked one frame later. It must be a new
        // sequence of the same kind, not the first one.
        Until(() => tutorial.SequenceCurrent != first, 3);
        Frames(1);
        Assert.IsType<StartingStorybookWithSquirrel>(tutorial.SequenceCurrent);
        Assert.False(Has(InGameFlags.WorldTutorial_DidStartStorybookWithSquirrel));
    }

    /// <summary>When the tutor leaves, the controls of the world return. They would cover an open book.</summary>
    [Fact]
    public void TutorDoesNotVisitAChildWhoHasJustChosenABook()
    {
        Start(Product.WrenfoldWorld);
        ChooseCharacter("Mia");
        WatchIntro();
        Until(static () => Here.ActivityLauncherManager.Launchers.Exists(static launcher => launcher.IsInstatiated), 5);
        var book = Here.ActivityLauncherManager.Launchers.Find(static launcher => launcher.IsInstatiated)!;
        // The tap may lead to the prompt of the book or lose to the tutor's visit, so either one
        // ends the loop.
        for (var taps = 0; taps < 80 && YesNoPrompt.Current == null && !Sees("npc_Monkey"); taps++)
            Tap(PlaceOf(book.Position));
        Wait(3);
        // Two booleans that differ mean that exactly one is true. The test fails when prompt and
        // tutor are both there, and also when neither is.
        Assert.NotEqual(YesNoPrompt.Current != null, Sees("npc_Monkey"));
    }

    [Fact]
    public void TutorVisitsAChildWhoHasGoneBackToBed()
    {
        Start(Product.WrenfoldWorld);
        ChooseCharacter("Mia");
        WatchIntro();
        Until(static () => ScreenManager.Current is GameWorldRuntime, 10);
        Child.Controller.StartInteraction(InteractiveProps.Find(static prop => prop.UsesLoopingAnimation)!);
        Until(static () => Sees("npc_Monkey"), 10);
        Until(static () => Has(InGameFlags.MonkeyInstructions_MonkeyDidWelcome), 30);
        Assert.True(Child.Controller.IsPlayingDefaultAnimation());
    }

    [Fact]
    public void ReturningPlayerCanSkipTheIntro()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(static () => Pellora.WorldService?.Avatar != null);
        // This has to be set after the avatar exists and before ChooseCharacter confirms the
        // screen, since it is what makes the player a returning one.
        Pellora.WorldService!.Avatar.StudentData.GenderDidSelect = true;
        ChooseCharacter(name: null);
        Tap(PlaceOf(Child.Position));
        // The short limit is the proof of the skip: WatchIntro allows 25 seconds for the same
        // change of area.
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Bedroom), 2);
    }

    [Fact]
    public void WardrobeShowsABadgeWhenThePlayerCanBuyAnOutfit()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, ReturningChild.SkipIntroAndTutorials);
        Wait(3);
        // Hand and badge must both be missing before the coins are given, or finding them later
        // would prove nothing.
        Assert.Empty(All("TutorialHand/Tapping"));
        Assert.Empty(All("Sales"));
        Flags.Set(InGameFlags.Coins, 500);
        Find("Sales");
        FollowTutorialHand("sales");
        Assert.True(Child.IsMoving);
        Assert.Single(All("Sales"));
        Until(ScreenManager.Owns<FittingScreen>, 10);
        Assert.Empty(All("Sales"));
    }

    [Fact]
    public void WalkingTutorialHidesItsHandWhileAnotherScreenIsOpen()
    {
        StartWalkingTutorialAtTheFountain();
        var map = ScreenManager.Overlay(new WorldMapScreen());
        Assert.False(Sees("TutorialHand/Tapping"));
        // The wait gives the hand time to come back too early, while the map is still open; only
        // after Back may it be seen again.
        Wait(1);
        ScreenManager.Back(map);
        Until(static () => Sees("TutorialHand/Tapping"), 2);

        YesNoPrompt.Create();
        Frames(2);
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    [Fact]
    public void WalkingTutorialIsDoneOnlyWhenAWalkHasEnded()
    {
        StartWalkingTutorialAtTheFountain();
        var fountain = WorldAreaData.OnBoarding.FountainAreaCentre.Position;
        var farFromTheFountain = fountain with { X = fountain.X + 16, Z = 17 };
        var walk = Child.Controller.WalkToWorldPoint(farFromTheFountain, allowPartialPath: true)!;
        // Either event ends the wait. If the flag came first, the walk is not yet deleted and the
        // next assertion fails; after the walk's end the flag has one second to follow.
        Until(() => walk.IsDeleted || Has(InGameFlags.WorldTutorial_DidTapToWalk));
        Assert.True(walk.IsDeleted);
        Until(static () => Has(InGameFlags.WorldTutorial_DidTapToWalk), 1);
    }

    private static bool Has(InGameFlags flag) => Flags.GetFlag(flag, false);

    /// <summary>
    /// Ends while the intro is the current screen and can be skipped, which is the state that
    /// WatchIntro and the skipping tap need. A null name leaves the name field as it is.
    /// </summary>
    private void ChooseCharacter(string? name)
    {
        GoOnUntil(ScreenManager.CurrentIs<GenderSelectScreen>);
        if (name != null)
            Type("NameInputField", name);
        ShotAfter("figure", seconds: 1);
        Tap("ButtonOkay");
        Until(static () => ScreenManager.Current is IntroSequence { SafeToSkip: true }, 5);
    }

    private void StartWalkingTutorialAtTheFountain()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running, ReturningChild.SkipIntroAndTutorials);
        World.GoTo(AreaNames.World);
        World.StandAt(WorldAreaData.Interactives.FountainInteractive.Position);
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs is { Count: > 2 } crumbs && crumbs.All(static crumb => crumb.IsVisible));
        // The flag is cleared first, so that the tutorial is not already done. The existing
        // sequences are then removed before TappingToWalk is added, which leaves it as the one
        // that NextSequence starts.
        Flags.Set(InGameFlags.WorldTutorial_DidTapToWalk, false);
        var tutorial = (WorldTutorial)Here.Tutorial!;
        tutorial.RemoveAllSequences();
        tutorial.KillSequence();
        TappingToWalk.Add(tutorial);
        tutorial.NextSequence();
        Frames(4);
        Assert.True(Sees("TutorialHand/Tapping"));
    }

    /// <returns>The greetings that were heard.</returns>
    private List<Greetings> WatchIntro()
    {
        // The voices are collected once, from the screen that is current now, because that screen
        // is gone when the bedroom is reached. Calling this before or after the intro would find
        // no greetings.
        var voices = ScreenManager.Current!.GetDependants().OfType<FMODEvent>().Where(static sound => sound.EventKey is Greetings).ToList();
        var heard = new List<Greetings>();
        Until(() =>
        {
            // Except drops greetings already in the list, so a voice that plays through many polls
            // is added once, and the list keeps the order in which they were first heard.
            heard.AddRange(voices.Where(static voice => voice.IsPlaying).Select(static voice => (Greetings)voice.EventKey).Except(heard).ToList());
            return AreaManager.CurrentAreaIs(AreaNames.Bedroom);
        }, 25);
        return heard;
    }

    private void AssertHandDoesNotCoverSecondAnswer()
    {
        // Twenty checks of 0.08 seconds follow the hand for 1.6 seconds. A longer movement needs
        // more checks.
        const int Checks = 20;
        var hand = Find("TutorialHand/Tapping/Hand").Get<UiRect>()!;
        var secondPicture = Find("Response2/Icon").Get<UiRect>()!;
        Wait(0.5f);

        // The checks cover one whole movement of the hand.
        for (var check = 0; check < Checks; check++)
        {
            Wait(0.08f);
            // The rectangle of the hand is in its own local space, so each corner of the picture
            // is converted to that space before the test.
            Assert.DoesNotContain(secondPicture.WorldCorners, corner => hand.Rect.Contains(hand.Transform.PointToLocal(corner).AsVector2()));
        }
    }

    private void FollowTutorialHand(string shot)
    {
        // The object is looked up before the shot but its position is read after it, so the tap
        // goes to where the hand is by then. The hand lies on the canvas, hence the canvas camera.
        var hand = Find("TutorialHand/Tapping").Transform.Parent!;
        ShotAfter(shot, seconds: 0.6f);
        Tap(PlaceOf(hand.Position, GameCanvas.CanvasCamera));
    }
}
