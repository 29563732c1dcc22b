/*
 * Checks that camera listeners pass the camera's position to the sound system and that Dispose
 * ends only the current one. CreateListener brings a listener through its steps in order: Create,
 * Load until finished, then Instantiate. The runtime and the camera have to exist before that.
 */
using System.Linq;
using System.Numerics;
using Client.FMOD;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Flow;
using Xunit;

namespace Tests.SoundEvents;

public sealed class CameraFMODListenerTests : SoundTestBase
{
    public override void Dispose()
    {
        // The current listener is static and would outlive the test, so it is ended before the
        // base class cleans up.
        CameraFMODListener.Dispose();
        base.Dispose();
    }

    [Fact]
    public void CameraFMODListenerFollowsTheCameraUntilItIsDisposed()
    {
        StartSoundAndWait();
        var runtime = new EmptyScope();
        RuntimeInstance.SetRuntime(runtime);
        _ = new GameCamera(new SceneObject("Child").Transform);

        var first = CreateListener(runtime);
        var second = CreateListener(runtime);
        GameCamera.Cinecamera.Position = new Vector3(1, 2, 3);
        Frames(3);
        Assert.Equal(new Vector3(1, 2, 3), second.Position);
        // The last two calls are those of the latest frame, one for each listener index.
        Assert.Equal(["SetListenerAttributes 0 <1, 2, 3>", "SetListenerAttributes 1 <1, 2, 3>"], Calls("SetListenerAttributes").TakeLast(2));
        Assert.Equal("SetNumListeners 2", Calls("SetNumListeners").Last());

        // Dispose ends only the current listener, even if it is called twice.
        CameraFMODListener.Dispose();
        CameraFMODListener.Dispose();
        Frames();
        Assert.False(first.IsDeleted);
        Assert.True(second.IsDeleted);
        Assert.Equal("SetNumListeners 1", Calls("SetNumListeners").Last());
    }

    private CameraFMODListener CreateListener(EmptyScope runtime)
    {
        var listener = CameraFMODListener.Create(runtime);
        var loading = new Coroutine(listener.Load);
        Frames(2);
        // Load has to be complete within the two frames, because Instantiate follows at once.
        Assert.True(loading.IsDeleted);
        listener.Instantiate();
        return listener;
    }
}
