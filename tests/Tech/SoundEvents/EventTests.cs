/*
 * Plays sounds through FMODEvent and FMODEventInstance and acts as the sound engine towards them.
 * A test makes an event, lets frames pass until it is loaded, then raises callbacks on, or ends,
 * the newest entry of Sound.Instances and compares what the handlers heard with the state of that
 * instance. Markers and stops are given frames to arrive, whereas a request for a programmer sound
 * is answered within Raise itself. The constructor starts the sound system anew for each test,
 * because xunit makes an object of the class per test case.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.FMOD;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Xunit;

namespace Tests.SoundEvents;

public sealed class EventTests : SoundProgram
{
    public EventTests() => StartSoundAndWait();

    [Fact]
    public void AnEventTellsOfItsWholeLifeOnTheMainThread()
    {
        var room = new Room();
        var heard = new List<string>();
        // The function gets the event once it is loaded but before it starts, so "loaded False" is
        // expected although playOnLoad is true.
        var sound = new FMODEvent(Click, room, playOnLoad: true, setParamFunc: loaded => heard.Add($"loaded {loaded.IsPlaying}"));
        sound.OnNewTimelineMarker += marker => heard.Add(marker);
        sound.OnStopped += () => heard.Add("stopped");
        // Loading has not ended when the constructor returns, so the handlers attached just above
        // miss nothing.
        Assert.False(sound.IsLoaded);
        Frames(10);
        Assert.True(sound.IsPlaying);

        var instance = Sound.Instances.Last();
        instance.Raise(SoundCallbackType.TIMELINE_MARKER, "1.Intro");
        instance.Raise(SoundCallbackType.TIMELINE_MARKER, "Verse 2");
        Frames();
        // The room owns the sound, so suspending it must pause the instance within the call, with
        // no frame between.
        room.Suspend();
        Assert.True(instance.IsPaused);
        room.Resume();
        Assert.False(instance.IsPaused);
        instance.End();
        // The stop is reported in these frames. The Play that follows adds neither a second
        // "loaded" nor a second "stopped" to the list.
        Frames(2);
        sound.Play();
        Assert.Equal(["loaded False", "1.Intro", "Verse 2", "stopped"], heard);
        Assert.True(sound.IsPlaying);

        room.Delete();
        Assert.False(instance.IsValid);
        Assert.Equal(SoundPlaybackState.STOPPED, instance.State);
    }

    /// <summary>
    /// Reflection reads the static properties of the generated class. The comparison covers the
    /// order as well as the names.
    /// </summary>
    [Fact]
    public void TheParametersOfAnEventCanBeListed() => Assert.Equal(
        ["Dirt", "Concrete", "Metal", "Carpet", "Long grass", "Water", "Leafy", "Short Grass", "Wood", "Speed"],
        AssemblyUtil.GetStaticPropertiesOf<FMODEventParameter>(typeof(Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps.Parameters))
            .Values.Select(static parameter => parameter.Key));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASoundWithAnObjectFollowsItAndEndsWithIt(bool isOneShot)
    {
        var fountain = new FMODEventInstance(Click, new Room(), isOneShot);
        // The coroutine is deleted once Load has run to its end, which is checked before
        // Instantiate and Play build on it.
        var loading = new Coroutine(fountain.Load);
        Frames(10);
        Assert.True(loading.IsDeleted);
        fountain.Instantiate();
        fountain.Play();
        fountain.Position = new Vector3(1, 2, 3);
        Frames(2);
        var instance = Sound.Instances.Last();
        Assert.Equal(new Vector3(1, 2, 3), instance.Attributes.Position);

        // A one-shot goes when its sound ends, the other kind when it is deleted. Both must take
        // their FMODEvent and the instance along.
        if (isOneShot)
            instance.End();
        else
            fountain.Delete();
        Frames(2);
        Assert.True(fountain.IsDeleted && fountain.FMODEvent.IsDeleted);
        Assert.False(instance.IsValid);
    }

    [Fact]
    public void AHandlerThatThrowsHearsAMarkerOnceAndTheSoundStillEnds()
    {
        var sound = FMODEvent.PlayOneShot(null, Click);
        Frames(10);
        var heard = 0;
        sound.OnNewTimelineMarker += _ =>
        {
            heard++;
            throw new InvalidOperationException("A bad handler");
        };
        var instance = Sound.Instances.Last();
        // Marker and end are raised with no frame between, so the stop is still waiting when the
        // handler throws. A marker left in the queue would be heard twice, and a lost stop would
        // leave the one-shot alive.
        instance.Raise(SoundCallbackType.TIMELINE_MARKER, "Verse");
        instance.End();
        Frames(3);
        Assert.Contains("A bad handler", Assert.Single(TakeErrors()));
        Assert.Equal(1, heard);
        Assert.True(sound.IsDeleted);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASoundDeletedInTheFrameInWhichItWasMadeIsNeverHeard(bool isBankLoaded)
    {
        // An earlier event has the bank loaded already, so the deletion meets the new event at
        // another stage of its loading than without it.
        if (isBankLoaded)
        {
            _ = new FMODEvent(Click, null);
            Frames(10);
        }

        // Skips the instances made earlier. Assert.All accepts an empty rest, so making no
        // instance at all passes too.
        var before = Sound.Instances.Count;
        var sound = new FMODEvent(Click, new Room(), playOnLoad: true, setParamFunc: static loaded => loaded.SetFloat("Pitch", 1));
        sound.Delete();
        Frames(10);
        Assert.All(Sound.Instances.Skip(before), static instance => Assert.Equal(SoundPlaybackState.STOPPED, instance.State));
        Assert.All(Sound.Instances.Skip(before), static instance => Assert.False(instance.IsValid));
    }

    [Fact]
    public void WhatTheGamePausedStaysPausedAfterASuspension()
    {
        var sound = new FMODEvent(Click, new Room(), playOnLoad: true);
        Frames(10);
        sound.Pause(true);
        sound.Suspend();
        sound.Resume();
        Assert.True(sound.IsPaused);
    }

    [Fact]
    public void MuteStopsAndRefuses()
    {
        var sound = new FMODEvent(Click, new Room(), playOnLoad: true);
        Frames(10);
        sound.Mute = true;
        Assert.False(sound.IsPlaying);
        // Even force does not get past Mute.
        sound.Play(force: true);
        Assert.False(sound.IsPlaying);
        sound.Mute = false;
        sound.Play();
        Assert.True(sound.IsPlaying);
    }

    [Fact]
    public void ASoundStaysWhereItsObjectWasSet()
    {
        var thing = new SceneObject("Bell");
        thing.Transform.Position = new(1, 2, 3);
        _ = new FMODEvent(Click, new Room(), transform: thing.Transform);
        Frames(10);
        var instance = Sound.Instances.Last();
        thing.Transform.Position = new(4, 5, 6);
        Frames();
        Assert.Equal(new(4, 5, 6), instance.Attributes.Position);
        thing.Destroy();
        Frames(2);
        // The position is the one the transform had when the event was made, not the last one
        // followed, (4, 5, 6).
        Assert.Equal(new(1, 2, 3), instance.Attributes.Position);
    }

    [Fact]
    public void ClipsAreHandedOutInTurnAndAnewAfterEachStop()
    {
        // 2000 values in 2 channels at 1000 a second last 1 second, the length expected below.
        var clips = new[] { AudioClip.Create("one", new float[2000], 2, 1000), AudioClip.Create("two", new float[10], 1, 1000) };
        var sound = new FMODEvent(Click, new Room(), false, true, false, null, clips);
        Frames(10);
        Assert.Equal(1, sound.ProgrammerSoundLength);
        var instance = Sound.Instances.Last();
        ISoundBuffer? Next() => instance.Raise(SoundCallbackType.CREATE_PROGRAMMER_SOUND).Sound;
        var first = Next();
        Assert.NotNull(first);
        Assert.NotSame(first, Next());
        // Both clips are used up, so further requests get null, and two of them give just one
        // error.
        Assert.Null(Next());
        Assert.Null(Next());
        Assert.Contains("asks for more programmer sounds", Assert.Single(TakeErrors()));
        instance.End();
        Assert.Same(first, Next());

        // The report of this stop comes only after the event has asked again.
        sound.StopEvent(fadeOut: false);
        sound.Play();
        Assert.Same(first, Next());
    }

    [Theory]
    [InlineData("1.Intro", "Marker_1__Intro")]
    [InlineData("Verse 2", "Marker_Verse_2")]
    public void MarkersHaveASafeName(string raw, string safe)
    {
        // The dot becomes two underscores and the space one, which lets the way back tell them
        // apart.
        Assert.Equal(safe, FMODEvent.RawMarkerNameToSafe(raw));
        Assert.Equal(raw, FMODEvent.SafeMarkerNameToRaw(safe));
    }
}
