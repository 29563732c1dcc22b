using System;
using System.Linq;
using Client.Activities.Activities2D.SortIt;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Xunit;

namespace Tests.Games;

public sealed class SortItTests : PlayedGame
{
    [Fact]
    public void EachThingStaysOnlyWithTheBucketOfItsColour()
    {
        var game = Play<SortItActivity>(EngineActivityType.SortIt, Farm);
        Wait(1.5f);
        Picture("1-start");
        var first = game.Sortables[0];
        var home = first.Position;
        Drag(first, game.Sortables.First(thing => thing.Bucket != first.Bucket).Bucket.Paint.Transform.Position);
        Assert.Equal(home, first.Position);

        foreach (var thing in game.Sortables)
        {
            Drag(thing, thing.Bucket.Paint.Transform.Position);
            Assert.True(thing.IsSorted);
            if (thing == game.Sortables[13])
                Picture("2-playing");
        }

        Find("ReplayButton");
        Wait(0.6f);
        Picture("7-end");
        Tap("ReplayButton");
        Until(() => Sequence.MainLoop != game && Sequence.IsMainLoopRunning);
        Quit();
    }

    [Fact]
    public void EachThingHasItsPictureAndItsVoice()
    {
        foreach (var thing in Enum.GetValues<SortingColour>().SelectMany(ColourDataLoader.GetColourData))
        {
            var loading = new Barrier(Asset.LoadAsync<Sprite>(thing.ElementKey), Asset.LoadAsync<AudioClip>(thing.NarratorElementKey));
            Until(() => loading.IsDeleted);
        }

        Assert.Empty(TakeErrors());
    }
}
