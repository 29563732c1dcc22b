/*
 * Follows two listeners from creation to disposal while the camera moves, comparing the calls that
 * reach the sound system. A room serves as the runtime scope, and Open loads each listener fully
 * before instantiating it. The second listener becomes the current one, which the static Dispose
 * refers to.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.FMOD;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Flow;
using Xunit;

namespace Tests.SoundEvents;

public sealed class CameraListenerTests : SoundProgram
{
    public override void Dispose()
    {
        // Runs before the base cleanup, so that no listener stays current for the next test.
        CameraFMODListener.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void AnEarFliesWithTheCameraAndNoneStaysBehind()
    {
        StartSoundAndWait();
        var runtime = new Room();
        RuntimeInstance.SetRuntime(runtime);
        _ = new GameCamera(new SceneObject("Child").Transform);

        var first = Open(runtime);
        var second = Open(runtime);
        GameCamera.Cinecamera.Position = new Vector3(1, 2, 3);
        // The position is passed on during frames, so the move shows only after some have run.
        Frames(3);
        Assert.Equal(new Vector3(1, 2, 3), second.Position);
        Assert.Equal(["SetListenerAttributes 0 <1, 2, 3>", "SetListenerAttributes 1 <1, 2, 3>"], Calls("SetListenerAttributes").TakeLast(2));
        Assert.Equal("SetNumListeners 2", Calls("SetNumListeners").Last());

        // Only the current one ends.
        CameraFMODListener.Dispose();
        // A repeated call must do nothing. If it fell back to the first listener, that one would
        // be deleted too and the number of listeners would not stay at 1.
        CameraFMODListener.Dispose();
        Frames();
        Assert.False(first.IsDeleted);
        Assert.True(second.IsDeleted);
        Assert.Equal("SetNumListeners 1", Calls("SetNumListeners").Last());
    }

    private CameraFMODListener Open(Room runtime)
    {
        var listener = CameraFMODListener.Create(runtime);
        var loading = new Coroutine(listener.Load);
        Frames(2);
        Assert.True(loading.IsDeleted);
        listener.Instantiate();
        return listener;
    }
}
