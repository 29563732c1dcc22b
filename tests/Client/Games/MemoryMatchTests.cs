/*
 * Plays memory match in the classroom, from the settings through preview, shuffle and restart to
 * the end, and also covers automatic play and a game with too few words. Begin picks the mode,
 * starts the game and sets _game, on which HiddenCards and the turning helpers depend. The helpers
 * wait for WaitsForCard between taps, because the game takes a card only then.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Learning;
using Client.UIs;
using EngineClient;
using GameEngine;
using Tech.FMOD;
using Tests.Support;
using Xunit;
using static Client.Activities.Activities2D.MemoryMatch.MemoryMatchActivity;

namespace Tests.Games;

public sealed class MemoryMatchTests : PlayedGame
{
    private static readonly Vector2 BesideTheCards = new(60, 400);

    private MemoryMatchActivity _game = null!;

    /// <summary>
    /// Each read builds a new list in grid order, without empty places and face-up cards. An index
    /// therefore means another card as soon as one has turned, so keep the list when several cards
    /// of one moment are needed.
    /// </summary>
    private List<Card> HiddenCards => [.. (_game.Grid?.AllCards ?? []).OfType<Card>().Where(static card => card.CurrentState != Card.CardState.FaceUp)];

    [Fact]
    public void MemoryMatchCanBePreviewedShuffledAndPlayedToItsEnd()
    {
        Begin(Words("cat", "dog", "strawberry", "pig", "cow", "horse"), MemoryMatchGameMode.PictureToWord);
        Assert.Equal(12, HiddenCards.Count);
        var deal = HiddenCards.ConvertAll(static card => card.PairID);

        // The preview's cards are still turning back.
        Frames(2);
        Assert.Contains(HiddenCards, static card => card.LocalScale.X < 0.99f);
        TurnCards(HiddenCards[0], HiddenCards.First(card => card.PairID != HiddenCards[0].PairID));
        Wait(5);
        GameShot("3-waiting");
        // Two cards that do not match stay open until the player taps, even after five seconds, so
        // 10 of 12 are hidden. The tap then turns them back.
        Assert.Equal(10, HiddenCards.Count);
        TapToContinue();
        Assert.Equal(12, HiddenCards.Count);

        Tap(HiddenCards[3]);
        Tap("PreviewButton");
        // The preview also ends a turn that begins while the first card turns back.
        Wait(0.2f);
        Tap(HiddenCards[^1]);
        Wait(3);
        GameShot("4-preview");
        Assert.Empty(HiddenCards);
        Tap("PreviewButton");
        Until(() => _game.WaitsForCard);
        // The preview must cancel the turn that was under way, or the next card would be compared
        // with one chosen before it.
        Assert.Null(_game.FirstSelectedCard);

        // A pair is removed first, so that the return to 12 hidden cards proves that shuffling
        // deals the found ones again.
        FindPair();
        Tap("ShuffleButton");
        Wait(1);
        GameShot("5-shuffle");
        Tap("ButtonYes");
        Until(() => HiddenCards.Count == 12 && _game.WaitsForCard);
        Assert.NotEqual(deal, HiddenCards.ConvertAll(static card => card.PairID));

        while (_game.Grid!.HasCards)
            FindPair();
        Wait(6);
        GameShot("7-end");
        Tap(BesideTheCards);
        UntilOver();
    }

    [Fact]
    public void MemoryMatchCardSaysItsWordWhenItIsTurned()
    {
        Begin(Words("cat", "dog", "pig", "cow"), MemoryMatchGameMode.PictureToPicture);
        Wait(1);
        var card = HiddenCards[0];
        Tap(card);
        Until(() => FindSpeech() != null);
        var word = ((AudioClip)FindSpeech()!.ProgrammerSoundsData[0].Data).Name;
        // The object name of a card ends in its word, so the clip being played can be compared
        // with the card that was tapped.
        Assert.Equal("memorymatch_card_" + word, card.SceneObjectName, ignoreCase: true);
        Quit();

        // SingleOrDefault gives null while nothing is spoken and throws if two words are spoken at
        // once.
        FMODEvent? FindSpeech() =>
            _game.GetDependantsRecursive().OfType<FMODEvent>().SingleOrDefault(static sound => sound is { HasProgrammerSounds: true, IsPlaying: true });
    }

    [Fact]
    public void MemoryMatchDebugPreviewTurnsOneCardAfterTheOther()
    {
        Begin(Words("cat", "dog", "pig", "cow"), MemoryMatchGameMode.PictureToPicture);
        Wait(1);
        _game.PreviewCheat();
        Wait(1.2f);
        // After 1.2 seconds, two or three of the eight cards are open. Turning them all at once
        // would leave none hidden.
        Assert.InRange(HiddenCards.Count, 5, 6);
        Until(() => HiddenCards.Count == 0);
        Until(() => HiddenCards.Count == 8);
        Quit();
    }

    [Fact]
    public void MemoryMatchRestartReturnsToTheSettingsOnlyWhenConfirmed()
    {
        Begin(Words("cat", "dog", "pig", "cow"), MemoryMatchGameMode.WordToWord);
        Tap("RestartButton");
        Wait(0.5f);
        // This card is tapped while the question is open and must not turn, which is why all eight
        // are still hidden after the answer No.
        Tap(HiddenCards[0]);
        Tap("ButtonNo");
        Until(() => _game.WaitsForCard);
        Assert.Equal(8, HiddenCards.Count);

        Tap("RestartButton");
        Tap("ButtonYes");
        // A confirmed restart keeps the sequence but gives it a new main loop, so _game is out of
        // date from here on.
        Until(() => Sequence.MainLoop != _game && Sequence.IsMainLoopRunning);
        Find("ActivitySettingsButton");
        Quit();
    }

    [Fact]
    public void AutomaticPlayFinishesMemoryMatchInTheClassroom()
    {
        DebugMenuController._worldAutomate = true;
        var game = Play<MemoryMatchActivity>(EngineActivityType.MemoryMatch, Words("cat", "dog"));
        UntilOver(seconds: 300);
        Assert.False(game.Grid!.HasCards);
    }

    [Fact]
    public void MemoryMatchWithOneWordIsSkipped()
    {
        Sequence = ActivityQuickStart.Play(EngineActivityType.MemoryMatch, Words("cat"));
        Until(() => Sequence.IsDeleted);
        Assert.Contains("not enough words", Assert.Single(TakeErrors()));
        Assert.False(Sequence.Completed);
        UntilOver();
    }

    private void Begin(WordListActivityData words, MemoryMatchGameMode mode)
    {
        _game = Play<MemoryMatchActivity>(EngineActivityType.MemoryMatch, words);
        Find("ActivitySettingsButton");
        // The value of the mode serves as the index of its picture, so the order of the enum and
        // that of the settings must agree.
        Tap(All("ActivitySettingsButton/Image")[(int)mode]);
        Wait(0.6f);
        GameShot("1-settings");
        new MemoryMatchDriver(this, _game).Begin();
    }

    private void TurnCards(Card first, Card second)
    {
        Tap(first);
        Until(() => _game.WaitsForCard);
        Tap(second);
    }

    private void TapToContinue()
    {
        // The second card turns and says its word.
        Wait(3);
        Tap(BesideTheCards);
        // After the last pair the game waits for no further card, so an empty grid has to end the
        // wait as well.
        Until(() => _game.WaitsForCard || !_game.Grid!.HasCards);
    }

    private void FindPair()
    {
        var before = HiddenCards;
        // The hidden cards are listed before the first one turns, since it would be missing from a
        // later list. Single requires that exactly one partner is still hidden.
        TurnCards(before[0], before.Single(card => Card.IsPair(card, before[0])));
        TapToContinue();
        Until(() => _game.Grid!.RemainingCards == before.Count - 2, seconds: 8);
        // With eight cards hidden before the turn, six of the twelve remain, which is half of the
        // game.
        if (before.Count == 8)
            GameShot("6-half");
    }
}
