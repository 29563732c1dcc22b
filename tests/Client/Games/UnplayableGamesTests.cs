/*
 * Starts six kinds of game with one word or none and taps nothing, then waits for the sequence to
 * delete itself and reads the logged error.
 */
using Client.Activities;
using Client.Learning;
using EngineClient;
using Xunit;

namespace Tests.Games;

/// <summary>Tests of games whose data is not enough to play: they end by themselves, without result or praise.</summary>
public sealed class UnplayableGamesTests : PlayedGame
{
    [Theory]
    [InlineData(EngineActivityType.MiniMemory, "cat")]
    [InlineData(EngineActivityType.Patterns, "cat")]
    [InlineData(EngineActivityType.SameAndDifferent)]
    [InlineData(EngineActivityType.BalloonPop)]
    [InlineData(EngineActivityType.FlashPhonics)]
    [InlineData(EngineActivityType.SoundSort)]
    public void GameWithTooFewWordsLogsOneErrorAndEnds(EngineActivityType kind, params string[] words)
    {
        // The two phonics games take their own data class, so their case of too few words is an
        // empty list of that class.
        var isPhonics = kind is EngineActivityType.FlashPhonics or EngineActivityType.SoundSort;
        Sequence = ActivityQuickStart.Play(kind, isPhonics ? new PhonicsWordListActivityData([], null) : Words(words));
        var game = Sequence.MainLoop;
        Until(() => Sequence.IsDeleted, seconds: 10);
        // Assert.Single also fails on a second error, and otherwise returns the only one for the
        // check of its text.
        Assert.Contains("can't be played", Assert.Single(TakeErrors()));
        Assert.False(game.Completed);
        Assert.Null(game.Result);
        UntilOver(seconds: 5);
    }
}
