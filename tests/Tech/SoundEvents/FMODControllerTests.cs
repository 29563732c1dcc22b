/*
 * Checks the start, muting, pausing, shutdown and listener slots of FMODController by the calls it
 * makes to the sound engine's double. Each test starts the sound system itself, since the first
 * must set a failing answer before that.
 */
using System.Linq;
using GameEngine;
using Tech.FMOD;
using Xunit;

namespace Tests.SoundEvents;

public sealed class FMODControllerTests : SoundTestBase
{
    [Fact]
    public void FMODControllerStartsSilentlyWithoutASoundCard()
    {
        // The failed start is followed by one without output. Both steps are reported, and the
        // controller still counts as initialised.
        Sound.Answer("Initialize", SoundResult.ERR_NOT_FOUND);
        StartSoundAndWait();
        var errors = TakeErrors();
        Assert.Equal(2, errors.Count);
        Assert.Contains("defaulting to no-sound mode", errors[0]);
        Assert.Contains("Output forced to NO SOUND mode", errors[1]);
        Assert.True(FMODController.IsInitialised);
        Assert.Equal("SetOutput NOSOUND", Calls("SetOutput").Last());
    }

    [Fact]
    public void FMODControllerMutesByPlayingItsMuteEvents()
    {
        StartSoundAndWait();
        var controller = FMODController.Instance!;
        Assert.False(controller.IsSfxMuted);
        Sound.Calls.Clear();
        controller.SetSfxMute(true);
        // Muting what is muted must not start the event again.
        controller.SetSfxMute(true);
        Assert.Equal(["Start sfxMute"], Calls("Start"));
        controller.SetMusicMute(true);
        Assert.Equal("Start bgmMute", Calls("Start").Last());
        controller.SetAllAudioMuted(false);
        // One call lifts both mutes, so each of the two events is stopped once.
        Assert.Equal(2, Calls("Stop").Count());
    }

    [Fact]
    public void FMODControllerPausesAndReleasesTheSoundSystemWithTheProgram()
    {
        StartSoundAndWait();
        Sound.Calls.Clear();
        var controller = FMODController.Instance!;
        controller.ApplicationPausing(true);
        controller.ApplicationPausing(false);
        // Looking up a bus changes nothing, so those calls are left out. The order of the rest
        // matters: the bus is paused before the mixer is suspended.
        var changes = Sound.Calls.Where(static call => !call.StartsWith("GetBus"));
        Assert.Equal(["Bus.SetPaused True", "MixerSuspend", "Bus.SetPaused False", "MixerResume"], changes);
        controller.ApplicationQuitting();
        Assert.Null(FMODController.Instance);
        Assert.False(Sound.IsValid);
    }

    [Fact]
    public void FMODControllerGivesAListenerTheFirstFreeSlot()
    {
        StartSoundAndWait();
        var controller = FMODController.Instance!;
        // There are eight slots, 0 to 7, and the ninth caller gets -1.
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, -1], Enumerable.Range(0, 9).Select(_ => controller.RegisterListener()));
        controller.DeregisterListener(3);
        // A listener that got no slot may hand back its -1 without an error, whereas 8 throws.
        controller.DeregisterListener(-1);
        Assert.Equal(3, controller.RegisterListener());
        Assert.Contains("illegal listener ID", Assert.ThrowsAny<System.Exception>(() => controller.DeregisterListener(8)).Message);
    }

    [Fact]
    public void DeletedFMODListenerFreesItsSlot()
    {
        StartSoundAndWait();
        var scope = new EmptyScope();
        _ = new FMODListener(new SceneObject("Ear"), scope);
        Frames();
        Assert.Contains("SetNumListeners 1", Sound.Calls);
        scope.Delete();
        // No frame passes after the deletion, so the slot must be free at once.
        Assert.DoesNotContain(true, FMODController.Instance!.ActiveListeners);
    }
}
