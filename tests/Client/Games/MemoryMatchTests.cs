using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Learning;
using Client.UIs;
using EngineClient;
using Xunit;

namespace Tests.Games;

public sealed class MemoryMatchTests : PlayedGame
{
    private MemoryMatchActivity _game = null!;

    private List<Card> Hidden => [.. (_game.Grid?.AllCards ?? []).OfType<Card>().Where(static card => card.CurrentState != Card.CardState.FaceUp)];

    [Theory]
    [InlineData(1, 20, 4)]
    [InlineData(4, 12, 12)]
    [InlineData(4, 10, 8)]
    [InlineData(3, 6, 6)]
    [InlineData(0, 20, 0)]
    public void NoGameDealsMoreCardsThanItsWordsFill(int difficulty, int available, int dealt) =>
        Assert.Equal(dealt, MemoryMatchLevel.GetLevelData(difficulty, available).TotalCards);

    [Fact]
    public void AClassFindsAllPairsWithTheTeachersHelp()
    {
        Begin(Words("cat", "dog", "strawberry", "pig", "cow", "horse"), mode: 1);
        Assert.Equal(12, Hidden.Count);

        // The preview's cards are still turning back.
        Frames(2);
        Assert.Contains(Hidden, static card => card.LocalScale.X < 0.99f);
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

        while (_game.Grid!.HasCards)
            FindPair();
        Find("TapHint");
        Picture("7-end");
        Tap(new Vector2(60, 400));
        UntilOver();
    }

    [Fact]
    public void ThePreviewOfTheDebugMenuTurnsOneCardAfterTheOther()
    {
        Begin(Words("cat", "dog", "pig", "cow"), mode: 0);
        Wait(1);
        _game.PreviewCheat();
        Wait(1.2f);
        Assert.InRange(Hidden.Count, 5, 6);
        Until(() => Hidden.Count == 0);
        Until(() => Hidden.Count == 8);
        Quit();
    }

    [Fact]
    public void OnlyAYesLeadsBackToTheSettings()
    {
        Begin(Words("cat", "dog", "pig", "cow"), mode: 2);
        Tap("RestartButton");
        Wait(0.5f);
        Tap(Hidden[0]);
        Tap("ButtonNo");
        Until(() => _game.WaitsForCard);
        Assert.Equal(8, Hidden.Count);

        Tap("RestartButton");
        Tap("ButtonYes");
        Until(() => Sequence.MainLoop != _game && Sequence.IsMainLoopRunning);
        Find("ActivitySettingsButton");
        Quit();
    }

    [Fact]
    public void AutomaticPlayNeedsNobody()
    {
        DebugMenuController._worldAutomate = true;
        Play<MemoryMatchActivity>(EngineActivityType.MemoryMatch, Words("cat", "dog"));
        UntilOver(seconds: 300);
    }

    [Fact]
    public void AGameWithOneWordIsSkipped()
    {
        Sequence = ActivityQuickStart.Play(EngineActivityType.MemoryMatch, Words("cat"));
        Until(() => Sequence.IsDeleted);
        Assert.Contains("not enough words", Assert.Single(TakeErrors()));
        Assert.False(Sequence.Completed);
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
        Until(() => _game.WaitsForCard || !_game.Grid!.HasCards);
    }

    private void FindPair()
    {
        var before = Hidden;
        Turn(before[0], before.Single(card => Card.IsPair(card, before[0])));
        TapToGoOn();
        Until(() => _game.Grid!.RemainingCards == before.Count - 2, seconds: 8);
        if (before.Count == 8)
            Picture("6-half");
    }
}
