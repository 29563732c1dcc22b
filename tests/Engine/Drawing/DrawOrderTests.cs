using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class DrawOrderTests : EngineTest
{
    private readonly RecordingDevice _device;

    public DrawOrderTests()
    {
        _device = (RecordingDevice)DrawingModule.Current.Device;
        _device.IsRecording = true;
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.Transform.Position = new Vector3(0, 0, -10);
    }

    /// <param name="expected">The names in the order in which they are drawn.</param>
    /// <param name="objects">Each object as NAME:QUEUE:SORTING ORDER:Z. Queues up to 2500 are opaque, and drawn before the sky.</param>
    [Theory]
    [InlineData("sky far near", "near:3000:0:1", "far:3000:0:5")]
    [InlineData("sky near far", "near:3000:0:1", "far:3000:1:5")]
    [InlineData("sky first second", "first:3000:0:2", "second:3000:0:2")]
    [InlineData("sky low high", "high:3100:0:5", "low:3000:0:1")]
    [InlineData("sky under over", "over:3000:2:5", "under:3100:-1:1")]
    public void TransparentMeshesAreDrawnBySortingOrderThenQueueThenDistance(string expected, params string[] objects) => AssertDrawOrder(expected, objects);

    /// <inheritdoc cref="TransparentMeshesAreDrawnBySortingOrderThenQueueThenDistance"/>
    [Theory]
    [InlineData("solid sky sprite", "sprite:3000:-5:9", "solid:2000:7:1")]
    [InlineData("board picture sky", "picture:1001:0:1", "board:1000:0:2")]
    public void OpaqueQueuesAreDrawnInOrderBeforeTheSky(string expected, params string[] objects) => AssertDrawOrder(expected, objects);

    /// <summary>Draws a ball of radius 2, of which half is in view at x = 8.5.</summary>
    [Theory]
    [InlineData(0, 1, 0.3f, 0.45f)]
    [InlineData(0, -1, 0.3f, 0.45f)]
    [InlineData(8.5f, 1, 0.1f, 0.3f)]
    public void TrianglesThatFaceAwayOrLieOutsideTheViewAreNotDrawn(float x, float mirror, float leastShare, float mostShare)
    {
        var ball = new SceneObject("Ball").Add<MeshRenderer>();
        ball.SharedMesh = Shapes.Ball();
        ball.SharedMaterial = new Material(Shader.Find("VaskelShader")!, "ball");
        ball.Transform.Position = new Vector3(x, 0, 0);
        ball.Transform.LocalScale = new Vector3(4 * mirror, 4, 4);
        Host.Step();

        var drawnTriangles = _device.Draws.Single(static draw => draw.Material == "ball").Triangles;
        var allTriangles = ball.SharedMesh.Triangles[0].Length / 3f;
        Assert.InRange(drawnTriangles / allTriangles, leastShare, mostShare);
    }

    [Fact]
    public void OpaqueMeshesAreDrawnFromNearToFarWithTheTerrainLast()
    {
        CreateOpaqueMesh("terrain", 0).Transform.LocalScale = new Vector3(50);
        CreateOpaqueMesh("wall", 1).Transform.LocalScale = new Vector3(6);
        CreateOpaqueMesh("far", 9);
        CreateOpaqueMesh("near", 2);
        Host.Step();

        Assert.Equal("near far wall terrain sky", DrawnNames());
    }

    [Fact]
    public void CameraDrawsOnlyVisibleMeshesOfItsLayers()
    {
        CreateOpaqueMesh("seen", 0);
        CreateOpaqueMesh("behind", -20);
        CreateOpaqueMesh("hidden", 0).SceneObject.Active = false;
        CreateOpaqueMesh("other layer", 0).SceneObject.Layer = 5;
        SceneObject.AllOf<Camera>()[0].LayerMask = ~(1 << 5);
        Host.Step();

        Assert.Equal("seen sky", DrawnNames());
    }

    [Fact]
    public void EmptySpriteStartsAtTheFirstVertexOfTheSpriteThatFollowsIt()
    {
        var list = new DrawList();
        var material = new Material(Shader.Find("SpriteShader")!, "sprite");
        list.AddTriangles(3, material, null, new DrawOrder(1, 3000, 0));
        list.AddTriangles(0, material, null, new DrawOrder(0, 3000, 0));
        list.Sort();
        Assert.Equal([0, 0], new[] { list.Sorted(0).FirstVertex, list.Sorted(1).FirstVertex });
    }

    private void AssertDrawOrder(string expected, string[] objects)
    {
        foreach (var description in objects)
            CreateMesh(description.Split(':'));
        Host.Step();

        Assert.Equal(expected, DrawnNames());
    }

    private string DrawnNames() => string.Join(' ', _device.Draws.Select(static draw => draw.Geometry == "sky" ? "sky" : draw.Material));

    private static void CreateMesh(string[] description)
    {
        var material = new Material(Shader.Find("SpriteShader")!, description[0]) { Queue = int.Parse(description[1]) };
        CreateMesh(material, float.Parse(description[3])).SortingOrder = int.Parse(description[2]);
    }

    private static MeshRenderer CreateOpaqueMesh(string name, float z) => CreateMesh(new Material(Shader.Find("Unlit")!, name), z);

    private static MeshRenderer CreateMesh(Material material, float z)
    {
        var sceneObject = new SceneObject(material.Name);
        sceneObject.Transform.Position = new Vector3(0, 0, z);
        var renderer = sceneObject.Add<MeshRenderer>();
        renderer.SharedMesh = Shapes.Quad();
        renderer.SharedMaterial = material;
        return renderer;
    }
}
