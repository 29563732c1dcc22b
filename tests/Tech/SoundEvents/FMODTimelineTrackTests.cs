/*
 * Plays a timeline with sound clips and checks that the sounds keep to the director's time, pauses
 * and skips. The constructor builds one track with a valid, an empty and an unknown clip.
 * LoadSounds must run before PlayFromTheMiddle, which jumps into the first clip and returns its
 * sound.
 */
using System.Linq;
using Client.FMOD;
using Client.Screens;
using Client.TimelineExtensions;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.SoundEvents;

public sealed class FMODTimelineTrackTests : SoundTestBase
{
    private readonly TimelineDirector _director;

    public FMODTimelineTrackTests()
    {
        // Registered with its Speed parameter before the sound system starts, so that the clip has
        // a parameter to set.
        Sound.AddEvent(FMODSoundBanks.FMODEvents[Click].A, "click", parameters: new SoundParameter("Speed", 0, 1, 0));
        StartSoundAndWait();
        _director = new SceneObject("Director").Add<TimelineDirector>();
        var track = new FMODTimelineTrack();
        var clip = new FMODTimelineClip { Template = { EnumPath = $"{Click.GetType().FullName}.{Click}", Parameters = ["Speed,FloatFixedValue,0.5"] } };
        // The clip covers seconds 1 to 5, and the other two follow it without overlap.
        track.AddClip(clip, 1, 4);
        track.AddClip(new FMODTimelineClip(), 5, 1);
        track.AddClip(new FMODTimelineClip { Template = { EnumPath = $"{Click.GetType().FullName}.Nothing" } }, 6, 1);
        _director.Timeline = new Timeline("Song", [track]);
    }

    [Fact]
    public void FMODTimelineClipIsNamedAfterItsSound()
    {
        LoadSounds();
        // An empty path shows as "???", whereas an unknown event still shows the end of its path.
        Assert.Equal(["World.ConfirmButton", "???", "World.Nothing"], _director.Timeline!.Tracks[0].Clips.Select(static clip => clip.DisplayName));
    }

    [Fact]
    public void FMODTimelineClipPlaysPausesAndSkipsWithItsTimeline()
    {
        LoadSounds();
        Assert.Equal(SoundPlaybackState.STOPPED, Sound.Instances.Last().State);

        var sound = PlayFromTheMiddle();
        Assert.NotEqual(SoundPlaybackState.STOPPED, sound.State);
        // The director starts at second 3 and the clip at second 1, so the sound begins 2000
        // milliseconds in. The margin covers the frames run since.
        Assert.InRange(sound.Position, 2000, 2100);

        _director.Pause();
        Frames(2);
        Assert.True(sound.IsPaused);
        var starts = Calls("Start").Count();
        _director.Resume();
        Frames(2);
        Assert.False(sound.IsPaused);
        // Resuming must lift the pause and not start the sound anew, which would show as another
        // Start.
        Assert.Equal(starts, Calls("Start").Count());

        var clip = _director.Timeline!.Tracks[0].Clips[0];
        TimelineSkipBehaviour.Skip(SkipLocation.Start, _director.Graph!.Root, clip);
        Assert.Equal(0, sound.Position);
        // Skips to the end of the second clip, at second 6. That lies past the first clip, so its
        // sound stops.
        TimelineSkipBehaviour.Skip(SkipLocation.End, _director.Graph.Root, _director.Timeline.Tracks[0].Clips[1]);
        Assert.Equal(SoundPlaybackState.STOPPED, sound.State);
        _director.Stop();
        Assert.False(sound.IsValid);
    }

    [Fact]
    public void FMODTimelineClipSetsTheParametersOfItsSound()
    {
        LoadSounds();
        Assert.Equal(0.5f, PlayFromTheMiddle().Parameters["Speed"]);
    }

    private FakeSoundInstance PlayFromTheMiddle()
    {
        _director.Time = 3;
        _director.Resume();
        Frames(3);
        return Sound.Instances.Last();
    }

    private void LoadSounds()
    {
        var scope = new EmptyScope();
        RuntimeInstance.SetRuntime(scope);
        // Runs the preloading to its end, so that the sounds are ready before the director moves.
        UntilEnded(new Coroutine(() => _director.PreLoadFmodEvents(scope)));
    }
}
