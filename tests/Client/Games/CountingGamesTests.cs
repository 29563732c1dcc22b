using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Activities2D.CountingSheep;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Client.Activities.Activities2D.CountingSheep.Sequences;
using Client.Activities.DigitalActivities.LetsCount;
using Client.Learning;
using Xunit;

namespace Tests.Games;

public sealed class CountingGamesTests : PlayedGame
{
    [Theory]
    [InlineData(EngineActivityType.LetsCount, "one", 6)]
    [InlineData(EngineActivityType.CountThemAll, "apple", 14)]
    public void EachShapeCountsOnceInTheOrderOfTheTaps(EngineActivityType kind, string word, int count)
    {
        var game = Begin<LetsCountMainLoop>(kind, new LetsCountActivityData(Words(word).CurriculumWords!) { CardCount = count });
        Wait(2);
        foreach (var button in game.Buttons.Reverse())
        {
            Tap(button);
            Tap(button);
            Wait(0.5f);
            if (button == game.Buttons[2])
                Picture($"2-{word}");
        }

        Assert.Equal(Enumerable.Range(1, count).Reverse(), game.Buttons.Select(static button => button.Number));
        Assert.Equal(count, All("BottomElement").Count);
        PractiseAgainAndQuit();
    }

    [Fact]
    public void AClassCountsSheepAgainAndAgain()
    {
        var game = Play<CountingSheepActivity>(EngineActivityType.CountingSheep, Farm);
        CountThreeRounds(game);
        Assert.Equal(AnimalType.Sheep, game.Kinds.MainAnimal);
        Find("PlayAgain");
        Wait(0.6f);
        Picture("7-end");
        Tap("PlayAgain");
        Until(() => game.WaitsForAnswer);
        Quit();
    }

    [Fact]
    public void TheAnimalsNeverRunOut()
    {
        var settings = new CountingClassroomSettings();
        for (var run = 0; run < 30; run++)
        {
            var (main, second, third) = settings.GetAnimals();
            Assert.Distinct([main, second, third]);
        }
    }

    private void CountThreeRounds(CountingSheepActivity game)
    {
        foreach (var others in new[] { 0, 2, 5 })
        {
            Until(() => game.WaitsForAnswer);
            var count = game.Animals.Count(animal => animal.AnimalType == game.Kinds.MainAnimal);
            Assert.Equal(count + others, game.Animals.Count);
            Assert.All(game.Animals, animal => Assert.Single(game.Animals, other => Vector3.Distance(animal.Position, other.Position) < 0.6f));
            Picture($"2-{game.Kinds.MainAnimal}-{others}");
            if (others == 0)
            {
                Tap(game.Clouds.First(cloud => cloud.AnimalCount != count));
                Until(() => game.WaitsForAnswer);
                Assert.True(Shows("How many"));
            }

            Tap(game.Clouds.Single(cloud => cloud.AnimalCount == count));
            Assert.True(Shows(count == 1 ? "There is 1 " : $"There are {count} "));
        }
    }
}
