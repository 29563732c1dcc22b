/*
 * Checks how a camera rig chooses and blends virtual cameras onto a real camera, and what blend
 * curves and group framing compute. The rig tests build virtual cameras with Shot, change the rig
 * or the scene, and then step the host, because the real camera follows only when a frame runs.
 * AssertShown then compares the real camera with the virtual one it should copy. The framing test
 * moves a shot directly first, and then measures the group through the real camera with
 * MeasureInView.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Cinecameras;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Animation;

public sealed class CameraRigTests : EngineTest
{
    private readonly Camera _camera;
    private readonly CameraRig _rig;

    /// <summary>
    /// xUnit creates a new instance for each test and for each row of a theory, so each starts with
    /// its own camera and rig.
    /// </summary>
    public CameraRigTests()
    {
        _camera = new SceneObject("MainCamera").Add<Camera>();
        _rig = _camera.SceneObject.Add<CameraRig>();
    }

    [Fact]
    public void CameraRigTakesOverPositionRotationAndLensOfTheOverridingCamera()
    {
        var parent = new SceneObject("parent");
        var from = Shot(new Vector3(0.1f, 0.2f, 0.3f), 47.3f, 41);
        var to = Shot(new Vector3(-17.123456f, 3.3333333f, 99.987654f), 211.777f, 33.3f);
        to.Transform.SetParent(parent.Transform);
        to.SceneObject.Active = false;
        // Null asks for a new override, and the returned id lets the later calls change the weight
        // of the same one. At weight 0 only the first camera counts.
        var id = _rig.SetOverride(null, from, to, 0);
        Host.Step();
        AssertShown(from);
        _rig.SetOverride(id, from, to, 0.5f);
        Host.Step();
        Assert.Equal((from.Transform.Position + to.Transform.Position) / 2, _camera.Transform.Position);
        // Half way between 41 and 33.3 is 37.15.
        Assert.Equal(37.15f, _camera.FieldOfView, 3);
        // An inactive virtual camera can be shown too, and blending has not moved it.
        _rig.SetOverride(id, from, to, 1);
        Host.Step();
        AssertShown(to);
        Assert.Equal(new Vector3(-17.123456f, 3.3333333f, 99.987654f), _camera.Transform.Position);
    }

    [Fact]
    public void CameraRigWithoutOverrideShowsTheNewestActiveCamera()
    {
        // With a cut, each change is complete after a single step, so the exact comparisons can
        // follow at once.
        _rig.DefaultBlend = new CameraBlend(BlendStyle.Cut, 0);
        var first = Shot(Vector3.One, 0, 60);
        var second = Shot(Vector3.Zero, 90, 50);
        Host.Step();
        AssertShown(second);
        // At full weight the override shows the older camera although the newer one is still
        // active. Releasing it gives the view back to the newest.
        var id = _rig.SetOverride(null, null, first, 1);
        Host.Step();
        AssertShown(first);
        _rig.ReleaseOverride(id);
        Host.Step();
        AssertShown(second);
        second.SceneObject.Active = false;
        Host.Step();
        AssertShown(first);
    }

    [Fact]
    public void CustomCameraBlendIsUsedInOneDirectionOnly()
    {
        _rig.DefaultBlend = new CameraBlend(BlendStyle.Cut, 0);
        var first = Shot(Vector3.Zero, 0, 60);
        var second = Shot(Vector3.UnitX, 0, 60);
        first.SceneObject.Name = "First";
        second.SceneObject.Name = "Second";
        second.SceneObject.Active = false;
        // The camera to blend to comes first and the one to blend from comes last. Only the way
        // from First to Second eases; the way back falls to the default cut.
        _rig.SetCustomBlend("Second", BlendStyle.EaseInOut, 1, "First");
        Host.Step();
        AssertShown(first);

        second.SceneObject.Active = true;
        Step(5);
        // X is 0 at First and 1 at Second, so a value in between proves that the blend is under
        // way. A cut would already give 1.
        Assert.InRange(_camera.Transform.Position.X, 0.01f, 0.5f);
        second.SceneObject.Active = false;
        Host.Step();
        AssertShown(first);
    }

    [Fact]
    public void CameraBlendWeightGoesFromZeroToOne()
    {
        foreach (var style in Enum.GetValues<BlendStyle>().Except([BlendStyle.Cut]))
        {
            var blend = new CameraBlend(style, 3);
            // The argument is a fraction of the blend, not a time: with a length of 3 the weight
            // is already full at 1, and it stays there beyond.
            Assert.Equal(0, blend.WeightAt(0));
            Assert.Equal(1, blend.WeightAt(1));
            Assert.Equal(1, blend.WeightAt(3));
            Assert.InRange(blend.WeightAt(0.5f), 0.1f, 0.9f);
        }

        Assert.Equal(1, new CameraBlend(BlendStyle.Cut, 0).WeightAt(0));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(5, 1)]
    [InlineData(1, 5)]
    [InlineData(3, 30)]
    public void GroupFramingFillsItsShareOfTheView(int count, float leastDistance)
    {
        var group = CreateGroup(count);
        var shot = Shot(new Vector3(3, 4, -12), 0, 40);
        shot.LookAt = group.Transform;
        shot.Framing = new GroupFraming { MinDistance = leastDistance };
        // After so long a time each update completes its move. The second one starts from the new position.
        shot.UpdateState(Vector3.UnitY, 1000);
        shot.UpdateState(Vector3.UnitY, 1000);
        var settled = shot.Transform.Position;
        // These frames bring the shot to the real camera, which MeasureInView reads, and show that
        // the settled position does not drift.
        Step(30);

        AssertNear(settled, shot.Transform.Position, within: 0.01f);
        Assert.True(Vector3.Distance(group.Centre, settled) >= leastDistance - 0.01f);
        var size = MeasureInView(group);
        // The group need not have the proportions of the view, so only its larger side has to
        // match the share.
        Assert.Equal(shot.Framing.Size, Math.Max(size.X, size.Y), 2);
    }

    private static TargetGroup CreateGroup(int count)
    {
        var group = new SceneObject("group").Add<TargetGroup>();
        group.CentreMode = GroupCentre.Average;
        for (var i = 0; i < count; i++)
        {
            var target = new SceneObject("target").Transform;
            // Three targets get X 0, 1.2 and 2.4 and Z 0, 1 and 0, so the group has depth as well
            // as width.
            target.Position = new Vector3(i * 1.2f, 0.5f, i % 2);
            group.Targets.Add(new GroupTarget(target, Weight: 1, Radius: 0.5f));
        }

        return group;
    }

    private static VirtualCamera Shot(Vector3 position, float yaw, float fieldOfView)
    {
        var shot = new SceneObject("shot").Add<VirtualCamera>();
        shot.Transform.Position = position;
        shot.Transform.Euler = new Vector3(12, yaw, 0);
        shot.Lens.FieldOfView = fieldOfView;
        shot.Lens.NearPlane = 0.5f;
        return shot;
    }

    /// <summary>Returns the size of a group on the screen, as fractions of the view.</summary>
    private Vector3 MeasureInView(TargetGroup group)
    {
        // The box starts inside out, so that the first point added sets both corners.
        var box = new Bounds(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
        foreach (var target in group.Targets)
        {
            // The camera's own axes are used because a radius seen from the front extends along
            // them, whatever way the camera is turned.
            foreach (var side in new[] { _camera.Transform.Right, _camera.Transform.Up })
            {
                box = box.With(_camera.WorldToViewport(target.Transform.Position + side * target.Radius));
                box = box.With(_camera.WorldToViewport(target.Transform.Position - side * target.Radius));
            }
        }

        return box.Size;
    }

    private void AssertShown(VirtualCamera shot)
    {
        // Nothing here has a tolerance: the camera must take the values over exactly.
        Assert.Equal(shot.Transform.Position, _camera.Transform.Position);
        Assert.Equal(shot.Transform.Rotation, _camera.Transform.Rotation);
        Assert.Equal(shot.Lens.FieldOfView, _camera.FieldOfView);
        Assert.Equal(shot.Lens.NearPlane, _camera.NearPlane);
    }
}
