/*
 * Plays memory match and the counting game inside the world and checks what differs there: the
 * growing number of cards, the coins, the automatic play and the camera. Each test enters the
 * world first and then starts a game through Play, which waits for the main loop and stores the
 * sequence in _sequence. Tests that quit a game or wait for its end use that field, so it is valid
 * only after Play.
 */
using System.Linq;
using Client.Activities;
using Client.Activities.Activities2D.CountingSheep;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.UIs;
using EngineClient;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Games;

/// <summary>Tests of games whose rules in the world differ from those in the classroom.</summary>
public sealed class GamesInTheWorldTests : EndToEndTestBase
{
    /// <summary>
    /// Replaced by each call of Play, so it refers to the game started last.
    /// </summary>
    private ActivitySequence _sequence = null!;

    [Fact]
    public void MemoryMatchWithoutMistakesMakesTheNextGameLarger()
    {
        EnterWorld();
        var game = StartMemoryMatch();
        Assert.Equal(4, game.Grid!.RemainingCards);
        new MemoryMatchDriver(this, game).FindAllPairs();
        Shot("World-memory");
        Until(() => _sequence.IsDeleted);
        Assert.Equal(new ActivityMainLoop.ActivityResult(1, 2), game.Result);
        // The deleted sequence alone is not enough: the manager must have let go of the game
        // before another one is started.
        Until(static () => ActivityManager.Instance!.Current == null);
        // The same four words are used again, enough for eight cards, so the step from four cards
        // to six comes from the faultless first game.
        Assert.Equal(6, StartMemoryMatch().Grid!.RemainingCards);
    }

    [Fact]
    public void WorldIsSeenInPerspectiveAgainAfterA2DGame()
    {
        EnterWorld();
        StartMemoryMatch();
        Assert.True(Camera.Main!.Orthographic);
        _sequence.Quit();
        Until(static () => ActivityManager.Instance!.Current == null);
        ShotAfter("World-back", seconds: 3);
        Assert.False(Camera.Main!.Orthographic);
    }

    [Fact]
    public void AutomaticPlayFinishesMemoryMatchInTheWorld()
    {
        EnterWorld();
        DebugMenuController._worldAutomate = true;
        var game = Play<MemoryMatchActivity>(EngineActivityType.MemoryMatch, "cat", "dog", "pig", "cow");
        // The game plays itself at its own pace, hence the long limit.
        Until(() => game.Completed, seconds: 300);
    }

    [Fact]
    public void CountingSheepGivesNoCoinsForTheRestOfARunWithAWrongCount()
    {
        EnterWorld();
        var game = Play<CountingSheepActivity>(EngineActivityType.CountingSheep, "apple", "cat");
        // Six rounds are two runs of three, and the mistake falls in the second round. That round
        // and the third then earn nothing although both end with the right cloud, while the second
        // run earns all its coins.
        for (var round = 0; round < 6; round++)
        {
            Until(() => game.AnimalsHaveArrived);
            ShotAfter($"World-counting-{round % 3}", seconds: 0.2f);
            // Of the two words only the cat is an animal, so the cats are the ones to count.
            var count = PartsOf<Animal>(game).Count(static animal => animal.AnimalType == AnimalType.Cat);
            var clouds = PartsOf<Button>(game);
            if (round == 1)
            {
                Tap(PlaceOf(clouds.Find(cloud => cloud.AnimalCount != count)!.Position));
                // Taps do not count until the animals have hopped one after the other.
                Wait(5);
            }

            Tap(PlaceOf(clouds.Single(cloud => cloud.AnimalCount == count).Position));
        }

        Until(() => game.Completed);
        // One coin for finishing the game, one for the round before the mistake, and three for the second run of three rounds.
        Assert.Equal(new ActivityMainLoop.ActivityResult(5, 6), game.Result);
    }

    private void EnterWorld() => World.GoTo(AreaNames.Kitchen);

    private T Play<T>(EngineActivityType kind, params string[] words) where T : ActivityMainLoop
    {
        _sequence = ActivityQuickStart.Play(kind, new WordListActivityData([.. words.Select(ActivityQuickStart.GetWord)], null));
        Until(() => _sequence.IsMainLoopRunning);
        return (T)_sequence.MainLoop;
    }

    /// <summary>
    /// Returns once the cards can be played, past the settings, so that callers can read the grid
    /// at once.
    /// </summary>
    private MemoryMatchActivity StartMemoryMatch()
    {
        var game = Play<MemoryMatchActivity>(EngineActivityType.MemoryMatch, "cat", "dog", "pig", "cow");
        new MemoryMatchDriver(this, game).Begin();
        return game;
    }
}
