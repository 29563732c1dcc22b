/*
 * Writes small JSON models, rigs, figures and portraits into a temporary content folder, builds
 * them with the real steps, mounts the result and loads it the way the game does. The checks then
 * measure geometry: volumes, areas, borders, skinned positions and pixels, with tolerances because
 * curved shapes become flat triangles. The constructor writes the palette and rig that the tests
 * share, each test adds its own sources, and only then may it mount, since the build reads what is
 * in the folder at that time. Faulty sources are built without mounting, and their problems are
 * read instead.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Models;
using Xunit;

namespace Tests.Models;

/// <summary>Tests the meshes, figures and portraits that the content builder makes from model sources.</summary>
public sealed class ModelTests : EngineTest
{
    private const string Rig = """
        { "joints": { "hips": "Rig/Hips", "handL": "@hips/HandL", "handR": "@hips/HandR" },
          "rest": { "hips": [0, 0.5, 0], "handL": [-0.6, 0.5, 0], "handR": [0.6, 0.5, 0] } }
        """;

    private static readonly IContentStep[] Steps = [new ModelStep(), new PaletteStep(), new FigureStep(), new GroupStep(), new PortraitStep()];

    private readonly ContentFolder _content = new();

    public ModelTests()
    {
        _content.Write("models/Scenery.palette.json", """{ "colours": { "red": "#FF0000", "white": "#FFFFFF00" } }""");
        _content.Write("animation/rigs/Toy.json", Rig);
    }

    [Fact]
    public void ModelShapesBecomeAClosedSurfaceThatFacesOutwards()
    {
        // A ball of radius 1, flattened to half its height, should measure 2 by 1 by 2. It sits
        // away from the origin so that the volume sum below can't depend on its place.
        var mesh = BuildMesh("Egg", """
            { "stands": false, "parts": { "Egg": { "colour": "red", "grid": 0.1, "triangles": 200,
                "shapes": [ ["ball", [0, 2, 0], 1, { "stretch": [1, 0.5, 1] }] ] } } }
            """);
        // The index list has three entries per triangle. The budget of 200 is an upper limit, and
        // the lower limit catches a mesh that was simplified far too much.
        Assert.InRange(mesh.Triangles[0].Length / 3, 100, 200);
        Assert.Equal(new Vector3(2, 1, 2), mesh.Bounds.Size, static (a, b) => Vector3.Distance(a, b) < 0.06f);
        // In a closed surface, the signed volumes below all triangles add up to the volume of the solid.
        var volume = 0f;
        foreach (var corners in mesh.Triangles[0].Chunk(3))
        {
            var a = mesh.Positions[corners[0]];
            var b = mesh.Positions[corners[1]];
            var c = mesh.Positions[corners[2]];
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            // The stored normal must point to the same side as the winding of the corners, or
            // light and visibility would disagree.
            Assert.True(Vector3.Dot(mesh.Normals[corners[0]], Vector3.Cross(b - a, c - a)) > 0);
        }

        // A ball of radius 1 has 4π/3, and the stretch halves it to about 2.09. The sign counts
        // too: a surface wound inwards would give -2.09.
        Assert.Equal(MathF.PI * 4 / 3 * 0.5f, volume, 0.15f);
    }

    /// <summary>
    /// The volumes follow from the shapes. The block has 2 × 1 × 3 = 6, less about 0.03 for its
    /// bevelled edges; its 44 triangles are 12 for the faces, 24 for the edges and 8 for the
    /// corners. The drum is near 2π, and the limb, 3 long with radius 0.2 and round ends, near
    /// 0.41.
    /// </summary>
    [Theory]
    [InlineData("""["block", [0, 2, 0], [2, 1, 3], { "round": 0.05, "turn": [0, 30, 10] }]""", 44, 5.97f)]
    [InlineData("""["drum", [0, 2, 0], 1, 2, { "turn": [90, 0, 0] }]""", 200, 6.2f)]
    [InlineData("""["ring", [0, 2, 0], 1, 0.2]""", 300, 0.65f)]
    [InlineData("""["limb", [0, 2, 0], 0.2, [1, 4, 2], 0.2]""", 200, 0.4f)]
    public void ModelShapeThatTouchesNoOtherBecomesARegularSolid(string shape, int budget, float volume)
    {
        // A grid of 1 is far too coarse for a limb or ring 0.2 thick, so a volume this close shows
        // that such a lone shape is not sampled on the grid.
        var mesh = BuildMesh("Built", $$"""
            { "stands": false, "parts": { "Built": { "colour": "red", "grid": 1, "triangles": {{budget}}, "shapes": [{{shape}}] } } }
            """);
        var triangles = mesh.Triangles[0].Chunk(3).Select(corners => corners.Select(corner => mesh.Positions[corner]).ToArray()).ToList();

        // Twelve triangles are the fewest that a box can have.
        Assert.InRange(triangles.Count, 12, budget);
        Assert.Equal(volume, triangles.Sum(static corners => Vector3.Dot(corners[0], Vector3.Cross(corners[1], corners[2])) / 6), volume * 0.04f);
    }

    [Fact]
    public void ModelPathKeepsItsOutlineAndFacesUpwards()
    {
        var mesh = BuildMesh("Path", """
            { "sheets": { "Path": { "colour": "white", "height": 0.1, "soft": 0, "shapes": [ ["way", [0, 0, 0], 1, [4, 0, 0], 1] ] } } }
            """);
        // The sheet is 0.1 high, so a triangle with all corners above 0.09 belongs to its top and
        // not to its sides.
        var top = mesh.Triangles[0].Chunk(3).Where(corners => corners.All(corner => mesh.Positions[corner].Y > 0.09f)).ToArray();
        // The Y part of the cross product is twice the area seen from above, and it is negative
        // for a triangle that faces down. A flipped triangle would thus lower the sum.
        var area = top.Sum(corners =>
            Vector3.Cross(mesh.Positions[corners[1]] - mesh.Positions[corners[0]], mesh.Positions[corners[2]] - mesh.Positions[corners[0]]).Y / 2);
        // The way is 4 long and reaches 1 to either side, which gives 8, and its two half-round
        // ends add π.
        Assert.Equal(8 + MathF.PI, area, 0.15f);
    }

    [Fact]
    public void ModelPathWithAPictureHasNoLargeTriangles()
    {
        // This way is about 36 long (the root of 30² + 20²), so two plain triangles along it would
        // have edges of that length.
        _content.Write("models/Way.model.json", """
            { "sheets": { "Path": { "colour": "white", "height": 0.1, "soft": 0, "picture": "Stones", "shapes": [ ["way", [0, 0, 0], 1, [30, 0, 20], 1] ] } } }
            """);
        Mount();
        var path = ContentPack.Load<Mesh>("Models/Way/Path")!;
        // The limit itself is in DrawItem; asking it keeps this test in step with what the
        // renderer calls large.
        Assert.False(new DrawItem { LongestEdge = path.LongestEdge }.HasLargeTriangles, $"The longest edge has {path.LongestEdge} m.");
    }

    [Fact]
    public void ModelPartsOfTwoColoursMeetInOneLineAndLoseMostHiddenTriangles()
    {
        // Two balls of radius 1 with centres 1 apart cut each other in a circle in the plane X =
        // 0.5. Their grids differ, so their vertices would not meet there by chance.
        var mesh = BuildMesh("Pair", """
            { "stands": false, "parts": {
              "Red": { "colour": "red", "grid": 0.1, "triangles": 200, "shapes": [ ["ball", [0, 0, 0], 1] ] },
              "White": { "colour": "white", "grid": 0.08, "triangles": 150, "shapes": [ ["ball", [1, 0, 0], 1] ] } } }
            """);
        // Colours are told apart by their place in the palette texture. Only the red ball reaches
        // X < -0.9, as the white one begins at 0, so that vertex gives the U of red.
        var red = mesh.Uvs[Array.FindIndex(mesh.Positions, static position => position.X < -0.9f)].X;
        Assert.InRange(Border(true).Length, 8, 40);
        // Both colours must have the very same border points, or gaps would show between them.
        // Sorting by angle makes the two lists comparable whatever the order of the vertices.
        Assert.Equal(Border(true), Border(false));
        // Only a few hidden vertices remain: those of the one row of hidden triangles that prevents gaps at the border.
        Assert.InRange(mesh.Positions.Count(static position => position.Length() < 0.9f || Vector3.Distance(position, Vector3.UnitX) < 0.9f), 0, 12);

        bool IsRed(int vertex) => mesh.Uvs[vertex].X == red;

        // The vertices of one colour in the plane where the balls meet.
        Vector3[] Border(bool isRed) =>
        [
            .. mesh.Positions.Where((position, i) => IsRed(i) == isRed && MathF.Abs(position.X - 0.5f) < 0.001f)
                .Distinct().OrderBy(static position => MathF.Atan2(position.Y, position.Z)),
        ];
    }

    [Fact]
    public void FigureMeshMovesWithItsJoints()
    {
        // The limb is described for the left hand only; "both" mirrors it to the right, where the
        // test also looks for vertices.
        _content.Write("models/Arms.model.json", """
            { "rig": "Toy", "parts": { "Arms": { "colour": "red", "grid": 0.05,
                "shapes": [ ["limb", "hips", [0, 0.5, 0], 0.1, "handL", [-0.6, 0.5, 0], 0.1, { "both": true }] ] } } }
            """);
        _content.Write("models/Toy.figure.json", """{ "rig": "Toy", "models": { "Body/Arms": "Arms" } }""");
        Mount();
        var toy = ContentPack.Load<ObjectTemplate>("Models/Toy")!.Instantiate();
        var renderer = toy.Find("Body/Arms")!.Get<SkinnedMeshRenderer>()!;
        var mesh = renderer.SharedMesh!;
        // The limb's round end reaches from the hand at -0.6 to about -0.7, so a vertex beyond
        // -0.65 lies past the joint and follows mainly the hand.
        var left = Array.FindIndex(mesh.Positions, static position => position.X < -0.65f);
        var right = Array.FindIndex(mesh.Positions, static position => position.X > 0.65f);
        // In the rest pose, skinning must give back the mesh as it was built. This proves the bind
        // poses before a joint is moved.
        Assert.Equal(mesh.Positions[left], Posed(left), static (a, b) => Vector3.Distance(a, b) < 0.001f);

        toy.Find("Rig/Hips/HandL")!.Transform.LocalPosition += Vector3.UnitY;
        // The hand rises by 1, but the vertex may share its weight with the hips, so less than the
        // full rise is accepted. The right hand must not move at all.
        Assert.True(Posed(left).Y > mesh.Positions[left].Y + 0.45f);
        Assert.Equal(mesh.Positions[right], Posed(right), static (a, b) => Vector3.Distance(a, b) < 0.001f);

        // Does the skinning on the CPU: the vertex is moved by up to four bones, and the results
        // are added by weight.
        Vector3 Posed(int vertex)
        {
            var weight = mesh.BoneWeights[vertex];
            return MovedBy(weight.Bone0) * weight.Weight0 + MovedBy(weight.Bone1) * weight.Weight1
                + MovedBy(weight.Bone2) * weight.Weight2 + MovedBy(weight.Bone3) * weight.Weight3;

            // The order matters with these row vectors: the bind pose first takes the vertex into
            // the space of the bone, then the bone's current transform takes it to the world.
            Vector3 MovedBy(int bone) => Vector3.Transform(mesh.Positions[vertex], mesh.BindPoses[bone] * renderer.Bones[bone]!.ToWorld);
        }
    }

    [Theory]
    [InlineData("portrait")]
    [InlineData("model")]
    public void PortraitShowsTheModelFromTheFront(string reference)
    {
        // The portrait looks at the model's front, so the red ball on its left side appears on the right.
        _content.Write("models/Pair.model.json", """
            { "stands": false, "parts": { "Red": { "colour": "red", "grid": 0.1, "shapes": [ ["ball", [-1, 0, 0], 0.5] ] },
                "White": { "colour": "white", "grid": 0.1, "shapes": [ ["ball", [1, 0, 0], 0.5] ] } } }
            """);
        _content.Write("assets/Pair.portrait", $$"""{ "{{reference}}": "Pair", "yaw": 0, "size": 40 }""");
        Mount();
        var picture = ContentPack.Load<Texture>("Pair")!;
        // The picture is 40 pixels wide, so 9 and 30 fall on the two balls and 20 on the gap
        // between them, which must stay transparent.
        var left = picture.GetPixel(9, 20);
        var middle = picture.GetPixel(20, 20);
        var right = picture.GetPixel(30, 20);
        Assert.True(left is { A: 1, G: > 0.8f }, $"The white ball is {left.ToHex()}.");
        Assert.Equal(0, middle.A);
        Assert.True(right is { A: 1, R: > 0.8f, G: < 0.4f }, $"The red ball is {right.ToHex()}.");
    }

    /// <summary>
    /// The name "ball, limb" is a case of its own because .NET's enum parsing accepts names joined
    /// by commas. The reader must refuse it like any other unknown shape.
    /// </summary>
    [Theory]
    [InlineData("""["ball", [0, 0, 0], 1]""", "green", "there is no colour \"green\"")]
    [InlineData("""["ball, limb", [0, 0, 0], 1]""", "red", "\"ball, limb\" is none of ball, limb, drum, block, ring, way")]
    [InlineData("""["cube", [0, 0, 0], 1]""", "red", "\"cube\" is none of ball, limb, drum, block, ring, way")]
    [InlineData("""["drum", [0, 0, 0], 1]""", "red", "the shape lacks a value")]
    [InlineData("""["ring", [0, 0, 0], 1, 0.1, { "stretch": [1, 2, 1] }]""", "red", "a ring has no option \"stretch\"")]
    [InlineData("""["ball", [0, 0], 1]""", "red", "[0,0] should be three numbers")]
    public void ModelFaultIsReportedWithItsLine(string shape, string colour, string reason)
    {
        // The faulty part is on the third line of this source, which the position (3) below refers
        // to. The good part above it must not add a problem of its own, as Single allows just one.
        _content.Write("models/Bad.model.json", $$"""
            { "parts": {
              "Good": { "colour": "red", "shapes": [ ["ball", [0, 1, 0], 0.1] ] },
              "Bad": { "colour": "{{colour}}", "shapes": [ {{shape}} ] } } }
            """);
        var problem = _content.Build(Steps).Problems.Single().ToString();
        Assert.StartsWith("content/models/Bad.model.json(3): ", problem);
        Assert.EndsWith(reason, problem);
    }

    public override void Dispose()
    {
        // This override replaces the clean-up of the engine test, so it has to call the base
        // method itself.
        _content.Dispose();
        base.Dispose();
    }

    private Mesh BuildMesh(string name, string source)
    {
        // A mesh named like its file loads from "Models/" and that name, whereas the sheet "Path"
        // in the file "Way" above needs "Models/Way/Path".
        _content.Write($"models/{name}.model.json", source);
        Mount();
        return ContentPack.Load<Mesh>("Models/" + name)!;
    }

    private void Mount() => _content.BuildAndMount(Steps);
}
