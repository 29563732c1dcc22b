/*
 * Checks shadows by rendering a small scene and reading pixels back from the camera's target
 * texture. The constructor sets up a camera that looks down at a large ground, and a sun whose
 * direction makes shadow positions easy to compute. Tests place balls, run frames and ask
 * IsShadowed about points on the ground. How many frames they run matters: after SettlingFrames a
 * mesh counts as static, while after a single step it is still handled as moving.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

/// <summary>Tests shadows, mostly of meshes that have stood still long enough to be in the static shadow map.</summary>
public sealed class ShadowTests : EngineTest
{
    /// <summary>
    /// Must be at least the number of frames for which a mesh has to stand still before it counts
    /// as static; otherwise these tests would only cover moving meshes.
    /// </summary>
    private const int SettlingFrames = 15;

    private readonly Camera _camera;
    private readonly Light _sun;

    public ShadowTests() : base(new EngineOptions { HasWindow = true, UsesVerticalSync = false, Width = 80, Height = 80 })
    {
        _camera = new SceneObject("Camera").Add<Camera>();
        _sun = new SceneObject("Sun").Add<Light>();
        _camera.Target = new RenderTexture(80, 80);
        _camera.Transform.Position = new Vector3(0, 10, -6);
        _camera.Transform.Rotation = Rotations.FromEuler(60, 0, 0);
        // The sun shines at 45 degrees along x, so a shadow falls as far beside a mesh as the mesh is above the ground.
        _sun.Transform.Rotation = Rotations.FromEuler(45, 90, 0);
        // Reaches 100 units to each side, so that the ground still lies under the ball at z 60.
        var ground = CreateMesh(Shapes.Quad(), Vector3.Zero, size: 200);
        ground.Transform.Rotation = Rotations.FromEuler(90, 0, 0);
    }

    [Theory]
    [InlineData("moves")]
    [InlineData("moves with its parent")]
    [InlineData("is switched off")]
    [InlineData("is destroyed")]
    [InlineData("turns transparent")]
    [InlineData("loses its mesh")]
    [InlineData("changes to a hidden layer")]
    public void ShadowIsRemovedWhenItsMeshChangesWithoutHarmToItsNeighbour(string change)
    {
        var parent = new SceneObject("Parent").Transform;
        var ball = CreateBall(new Vector3(-3, 3, 0));
        ball.Transform.SetParent(parent, keepWorld: true);
        // The balls have a radius of 0.8, so this one's shadow covers z 0.6 to 2.2 and the first
        // one's z -0.8 to 0.8. The origin therefore belongs to the first ball alone, and z 0.9 to
        // the neighbour alone.
        CreateBall(new Vector3(-3, 3, 1.4f));
        Step(SettlingFrames);
        Assert.True(IsShadowed(Vector3.Zero));

        ApplyChange(change, ball);
        Step(1);

        Assert.False(IsShadowed(Vector3.Zero));
        Assert.True(IsShadowed(new Vector3(0, 0, 0.9f)));
        // Only the two moving cases take the shadow along, by 3 units to z -3.
        Assert.Equal(change.StartsWith("moves"), IsShadowed(new Vector3(0, 0, -3)));
    }

    [Fact]
    public void ShadowsFollowTheSunAndTheCamera()
    {
        CreateBall(new Vector3(-3, 3, 0));
        CreateBall(new Vector3(3, 3, 60));
        Step(SettlingFrames);

        // The sun now shines towards negative x. The first shadow leaves the origin for x -6, and
        // that of the ball at (3, 3, 60) falls on x 0.
        _sun.Transform.Rotation = Rotations.FromEuler(45, -90, 0);
        Step(3);
        Assert.False(IsShadowed(Vector3.Zero));

        _camera.Transform.Position += new Vector3(0, 0, 60);
        Step(1);
        Assert.True(IsShadowed(new Vector3(0, 0, 60)));
    }

    [Fact]
    public void MovingMeshOutsideTheViewCastsItsShadowIntoIt()
    {
        // The shadow falls 8 units along x, onto the origin.
        CreateBall(new Vector3(-8, 8, 0));
        // A new mesh counts as moving until it has stood still for some frames.
        Step(1);

        Assert.True(IsShadowed(Vector3.Zero));
    }

    [Theory]
    [InlineData(-4.5f)]
    [InlineData(0)]
    [InlineData(6)]
    public void ShadowFallsOnASmallMesh(float z)
    {
        var tile = CreateMesh(Shapes.Quad(), new Vector3(0, 0.1f, z), size: 1);
        tile.Transform.Rotation = Rotations.FromEuler(90, 0, 0);
        _camera.FieldOfView = 90;
        // The ball hangs 3 units above the tile, not above the ground, so its shadow meets the
        // tile's centre at x 0.
        CreateBall(new Vector3(-3, 3.1f, z));
        Step(1);

        Assert.True(IsShadowed(new Vector3(0, 0.1f, z)));
    }

    [Fact]
    public void ShadowFollowsAMovingMesh()
    {
        var ball = CreateBall(new Vector3(-3, 3, -2));
        Step(SettlingFrames);
        // 20 steps of 0.2 bring the ball from z -2 to z 2, where its shadow covers z 1.2 to 2.8.
        for (var i = 0; i < 20; i++)
        {
            ball.Transform.Position += new Vector3(0, 0, 0.2f);
            Step(1);
        }

        Assert.True(IsShadowed(new Vector3(0, 0, 2)));
        // Catches a shadow that lags: 5 frames late it would be centred on z 1 and reach down to z
        // 0.2.
        Assert.False(IsShadowed(new Vector3(0, 0, 0.4f)));
        Assert.False(IsShadowed(new Vector3(0, 0, -2)));
    }

    [Fact]
    public void ShadowFollowsAnAnimatedMeshBeyondItsBounds()
    {
        var mesh = new Mesh(Shapes.Ball()) { BindPoses = [Matrix4x4.Identity] };
        // Ties all vertices fully to bone 0, so the bone alone decides where the ball appears.
        mesh.BoneWeights = [.. mesh.Positions.Select(static _ => new BoneWeight(0, 1))];
        var figure = new SceneObject("Figure").Add<SkinnedMeshRenderer>();
        figure.Transform.Position = new Vector3(-3, 3, -3);
        var bone = new SceneObject("Bone").Transform;
        bone.SetParent(figure.Transform, keepWorld: false);
        bone.LocalScale = new Vector3(1.6f);
        figure.SharedMesh = mesh;
        figure.SharedMaterial = new Material(Shader.Find("VaskelShader")!);
        figure.Bones = [bone];
        Step(SettlingFrames);

        // Only the bone moves, to z 0 and later to z 3, while the renderer's own transform stays
        // at z -3. Shadow culling that relied on the resting bounds would lose the mesh.
        bone.Position += new Vector3(0, 0, 3);
        Step(1);
        Assert.True(IsShadowed(Vector3.Zero));

        bone.Position += new Vector3(0, 0, 3);
        Step(1);
        Assert.False(IsShadowed(Vector3.Zero));
    }

    [Theory]
    [InlineData(8, 7, 60, 30)]
    [InlineData(8, 0, 30, 30)]
    [InlineData(-7.5f, 0, 60, 90)]
    public void ShadowIsDrawnInTheFrameInWhichItComesIntoView(float z, float cameraMove, float pitch, float fieldOfView)
    {
        var shadow = new Vector3(0, 0, z);
        CreateBall(new Vector3(-3, 3, z));
        _camera.FieldOfView = 30;
        Step(SettlingFrames);
        // Makes sure that the shadow starts out of view. With a pitch of 60 and a field of view of
        // 30 degrees, the camera sees the ground from about z -3.3 to z 4, so both 8 and -7.5 lie
        // outside.
        Assert.False(_camera.WorldToScreen(shadow).Y is > 0 and < 80);

        _camera.Transform.Position += new Vector3(0, 0, cameraMove);
        _camera.Transform.Rotation = Rotations.FromEuler(pitch, 0, 0);
        _camera.FieldOfView = fieldOfView;
        // A single frame has to suffice. The rows bring the point into view by moving, by tilting
        // and by widening the view: the last one sees from about z -8.7 on.
        Step(1);

        Assert.True(IsShadowed(shadow));
    }

    [Fact]
    public void ClosedSceneIsFreedAlthoughNoCameraShowsShadowsAnyMore()
    {
        var meshes = ShowAndCloseScene();
        Step(2);
        // The test holds only weak references, so a mesh survives this collection only if
        // something else still refers to it.
        GC.Collect();
        Assert.DoesNotContain(meshes, static mesh => mesh.IsAlive);
    }

    /// <summary>Shows a static and a moving ball, and destroys them together with the camera.</summary>
    // If this was inlined, the test's own variables could keep the meshes alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference[] ShowAndCloseScene()
    {
        var still = CreateBall(new Vector3(-3, 3, 0));
        Step(SettlingFrames);
        // Created after the settling, so that one mesh is static and the other still counts as
        // moving when the scene closes.
        var moving = CreateBall(new Vector3(-3, 3, 2));
        Step(1);
        WeakReference[] meshes = [new(still.SharedMesh), new(moving.SharedMesh)];
        still.SceneObject.Destroy();
        moving.SceneObject.Destroy();
        _camera.SceneObject.Destroy();
        return meshes;
    }

    private void ApplyChange(string change, MeshRenderer ball)
    {
        var movement = new Vector3(0, 0, -3);
        switch (change)
        {
            case "moves":
                ball.Transform.Position += movement;
                break;
            case "moves with its parent":
                ball.Transform.Parent!.Position += movement;
                break;
            case "is switched off":
                ball.Enabled = false;
                break;
            case "is destroyed":
                ball.SceneObject.Destroy();
                break;
            case "turns transparent":
                // CreateMesh gives each mesh its own material, so the neighbour stays opaque.
                ball.SharedMaterial!.Queue = 3000;
                break;
            case "loses its mesh":
                ball.SharedMesh = null;
                break;
            // Takes the hidden layer, but also any name without a case above, so a new name needs
            // its own case.
            default:
                ball.SceneObject.Layer = 5;
                _camera.LayerMask = ~(1 << 5);
                break;
        }
    }

    /// <summary>
    /// Compares the point with ground 2.5 units further along x, which a ball's shadow, about 1.1
    /// units long to each side of its centre, doesn't reach. Both points must be in view, and the
    /// second one must be lit.
    /// </summary>
    private bool IsShadowed(Vector3 ground) => BrightnessAt(ground) < BrightnessAt(ground + new Vector3(2.5f, 0, 0)) - 0.1f;

    private float BrightnessAt(Vector3 point)
    {
        var pixel = _camera.WorldToScreen(point);
        return _camera.Target!.GetPixel((int)pixel.X, (int)pixel.Y).G;
    }

    private static MeshRenderer CreateBall(Vector3 position) => CreateMesh(Shapes.Ball(), position, size: 1.6f);

    private static MeshRenderer CreateMesh(Mesh mesh, Vector3 position, float size)
    {
        var renderer = new SceneObject("Mesh").Add<MeshRenderer>();
        renderer.SharedMesh = mesh;
        renderer.SharedMaterial = new Material(Shader.Find("VaskelShader")!);
        renderer.Transform.Position = position;
        renderer.Transform.LocalScale = new Vector3(size);
        return renderer;
    }
}
