/*
 * Checks where the rendered view ends up when cinecameras are created, blended, covered and
 * deleted, and when the game camera follows the player. The constructor builds a runtime scope, a
 * player at the origin and a game camera; a test then changes a camera, advances time with Frames
 * and reads VirtualCameraRender. Much of the camera state is static and belongs to the current
 * runtime, so the runtime is set before a GameCamera is created. Positions along X are chosen so
 * that the progress of a blend can be read from one number.
 */
using System.Numerics;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Cameras;

public sealed class CameraTests : HostTestBase
{
    private readonly EmptyScope _runtime;
    private readonly SceneObject _player;
    private readonly GameCamera _camera;

    public CameraTests()
    {
        _runtime = new EmptyScope();
        _player = new SceneObject("Player");
        RuntimeInstance.SetRuntime(_runtime);
        _camera = new GameCamera(_player.Transform);
        Frames();
    }

    /// <summary>
    /// The position of the rendered view, which during a blend lies between two cameras.
    /// </summary>
    private static float ViewX => GameCamera.VirtualCameraRender.Transform.Position.X;

    [Fact]
    public void CinecameraBlendStartsAtTheCurrentViewAndTakesOneSecond()
    {
        // All blends take one second, whatever their definitions say.
        _ = new Cinecamera(_runtime, "First", new Vector3(10, 0, 0), null, new CameraBlend(BlendStyle.EaseInOut, 3));
        // Half of the one second from 0 to 10 gives 5. With the 3 seconds of the definition the
        // view would not be halfway yet.
        Frames(1, 0.5f);
        Assert.Equal(5, ViewX, 0.01f);

        _ = new Cinecamera(_runtime, "Second", new Vector3(25, 0, 0), null, new CameraBlend(BlendStyle.EaseInOut, 3));
        // A frame without duration shows that the second blend does not jump. It starts at 5,
        // where the view is, and not at 10, so half a second later it is at 5 + 20 / 2 = 15.
        Frames(1, 0);
        Assert.Equal(5, ViewX, 0.01f);
        Frames(1, 0.5f);
        Assert.Equal(15, ViewX, 0.01f);
        Frames(1, 0.5f);
        Assert.Equal(25, ViewX, 0.01f);
    }

    [Fact]
    public void DeletingACoveredCinecameraChangesNothing()
    {
        var covered = new Cinecamera(_runtime, "Covered", new Vector3(10, 0, 0));
        _ = new Cinecamera(_runtime, "Top", new Vector3(25, 0, 0));
        Frames();
        covered.Delete();
        Frames();
        // Compared without tolerance: the removal of the lower camera must not start a blend or
        // move the view at all.
        Assert.Equal(25, ViewX);
    }

    [Fact]
    public void CinecameraBlendsBackWhenItIsDeletedSmoothly()
    {
        var cinecamera = new Cinecamera(_runtime, "Far away", new Vector3(25, 0, 0));
        Frames();
        // The smooth deletion goes from 25 back to the game camera at 0 within a second, passing
        // 12.5 halfway.
        cinecamera.Delete(LerpMode.Smooth);
        Frames(1, 0.5f);
        Assert.Equal(12.5f, ViewX, 0.01f);
        Frames(1, 0.5f);
        Assert.Equal(0, ViewX, 0.01f);
    }

    [Fact]
    public void CinecameraCutsBackWhenItsScopeIsDeleted()
    {
        var area = new EmptyScope();
        _ = new Cinecamera(area, "Far away", new Vector3(10, 0, 0));
        Frames();
        Assert.Equal(10, ViewX);
        // The cinecamera is not deleted directly; it goes with the scope that owns it, and the
        // view returns without a blend.
        area.Delete();
        Frames();
        Assert.Equal(0, ViewX);
        // The game camera's own virtual camera must be on top of the stack again.
        Assert.Same(GameCamera.Cinecamera.VirtualCamera, GameCamera.CameraStack!.Peek());
    }

    [Fact]
    public void GameCameraStartsAnewAfterItsRuntimeIsDeleted()
    {
        _runtime.Delete();
        // Deleting the runtime clears the static stack; the new GameCamera below has to set it up
        // again.
        Assert.Null(GameCamera.CameraStack);
        Frames();
        var runtime = new EmptyScope();
        RuntimeInstance.SetRuntime(runtime);
        _ = new GameCamera(_player.Transform);
        _ = new Cinecamera(runtime, "Far away", new Vector3(10, 0, 0));
        Frames(3);
        Assert.Equal(10, ViewX);
        // A second start must not leave more than one rig on the render object.
        Assert.Single(GameCamera.VirtualCameraRender.SceneObject.GetAll<CameraRig>());
    }

    [Theory]
    [InlineData(CameraMode.Fixed, 1, 2, 3, 1, 2, 3)]
    [InlineData(CameraMode.FollowPlayer, 4, 0.8f, -10, 8, 0.8f, -10)]
    [InlineData(CameraMode.Pivot, 1, 2, 3, 1, 2, 3)]
    [InlineData(CameraMode.Path, 4, 5, 0, 6, 5, 0)]
    [InlineData(CameraMode.FollowTransform, 1, 2, 3, 5, 2, 3)]
    public void CinecameraFollowsThePlayerAccordingToItsMode(CameraMode mode, float x, float y, float z, float laterX, float laterY, float laterZ)
    {
        // The player stands at x = 4 and later at 8. Fixed and Pivot stay in place, FollowPlayer
        // takes over x and keeps 10 behind, and FollowTransform keeps its first offset of 1 - 4 =
        // -3, which gives 5. Path runs between cameras A and B, so 8 is held at B's 6.
        _player.Transform.Position = new Vector3(4, 0, 0);
        var record = Record(mode, new Vector3(1, 2, 3));
        record.FollowDistance = 10;
        record.CameraA = Record(CameraMode.Fixed, new Vector3(0, 5, 0));
        record.CameraB = Record(CameraMode.Fixed, new Vector3(6, 5, 0));
        GameCamera.Cinecamera.SetCamera(record, LerpMode.Snap, _player.Transform);
        Frames();
        Assert.Equal(new Vector3(x, y, z), GameCamera.VirtualCameraRender.Transform.Position);

        _player.Transform.Position = new Vector3(8, 0, 0);
        Frames();
        Assert.Equal(new Vector3(laterX, laterY, laterZ), GameCamera.VirtualCameraRender.Transform.Position);
    }

