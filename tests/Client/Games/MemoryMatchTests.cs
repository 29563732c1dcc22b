using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Learning;
using Xunit;

namespace Tests.Games;

public sealed class MemoryMatchTests : PlayedGame
{
    private MemoryMatchActivity _game = null!;

    private List<Card> Hidden => [.. _game.Grid.AllCards.Where(static card => card.CurrentState != Card.CardState.FaceUp)];

    [Theory]
    [InlineData(1, 20, 4)]
    [InlineData(4, 12, 12)]
    [InlineData(4, 10, 8)]
    [InlineData(3, 6, 6)]
    [InlineData(4, 2, 0)]
    public void NoGameDealsMoreCardsThanItsWordsFill(int difficulty, int available, int dealt) =>
        Assert.Equal(dealt, MemoryMatchLevel.GetLevelData(difficulty, available).TotalCards);

    [Fact]
    public void AClassFindsAllPairsWithTheTeachersHelp()
    {
        Begin(Words("cat", "dog", "strawberry", "pig", "cow", "horse"), mode: 1);
        Assert.Equal(12, Hidden.Count);

        Turn(Hidden[0], Hidden.First(card => card.PairID != Hidden[0].PairID));
        Wait(5);
        Picture("3-waiting");
        Assert.Equal(10, Hidden.Count);
        TapToGoOn();
        Assert.Equal(12, Hidden.Count);

        Tap(Hidden[3]);
        Tap("PreviewButton");
        Wait(3);
        Picture("4-preview");
        Assert.Empty(Hidden);
        Tap("PreviewButton");
        Until(() => _game.WaitsForCard);

        FindPair();
        Tap("ShuffleButton");
        Wait(1);
        Picture("5-shuffle");
        Tap("ButtonYes");
        Until(() => Hidden.Count == 12 && _game.WaitsForCard);

        while (_game.Grid.HasCards)
            FindPair();
        Find("TapHint");
        Picture("7-end");
        Tap(new Vector2(60, 400));
        UntilOver();
    }

    private void Begin(WordListActivityData words, int mode)
    {
        _game = Play<MemoryMatchActivity>(EngineActivityType.MemoryMatch, words);
        Find("ActivitySettingsButton");
        Tap(All("ActivitySettingsButton/Image")[mode]);
        Wait(0.6f);
        Picture("1-settings");
        Tap("ContinueButton");
        Until(() => _game.WaitsForCard);
    }

    private void Turn(Card first, Card second)
    {
        Tap(first);
        Until(() => _game.WaitsForCard);
        Tap(second);
    }

    private void TapToGoOn()
    {
        Find("TapHint");
        Tap(new Vector2(60, 400));
        Until(() => _game.WaitsForCard || !_game.Grid.HasCards);
    }

    private void FindPair()
    {
        var before = Hidden;
        Turn(before[0], before.Single(card => Card.IsPair(card, before[0])));
        TapToGoOn();
        Until(() => _game.Grid.AllCards.Count == before.Count - 2, seconds: 8);
        if (before.Count == 8)
            Picture("6-half");
    }
}
