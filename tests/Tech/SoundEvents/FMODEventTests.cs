/*
 * Exercises the life of an FMODEvent and of the types built on it, FMODEventInstance and
 * FMODEventBunch: loading, playing, pausing, muting and ending. The sound system is started in the
 * constructor, and Frames drives all later progress. A test usually takes the newest entry of
 * Sound.Instances as the one behind its event, raises callbacks or ends it, and lets frames pass
 * so that the event can take note. Stops are reported later than they happen, and several tests
 * act in that gap. PlayFountain holds the steps shared by the tests of FMODEventInstance.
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
using Tests.Support;
using Xunit;

namespace Tests.SoundEvents;

public sealed class FMODEventTests : SoundTestBase
{
    public FMODEventTests() => StartSoundAndWait();

    [Fact]
    public void FMODEventReportsItsLoadingItsMarkersAndItsEnd()
    {
        var reports = new List<string>();
        // IsPlaying is noted from inside the function to show that parameters can be set before
        // the first sound is heard.
        var sound = new FMODEvent(Click, new EmptyScope(), playOnLoad: true, setParamFunc: loaded => reports.Add($"loaded {loaded.IsPlaying}"));
        sound.OnNewTimelineMarker += marker => reports.Add(marker);
        sound.OnStopped += () => reports.Add("stopped");
        Assert.False(sound.IsLoaded);
        Frames(10);
        Assert.True(sound.IsPlaying);

        var instance = Sound.Instances.Last();
        instance.Raise(SoundCallbackType.TIMELINE_MARKER, "1.Intro");
        instance.Raise(SoundCallbackType.TIMELINE_MARKER, "Verse 2");
        Frames();
        instance.End();
        Frames(2);
        // Restarting after the stop was reported must keep the handlers and not load again, so the
        // list still holds one "loaded" and one "stopped".
        sound.Play();
        Assert.Equal(["loaded False", "1.Intro", "Verse 2", "stopped"], reports);
        Assert.True(sound.IsPlaying);
    }

    [Fact]
    public void FMODEventIsPausedAndEndsWithItsScope()
    {
        var scope = new EmptyScope();
        _ = new FMODEvent(Click, scope, playOnLoad: true);
        Frames(10);
        var instance = Sound.Instances.Last();
        // Only the scope is touched from here on. Its suspension, resumption and deletion must
        // each reach the instance at once, as no frames pass between.
        scope.Suspend();
        Assert.True(instance.IsPaused);
        scope.Resume();
        Assert.False(instance.IsPaused);
        scope.Delete();
        Assert.False(instance.IsValid);
        Assert.Equal(SoundPlaybackState.STOPPED, instance.State);
    }

    /// <summary>
    /// The generated properties are compared in sequence, so a changed order fails as well as a
    /// changed name.
    /// </summary>
    [Fact]
    public void FMODEventParametersCanBeListed() => Assert.Equal(
        ["Dirt", "Concrete", "Metal", "Carpet", "Long grass", "Water", "Leafy", "Short Grass", "Wood", "Speed"],
        AssemblyUtil.GetStaticPropertiesOf<FMODEventParameter>(typeof(Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps.Parameters))
            .Values.Select(static parameter => parameter.Key));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FMODEventInstanceIsHeardAtItsPosition(bool isOneShot)
    {
        // The sound is already playing when it is moved, so the new position has to be passed on
        // in the frames that follow.
        PlayFountain(isOneShot).Position = new Vector3(1, 2, 3);
        Frames(2);
        Assert.Equal(new Vector3(1, 2, 3), Sound.Instances.Last().Attributes.Position);
    }

    [Fact]
    public void DeletedFMODEventInstanceEndsItsSound()
    {
        var fountain = PlayFountain(isOneShot: false);
        fountain.Delete();
        Frames(2);
        // The inner event must go with its owner, or the sound would have nobody left to end it.
        Assert.True(fountain.FMODEvent.IsDeleted);
        Assert.Equal(SoundPlaybackState.STOPPED, Sound.Instances.Last().State);
        Assert.False(Sound.Instances.Last().IsValid);
    }

    [Fact]
    public void OneShotFMODEventInstanceIsDeletedAtTheEndOfItsSound()
    {
        var fountain = PlayFountain(isOneShot: true);
        // Nothing but the end of the sound happens here, and the one-shot has to delete itself
        // because of it.
        Sound.Instances.Last().End();
        Frames(2);
        Assert.True(fountain.IsDeleted);
        Assert.True(fountain.FMODEvent.IsDeleted);
        Assert.False(Sound.Instances.Last().IsValid);
    }

    [Fact]
    public void OneShotFMODEventThatIsUnknownEndsAtOnce()
    {
        // The engine now knows no events, so no instance can start and no stop will ever be
        // reported. The one-shot must end without waiting for one, and report one error.
        Sound.Events.Clear();
        var sound = FMODEvent.PlayOneShot(null, Click);
        Frames(10);
        Assert.True(sound.IsDeleted);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void FMODEventEndsEvenIfItsMarkerHandlerThrows()
    {
        var sound = FMODEvent.PlayOneShot(null, Click);
        Frames(10);
        var markerCount = 0;
        sound.OnNewTimelineMarker += _ =>
        {
            markerCount++;
            throw new InvalidOperationException("A bad handler");
        };
        var instance = Sound.Instances.Last();
        // The throwing handler runs while the end of the sound is also waiting. The count of 1
        // shows that the marker is not delivered again in a later frame, and the deletion shows
        // that the stop still gets through.
        instance.Raise(SoundCallbackType.TIMELINE_MARKER, "Verse");
        instance.End();
        Frames(3);
        Assert.Contains("A bad handler", Assert.Single(TakeErrors()));
        Assert.Equal(1, markerCount);
        Assert.True(sound.IsDeleted);
    }

    [Fact]
    public void OneShotFMODEventThatRestartsInTheFrameOfItsEndPlaysOn()
    {
        var sound = FMODEvent.PlayOneShot(null, Click);
        Frames(10);
        var instance = Sound.Instances.Last();
        instance.End();
        // The stop has happened but is not yet reported. When the report arrives the sound plays
        // again, so a one-shot that deleted itself on the report alone would cut off the new run.
        sound.Play();
        Frames(2);
        Assert.False(sound.IsDeleted);
        Assert.True(sound.IsPlaying);
        // The second end is not followed by a Play, so this time the deletion goes ahead.
        instance.End();
        Frames(2);
        Assert.True(sound.IsDeleted);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FMODEventDeletedInItsFirstFrameLeavesNoSoundPlaying(bool isBankLoaded)
    {
        // With the bank in memory the event gets further before it is deleted than when it still
        // waits for the bank. The event made here has no scope, so it leaves the bank loaded.
        if (isBankLoaded)
        {
            _ = new FMODEvent(Click, null);
            Frames(10);
        }

        // The instance of the event made above still lives and must not be counted.
        var before = Sound.Instances.Count;
        var sound = new FMODEvent(Click, new EmptyScope(), playOnLoad: true, setParamFunc: static loaded => loaded.SetFloat("Pitch", 1));
        sound.Delete();
        Frames(10);
        Assert.All(Sound.Instances.Skip(before), static instance => Assert.Equal(SoundPlaybackState.STOPPED, instance.State));
        Assert.All(Sound.Instances.Skip(before), static instance => Assert.False(instance.IsValid));
    }

    [Fact]
    public void ClipThatIsStoppedWhileItLoadsLeavesNoFMODEvent()
    {
        var clip = AudioClip.Create("word", new float[1000], 1, 1000);
        // Deleted before a frame has passed, so the clip is still loading, and the end of the load
        // must not bring the sound back.
        FMODEvent.PlayOneShotWithAudioClip(new EmptyScope(), clip).Delete();
        Frames(10);
        Assert.False(Sound.Instances.Last().IsValid);
    }

    [Fact]
    public void FMODEventBunchThatIsPlayedWhileItLoadsPlaysAllItsClipsInOrder()
    {
        var scope = new EmptyScope();
        var clips = new[] { AudioClip.Create("one", new float[1000], 1, 1000), AudioClip.Create("two", new float[1000], 1, 1000) };
        foreach (var clip in clips)
            scope.Assets.Add(clip, clip);
        var events = new List<FMODEvent>();
        // The bunch makes its events itself, so they are collected through EventAdded.
        FMODEvent.EventAdded += events.Add;
        var bunch = new FMODEventBunch(scope, playOnLoad: false, fadeOutOnStop: false, null, [.. clips]);
        // Loading has not finished and playOnLoad is false, so this request must be remembered
        // until the clips are there.
        bunch.Play();
        Frames(30);
        // Each clip holds 1000 values at 1000 a second, thus 1 second. After 30 frames only the
        // first may play, and after 160 both have had their turn and the bunch has deleted itself.
        Assert.Same(clips[0], Assert.Single(events, static sound => sound.IsPlaying).ProgrammerSoundsData[0].Data);
        Assert.False(bunch.IsDeleted);
        Frames(130);
        Assert.Equal(2, Calls("Start").Count());
        Assert.True(bunch.IsDeleted);
    }

    [Fact]
    public void PausedFMODEventStaysPausedAfterASuspension()
    {
        var sound = new FMODEvent(Click, new EmptyScope(), playOnLoad: true);
        Frames(10);
        sound.Pause(true);
        // Resume lifts only what Suspend did. The pause asked for by the game was there first and
        // has to remain.
        sound.Suspend();
        sound.Resume();
        Assert.True(sound.IsPaused);
    }

    [Fact]
    public void MutedFMODEventStopsAndRefusesToPlay()
    {
        var sound = new FMODEvent(Click, new EmptyScope(), playOnLoad: true);
        Frames(10);
        sound.Mute = true;
        Assert.False(sound.IsPlaying);
        // A forced Play is refused too, so unmuting is the only way back to sound here.
        sound.Play(force: true);
        Assert.False(sound.IsPlaying);
        sound.Mute = false;
        sound.Play();
        Assert.True(sound.IsPlaying);
    }

    [Fact]
    public void FMODEventReturnsToItsFirstPositionWhenItsTransformIsDestroyed()
    {
        var bell = new SceneObject("Bell");
        bell.Transform.Position = new(1, 2, 3);
        _ = new FMODEvent(Click, new EmptyScope(), transform: bell.Transform);
        Frames(10);
        var instance = Sound.Instances.Last();
        bell.Transform.Position = new(4, 5, 6);
        // One frame is enough for the instance to follow the moved transform.
        Frames();
        Assert.Equal(new(4, 5, 6), instance.Attributes.Position);
        bell.Destroy();
        Frames(2);
        // With the transform gone there is nothing to follow, and the event falls back on the
        // position it was made with, not on (4, 5, 6).
        Assert.Equal(new(1, 2, 3), instance.Attributes.Position);
    }

    [Fact]
    public void FMODEventSuppliesItsClipsInOrderAndAgainAfterEachStop()
    {
        var clips = new[] { AudioClip.Create("one", new float[2000], 2, 1000), AudioClip.Create("two", new float[10], 1, 1000) };
        var sound = new FMODEvent(Click, new EmptyScope(), isOneShot: false, playOnLoad: true, fadeOutOnStop: false, transform: null, clips);
        Frames(10);
        Assert.Equal(1, sound.ProgrammerSoundLength);
        var instance = Sound.Instances.Last();
        // Asks for a buffer as the engine does when it reaches a programmer sound. The cast gives
        // access to SampleCount, which tells the clips apart.
        FakeSoundBuffer? Next() => (FakeSoundBuffer?)instance.Raise(SoundCallbackType.CREATE_PROGRAMMER_SOUND).Sound;
        var first = Next();
        // The count covers both channels together: 2000 values, not 1000 per channel.
        Assert.Equal(2000, first?.SampleCount);
        Assert.Equal(10, Next()?.SampleCount);
        Assert.Null(Next());
        // The second request too many is refused silently, so TakeErrors finds a single error for
        // both.
        Assert.Null(Next());
        Assert.Contains("asks for more programmer sounds", Assert.Single(TakeErrors()));
        instance.End();
        // The stop sets the order back to the first clip at once, and the same buffer object is
        // handed out again instead of a new one.
        Assert.Same(first, Next());

        // The event asks for its first clip again before this stop is reported.
        sound.StopEvent(fadeOut: false);
        sound.Play();
        Assert.Same(first, Next());
    }

    [Theory]
    [InlineData("1.Intro", "Marker_1__Intro")]
    [InlineData("Verse 2", "Marker_Verse_2")]
    public void FMODEventMarkerNamesCanBeConvertedToSafeNamesAndBack(string raw, string safe)
    {
        // "1.Intro" becomes "1__Intro" and "Verse 2" becomes "Verse_2", each behind "Marker_".
        // Double and single underscores stay distinct, so both names can be restored.
        Assert.Equal(safe, FMODEvent.RawMarkerNameToSafe(raw));
        Assert.Equal(raw, FMODEvent.SafeMarkerNameToRaw(safe));
    }

    /// <summary>
    /// Brings an instance to the point where it is heard. Load must have run to its end before
    /// Instantiate and Play, which the deleted coroutine proves, and the last frames let the sound
    /// start so that it is the newest in Sound.Instances.
    /// </summary>
    private FMODEventInstance PlayFountain(bool isOneShot)
    {
        var fountain = new FMODEventInstance(Click, new EmptyScope(), isOneShot);
        var loading = new Coroutine(fountain.Load);
        Frames(10);
        Assert.True(loading.IsDeleted);
        fountain.Instantiate();
        fountain.Play();
        Frames(2);
        return fountain;
    }
}
