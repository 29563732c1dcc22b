/*
 * Plays BalloonPop, SameAndDifferent and MiniMemory by tapping, and checks which taps count.
 * Score, Asked and Completed are read from the running game, while lives, rounds and buttons are
 * read from the scene by name. The name Checked has two meanings here: in BalloonPop it counts the
 * lives that are left, in the other two games the rounds that are done. Taps depend on timing, so
 * keep the waits that bring a target into place or show that the game listens again.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.DigitalActivities.BalloonPop;
using Client.Activities.DigitalActivities.MiniMemory;
using Client.Activities.DigitalActivities.SameOrDifferent;
using Client.Learning;
using GameEngine;
using Tech.FMOD;
using Xunit;
using Memory = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;

namespace Tests.Games;

public sealed class TappingGamesTests : PlayedGame
{
    [Fact]
    public void BalloonPopCountsEachBalloonOnceAndEndsAfterThreeMisses()
    {
        var game = Begin<BalloonPopActivity>(EngineActivityType.BalloonPop, Farm);
        Wait(6);
        // The screen point is stored once, so the second tap hits the same spot after the pop. It
        // must neither score again nor cost a life.
        var balloon = PlaceOf(All("BalloonBody")[2]);
        Tap(balloon);
        Wait(0.2f);
        Tap(balloon);
        GameShot("2-popped");
        Assert.Equal(1, game.Score);
        Assert.Equal(3, All("Checked").Count);

        var besideTheBalloons = new Vector2(20, 400);
        // Each tap on the empty background takes one of three lives: 2, 1, then 0 remain, and the
        // game ends.
        for (var lives = 2; lives >= 0; lives--)
        {
            Tap(besideTheBalloons);
            Wait(0.3f);
            Assert.Equal(lives, All("Checked").Count);
        }

        Until(static () => Shows("Score:1"), seconds: 4);
        Assert.True(Sees("DebriefPopup/Modal/Encouragement"));
        PractiseAgainAndQuit();
    }

    [Fact]
    public void BalloonPopDoesNotCelebrateWithoutAPoppedBalloon()
    {
        Begin<BalloonPopActivity>(EngineActivityType.BalloonPop, Farm);
        Until(static () => Shows("Score:0"), seconds: 70);
        Assert.False(Find("Confetti").Get<ParticleSystem>()!.IsPlaying);
        Assert.True(Sees("DebriefPopup/Modal/Encouragement"));
        PractiseAgainAndQuit();
    }

    [Fact]
    public void PoppedBalloonLeavesTapsToTheBalloonBehindIt()
    {
        var game = Begin<BalloonPopActivity>(EngineActivityType.BalloonPop, Farm);
        Wait(4);
        var balloons = PartsOf<BalloonPhysical>(game);
        var back = balloons[0];
        var front = balloons[1];
        // With both balloons in one spot, the score reaches 2 only if the popped one in front lets
        // the second tap through.
        front.Position = back.Position;
        Tap(front);
        Tap(back);
        Assert.Equal(2, game.Score);
    }

    [Theory]
    [InlineData(5, "cat", "dog", "duck", "pig", "cow", "horse")]
    [InlineData(3, "cat", "dog")]
    public void SameAndDifferentHidesTheWrongButtonForTheRound(int rounds, params string[] words)
    {
        var game = Begin<SameOrDifferentActivity>(EngineActivityType.SameAndDifferent, Words(words));
        for (var round = 0; round < rounds; round++)
        {
            Until(() => game.Asked != null);
            // The bar has five circles even if the game has fewer rounds.
            Assert.Equal(5, All("RoundCount")[0].Transform.ChildCount);
            var (right, wrong) = game.Asked!.Same ? ("SameButton", "DifferentButton") : ("DifferentButton", "SameButton");
            Assert.Equal(1, Find(wrong).Transform.LocalScale.X, 0.1f);
            // Only the second round includes a wrong tap: the button shrinks to nothing within a
            // second, and the round stays open for the right one.
            if (round == 1)
            {
                GameShot("2-asked");
                Tap(wrong);
                Wait(1);
                Assert.Equal(0, Find(wrong).Transform.LocalScale.X, 0.01f);
            }

            Tap(right);
            Assert.Equal(round + 1, All("Checked").Count);
        }

        PractiseAgainAndQuit();
    }

    [Fact]
    public void MiniMemoryRoundEndsOnlyWithTheCardOfTheWord()
    {
        var game = Begin<MiniMemoryMainLoop>(EngineActivityType.MiniMemory, Farm);
        for (var round = 0; round < 3; round++)
        {
            Find("ReadyButton");
            Wait(0.6f);
            GameShot("2-shown");
            Tap("ReadyButton");
            var word = Find("WordBar/Text").Get<UiText>()!.Text;
            Wait(2.5f);
            var cards = PartsOf<MiniMemoryCard>(game);
            var wrong = cards.Find(card => card.AssociatedLearningData.Text != word)!;
            // The first tap on the wrong card makes one flip sound, the second none, and neither
            // ends the round.
            Assert.Equal(1, TurnsHeardAfterATap());
            Assert.Equal(0, TurnsHeardAfterATap());
            GameShot("3-asked");
            Assert.Equal(round, All("Checked").Count);
            Tap(cards.Single(card => card.AssociatedLearningData.Text == word));
            Find("TickStarburst/Tick");
            Wait(0.25f);
            GameShot("4-found");

            int TurnsHeardAfterATap()
            {
                var heard = new List<object>();
                // The handler is added before the tap to catch sounds that start at once, and
                // removed again because the event is static and would keep it beyond this call.
                FMODEvent.EventAdded += Hear;
                Tap(wrong);
                // A tap blocks all cards at once. Waiting until all of them listen again keeps the
                // next tap from being lost.
                Assert.DoesNotContain(cards, static card => card.ListenForCollisions);
                Until(() => cards.TrueForAll(static card => card.ListenForCollisions), seconds: 4);
                FMODEvent.EventAdded -= Hear;
                return heard.Count(static key => key is Memory.sfx_CardFlip);

                void Hear(FMODEvent sound) => heard.Add(sound.EventKey);
            }
        }

        Until(() => game.Completed);
        Until(() => All("TickStarburst").Count == 0, seconds: 5);
        PractiseAgainAndQuit();
    }
}
