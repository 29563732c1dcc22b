/*
 * Plays the shape-counting and sheep-counting games by tapping their objects, and checks the
 * numbers and sentences that answer the taps. CountThreeRounds plays the sheep game up to its
 * third right answer and stops there, so its caller continues with the end of the game and the
 * restart. The choice of animals is tested on the settings alone, without a running game.
 */
using System;
using System.Linq;
using Client.Activities;
using Client.Activities.Activities2D.CountingSheep;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Activities.Activities2D.CountingSheep.Sequences;
using Client.Activities.DigitalActivities.LetsCount;
using Client.Learning;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.Games;

public sealed class CountingGamesTests : PlayedGame
{
    /// <summary>A time after which the game accepts taps again. After a wrong answer, the animals first hop one after the other.</summary>
    private const float SecondsToCountAgain = 5;

    private const int MostAnimals = 14;

    [Theory]
    [InlineData(EngineActivityType.LetsCount, "one", 6)]
    [InlineData(EngineActivityType.CountThemAll, "apple", 14)]
    public void LetsCountNumbersEachShapeOnceInTheOrderOfTheTaps(EngineActivityType kind, string word, int count)
    {
        var game = Begin<LetsCountMainLoop>(kind, new LetsCountActivityData(Words(word).CurriculumWords!) { CardCount = count });
        Wait(2);
        var buttons = PartsOf<LetsCountButton>(game);
        foreach (var button in Enumerable.Reverse(buttons))
        {
            // The second tap must not use up a number. If it did, the six shapes would no longer
            // carry exactly the numbers 1 to 6.
            Tap(button);
            Tap(button);
            Wait(0.5f);
            if (button == buttons[2])
                GameShot($"2-{word}");
        }

        // The last button is tapped first and gets 1, so in list order six buttons read 6, 5, 4,
        // 3, 2, 1.
        Assert.Equal(Enumerable.Range(1, count).Reverse(), buttons.Select(static button => button.Number));
        Assert.Equal(count, All("BottomElement").Count);
        PractiseAgainAndQuit();
    }

    [Fact]
    public void CountingSheepCanBePlayedAgainAfterThreeRounds()
    {
        var game = Play<CountingSheepActivity>(EngineActivityType.CountingSheep, Farm);
        CountThreeRounds(game);
        Until(static () => Shows("Right!"));
        Until(() => PartsOf<Animal>(game).Count == 0);
        Wait(5);
        GameShot("7-win");
        Wait(4.5f);
        // After 9.5 seconds of waiting since the last animal left, the button must still be
        // absent, so lengthening the waits above can break this check.
        Assert.Empty(All("PlayAgain"));
        Find("PlayAgain");
        Wait(1.2f);
        GameShot("8-end");
        Tap("PlayAgain");
        Until(static () => Shows("How many"));
        Quit();
    }

    [Fact]
    public void CountingSheepAlwaysFindsThreeDifferentAnimals()
    {
        var settings = new CountingClassroomSettings(Farm);
        for (var run = 0; run < 30; run++)
        {
            var (main, second, third) = settings.GetAnimals();
            Assert.Distinct([main!.Value, second, third]);
        }
    }

    private void CountThreeRounds(CountingSheepActivity game)
    {
        foreach (var others in new[] { 0, 2, 5 })
        {
            Until(() => game.AnimalsHaveArrived);
            Wait(0.2f);
            var animals = PartsOf<Animal>(game);
            // Only the animals whose plural name appears in the question on screen are counted.
            // The rest must number exactly 0, 2 or 5, depending on the round.
            var count = animals.Count(static animal => Shows($"How many {animal.AnimalType.GetAnimalNamePlural()} are"));
            Assert.Equal(count + others, animals.Count);
            if (others == 5)
                Assert.Equal(MostAnimals, animals.Count);
            Assert.Distinct(animals.Select(static animal => animal.DestinationPosition));
            GameShot($"2-{others}");
            var clouds = PartsOf<Button>(game);
            if (others == 0)
            {
                // A wrong cloud is tried in the first round only, and the question must still
                // stand afterwards.
                Tap(clouds.Find(cloud => cloud.AnimalCount != count)!);
                Wait(SecondsToCountAgain);
                Assert.True(Shows("How many"));
            }

            // With this seed, the last round shows as many animals as there can be.
            if (others == 2)
                Rand.Seed(Enumerable.Range(0, 100).First(static seed => new Random(seed).Next(9) == 8));
            // The seed has to be set before this tap, since the right answer leads on to the next
            // round. The third round then has 9 animals to count and 5 others, which makes 14.
            Tap(clouds.Single(cloud => cloud.AnimalCount == count));
            Assert.True(Shows(count == 1 ? "There is 1 " : $"There are {count} "));
        }
    }
}
