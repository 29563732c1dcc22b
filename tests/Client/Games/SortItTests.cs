/*
 * Plays SortIt with pointer input and checks what an object does when it is dropped, hovered, held
 * or tapped. Start launches the game and waits for its objects; the tests then use an object's
 * Colour and TargetLocation to choose a right or wrong bucket. Whether an object is sorted is read
 * from Sorted.IsDeleted, which turns true once its bucket takes it. The last test plays no game
 * and only loads the assets of the objects.
 */
using System.Linq;
using Client.Activities.Activities2D.SortIt;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Xunit;

namespace Tests.Games;

public sealed class SortItTests : PlayedGame
{
    [Fact]
    public void SortItObjectIsAcceptedOnlyByTheBucketOfItsColour()
    {
        var things = PartsOf<Sortable>(Start());
        GameShot("1-start");
        var first = things[0];
        var home = first.Position;
        Drag(first, things.Find(thing => thing.Colour != first.Colour)!.TargetLocation);
        Assert.Equal(home, first.Position);
        Assert.False(first.Sorted.IsDeleted);
        Drag(first, first.TargetLocation);
        Assert.NotEqual(home, first.Position);
        Assert.True(first.Sorted.IsDeleted);
        Quit();
    }

    [Fact]
    public void SortItCanBeReplayedOnceAllObjectsAreSorted()
    {
        var game = Start();
        var things = PartsOf<Sortable>(game);
        foreach (var thing in things)
        {
            // The button must be absent before every drop, so it may appear only after the last
            // object.
            Assert.Empty(All("ReplayButton"));
            Drag(thing, thing.TargetLocation);
            if (thing == things[13])
                GameShot("4-playing");
        }

        Find("ReplayButton");
        Wait(0.6f);
        GameShot("7-end");
        Tap("ReplayButton");
        Until(() => Sequence.MainLoop != game && Sequence.IsMainLoopRunning);
        Quit();
    }

    [Fact]
    public void SortItObjectShowsThatItIsHoveredOrHeld()
    {
        var thing = PartsOf<Sortable>(Start())[0];
        var animator = thing.SceneObject.GetBelow<Animator>()[0];
        // The input steps are split by pauses so that the animator has time to enter each state
        // before it is read.
        InputFeed.Move(PlaceOf(thing.Position));
        Wait(0.3f);
        GameShot("2-hovered");
        Assert.True(animator.State().Is("Hover"));
        InputFeed.Press();
        Wait(0.3f);
        GameShot("3-held");
        Assert.True(animator.State().Is("Hold"));
        InputFeed.Release();
        Wait(0.3f);
        Assert.False(thing.Sorted.IsDeleted);
        Quit();
    }

    [Fact]
    public void SortItObjectIsNamedOnceAndFallsSilentForAnother()
    {
        var game = Start();
        var things = PartsOf<Sortable>(game);
        Tap(things[0]);
        Until(() => game.GetDependantsRecursive().Exists(static part => part is FMODEvent { IsPlaying: true, HasProgrammerSounds: true }));
        // PlayAudio hands back the voice that is already playing. Getting the same one after a
        // second tap shows that the tap didn't start the name again.
        var voice = things[0].PlayAudio();
        Tap(things[0]);
        Assert.Same(voice, things[0].PlayAudio());
        Assert.False(voice.IsDeleted);
        Tap(things[1]);
        Assert.True(voice.IsDeleted);
        Quit();
    }

    [Fact]
    public void SortItObjectTappedOnItsWayBackStillReturnsHome()
    {
        var things = PartsOf<Sortable>(Start());
        var first = things[0];
        var home = first.Position;
        // The overload for screen points lacks the 0.45 second pause of the one for pieces, so the
        // next tap catches the object while it is still on its way.
        Drag(PlaceOf(home), PlaceOf(things.Find(thing => thing.Colour != first.Colour)!.TargetLocation));
        Assert.NotEqual(home, first.Position);
        Tap(first);
        Wait(0.5f);
        Assert.Equal(home, first.Position);
        Quit();
    }

    [Fact]
    public void EverySortItObjectHasAPictureAndARecording()
    {
        foreach (var thing in new ColourDataLoader().ColourData.SelectMany(static things => things))
        {
            var loading = new Barrier(Asset.LoadAsync<Sprite>(thing.ElementKey), Asset.LoadAsync<AudioClip>(thing.NarratorElementKey));
            Until(() => loading.IsDeleted);
        }

        // The loop above only waits for the loads; whether they went well is judged by the logged
        // errors.
        Assert.Empty(TakeErrors());
    }

    /// <summary>Starts the game, and waits until its objects have appeared.</summary>
    private SortItActivity Start()
    {
        var game = Play<SortItActivity>(EngineActivityType.SortIt, Farm);
        Wait(1.5f);
        return game;
    }
}