    [Fact]
    public void CinecameraOnAPivotTurnsToThePlayer()
    {
        var record = Record(CameraMode.Pivot, new Vector3(1, 2, 3));
        GameCamera.Cinecamera.SetCamera(record, LerpMode.Snap, _player.Transform);
        // The player moves after the camera was set, so the turn has to come from following and
        // not from SetCamera.
        _player.Transform.Position = new Vector3(8, 0, 0);
        Frames();
        var towardsPlayer = Vector3.Normalize(_camera.LookAtPosition - record.Position);
        // The dot product of two unit vectors is 1 when they point the same way.
        Assert.Equal(1, Vector3.Dot(GameCamera.VirtualCameraRender.Transform.Forward, towardsPlayer), 0.001f);
    }

    [Fact]
    public void CinecameraTakesItsLensFromItsRecordUpToTheFarthestPlane()
    {
        const float FarthestPlane = 400;
        var record = Record(CameraMode.Fixed, Vector3.Zero);
        // Asks for 401, one more than the limit, and must get 400; the near plane and the field of
        // view are taken over unchanged.
        record.ClippingPlanes = new Vector2(0.5f, FarthestPlane + 1);
        GameCamera.Cinecamera.SetCamera(record, LerpMode.Snap);
        Frames();
        Assert.Equal(record.Fov, GameCamera.VirtualCameraRender.FieldOfView);
        Assert.Equal(0.5f, GameCamera.VirtualCameraRender.NearPlane);
        Assert.Equal(FarthestPlane, GameCamera.VirtualCameraRender.FarPlane);
    }

    [Fact]
    public void GameCameraReturnsToItsDefaultWhileThePlayerWalks()
    {
        _camera.SetDefaultCamera(Record(CameraMode.FollowPlayer, Vector3.Zero));
        _camera.RevertToDefaultCameraForArea(LerpMode.Smooth);
        // Thirty frames of 0.05 seconds outlast the blend of one second. The camera still counts
        // as moving in the twentieth frame (i = 19), at 1.0 seconds, and no longer in the next.
        for (var i = 0; i < 30; i++)
        {
            Frames(1, 0.05f);
            _player.Transform.Position += Vector3.UnitX;
            Assert.Equal(i < 20, GameCamera.Cinecamera.IsMoving);
        }

        // The player's last step comes after the last frame of the loop, so the camera needs one
        // more update to reach 30.
        Frames();
        Assert.Equal(30, ViewX);
    }

    [Fact]
    public void GameCameraCancelsATransitionWhenItSnapsBackToItsDefault()
    {
        _camera.SetDefaultCamera(Record(CameraMode.FollowPlayer, Vector3.Zero));
        var transition = GameCamera.Cinecamera.SetCamera(Record(CameraMode.Fixed, new Vector3(-10, 0, 0)), LerpMode.Smooth);
        // Leaves the transition unfinished, so that the snap has something to cancel. The view
        // must then be at the player's x of 0, not on its way to -10.
        Frames(3);
        _camera.RevertToDefaultCameraForArea(LerpMode.Snap);
        Frames();
        Assert.True(transition.IsDeleted);
        Assert.False(GameCamera.Cinecamera.InTransition);
        Assert.Equal(0, ViewX);
    }

    [Fact]
    public void ScreenPulseReplacesAScreenShakeAndRestoresTheFieldOfView()
    {
        var camera = GameCamera.Cinecamera;
        var fieldOfView = camera.FieldOfView;
        var shake = camera.ScreenShake(0.5f, 4, 0.2f);
        Frames(3);
        // The lower bound proves that the camera shakes at all; the upper one holds it near the
        // strength of 0.5.
        Assert.InRange(Vector3.Distance(camera.Position, Vector3.Zero), 0.001f, 0.51f);
        var pulse = camera.ScreenPulse();
        // Starting the pulse deletes the running shake at once, before another frame.
        Assert.True(shake.IsDeleted);
        Frames(3);
        Assert.InRange(camera.FieldOfView, fieldOfView - 0.76f, fieldOfView - 0.1f);
        // Breaks the pulse off halfway; the field of view must still return to exactly its former
        // value.
        camera.ClearMoveTweens();
        Frames(10);
        Assert.True(pulse.IsDeleted);
        Assert.Equal(fieldOfView, camera.FieldOfView);
    }

    /// <summary>
    /// Builds the record that the tests vary. The lens values are the same for each mode, so just
    /// mode and position differ unless a test changes more.
    /// </summary>
    private static RuntimeObjectCamera Record(CameraMode mode, Vector3 position) => new()
    {
        Mode = mode,
        Transform = new GeTransform(position),
        Fov = 50,
        ClippingPlanes = new Vector2(0.3f, 100),
    };
}
