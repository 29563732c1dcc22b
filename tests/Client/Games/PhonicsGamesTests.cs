using System.Linq;
using Client.Activities.DigitalActivities.FlashPhonics;
using Client.Activities.DigitalActivities.SoundSort;
using Client.Learning;
using Xunit;

namespace Tests.Games;

public sealed class PhonicsGamesTests : PlayedGame
{
    [Fact]
    public void TheLetterScoresAndThreeOthersEndTheGame()
    {
        var game = Begin<FlashPhonicsActivity>(EngineActivityType.FlashPhonics);
        Wait(1);
        foreach (var tile in game.Tiles.Take(2).ToList())
        {
            Tap(tile);
            Tap(tile);
        }

        for (var crosses = 1; crosses <= 3; crosses++)
        {
            Until(() => game.Tiles.Any(tile => tile.Phonic != game.FocusPhonic), seconds: 6);
            Wait(0.5f);
            Picture("2-playing");
            Tap(game.Tiles.First(tile => tile.Phonic != game.FocusPhonic));
            Assert.Equal(crosses, game.TopUI.CrossCount);
        }

        Until(static () => Shows("Your score: 2"), seconds: 3);
        PractiseAgainAndQuit();
    }

    [Fact]
    public void ARowTakesOnlyTheWordsOfItsSound()
    {
        var game = Begin<SoundSortActivity>(EngineActivityType.SoundSort);
        Wait(1.5f);
        var stranger = game.Cards.First(card => !game.Slots[1].Accepts(card));
        Drag(stranger, game.Slots[1].Position);
        Assert.Equal(stranger.OriginalPosition, stranger.Position);

        foreach (var slot in game.Slots.Where(static slot => slot.Incomplete).ToList())
        {
            Assert.Empty(All("Checked"));
            Drag(game.Cards.First(slot.Accepts), slot.Position);
            Assert.False(slot.Incomplete);
            if (slot == game.Slots[2])
                Picture("2-playing");
        }

        PractiseAgainAndQuit();
    }
}
