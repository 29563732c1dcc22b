using System;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Models;
using Xunit;

namespace Tests.Models;

/// <summary>From a few lines of shapes to meshes and figures.</summary>
public sealed class ModelTests : EngineTest
{
    private const string Rig = """
        { "joints": { "hips": "Rig/Hips", "handL": "@hips/HandL", "handR": "@hips/HandR" },
          "rest": { "hips": [0, 0.5, 0], "handL": [-0.6, 0.5, 0], "handR": [0.6, 0.5, 0] } }
        """;

    private readonly string _folder = Directory.CreateTempSubdirectory("models").FullName;

    public ModelTests()
    {
        Write("models/Scenery.palette.json", """{ "colours": { "red": "#FF0000", "white": "#FFFFFF00" } }""");
        Write("animation/rigs/Toy.json", Rig);
    }

    [Fact]
    public void ShapesBecomeAClosedSurfaceThatLooksOutwards()
    {
        var mesh = Build("Egg", """
            { "stands": false, "parts": { "Egg": { "colour": "red", "grid": 0.1, "triangles": 200,
                "shapes": [ ["ball", [0, 2, 0], 1, { "stretch": [1, 0.5, 1] }] ] } } }
            """);
        Assert.InRange(mesh.Triangles[0].Length / 3, 100, 200);
        Assert.Equal(new Vector3(2, 1, 2), mesh.Bounds.Size, static (a, b) => Vector3.Distance(a, b) < 0.06f);
        // In a closed surface the volumes over all triangles add up to that of the body.
        var volume = 0f;
        foreach (var corners in mesh.Triangles[0].Chunk(3))
        {
            var a = mesh.Positions[corners[0]];
            var b = mesh.Positions[corners[1]];
            var c = mesh.Positions[corners[2]];
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            Assert.True(Vector3.Dot(mesh.Normals[corners[0]], Vector3.Cross(b - a, c - a)) > 0);
        }

        Assert.Equal(MathF.PI * 4 / 3 * 0.5f, volume, 0.15f);
    }

    [Theory]
    [InlineData("""["block", [0, 2, 0], [2, 1, 3], { "round": 0.05, "turn": [0, 30, 10] }]""", 44, 5.97f)]
    [InlineData("""["drum", [0, 2, 0], 1, 2, { "turn": [90, 0, 0] }]""", 200, 6.2f)]
    [InlineData("""["ring", [0, 2, 0], 1, 0.2]""", 300, 0.65f)]
    [InlineData("""["limb", [0, 2, 0], 0.2, [1, 4, 2], 0.2]""", 200, 0.4f)]
    public void AShapeThatMeltsWithNothingIsMeshedAsARegularClosedSolid(string shape, int budget, float volume)
    {
        var mesh = Build("Built", $$"""
            { "stands": false, "parts": { "Built": { "colour": "red", "grid": 1, "triangles": {{budget}}, "shapes": [{{shape}}] } } }
            """);
        var triangles = mesh.Triangles[0].Chunk(3).Select(corners => corners.Select(corner => mesh.Positions[corner]).ToArray()).ToList();

        Assert.InRange(triangles.Count, 12, budget);
        Assert.Equal(volume, triangles.Sum(static corners => Vector3.Dot(corners[0], Vector3.Cross(corners[1], corners[2])) / 6), volume * 0.04f);
    }

    [Fact]
    public void APathKeepsItsOutlineAndIsSeenFromAbove()
    {
        var mesh = Build("Path", """
            { "sheets": { "Path": { "colour": "white", "height": 0.1, "soft": 0, "shapes": [ ["way", [0, 0, 0], 1, [4, 0, 0], 1] ] } } }
            """);
        var top = mesh.Triangles[0].Chunk(3).Where(corners => corners.All(corner => mesh.Positions[corner].Y > 0.09f)).ToArray();
        var area = top.Sum(corners =>
            Vector3.Cross(mesh.Positions[corners[1]] - mesh.Positions[corners[0]], mesh.Positions[corners[2]] - mesh.Positions[corners[0]]).Y / 2);
        Assert.Equal(8 + MathF.PI, area, 0.15f);
    }

    [Fact]
    public void TwoColoursMeetInOneLineAndWhatLiesInTheOtherIsLost()
    {
        var mesh = Build("Pair", """
            { "stands": false, "parts": {
              "Red": { "colour": "red", "grid": 0.1, "triangles": 200, "shapes": [ ["ball", [0, 0, 0], 1] ] },
              "White": { "colour": "white", "grid": 0.08, "triangles": 150, "shapes": [ ["ball", [1, 0, 0], 1] ] } } }
            """);
        var red = mesh.Uvs[Array.FindIndex(mesh.Positions, static place => place.X < -0.9f)].X;
        Vector3[] Border(bool isRed) => [.. mesh.Positions.Where((place, i) => mesh.Uvs[i].X == red == isRed && MathF.Abs(place.X - 0.5f) < 0.001f)
            .Distinct().OrderBy(static place => MathF.Atan2(place.Y, place.Z))];
        Assert.InRange(Border(true).Length, 8, 40);
        Assert.Equal(Border(true), Border(false));
        // A few points close the body behind the border; of some hundred more nothing is left.
        Assert.InRange(mesh.Positions.Count(static place => place.Length() < 0.9f || Vector3.Distance(place, Vector3.UnitX) < 0.9f), 0, 12);
    }

    [Fact]
    public void AFigureMovesWithItsJoints()
    {
        Write("models/Arms.model.json", """
            { "rig": "Toy", "parts": { "Arms": { "colour": "red", "grid": 0.05,
                "shapes": [ ["limb", "hips", [0, 0.5, 0], 0.1, "handL", [-0.6, 0.5, 0], 0.1, { "both": true }] ] } } }
            """);
        Write("models/Toy.figure.json", """{ "rig": "Toy", "models": { "Body/Arms": "Arms" } }""");
        Mount();
        var toy = ContentPack.Load<ObjectTemplate>("Models/Toy")!.Instantiate();
        var renderer = toy.Find("Body/Arms")!.Get<SkinnedMeshRenderer>()!;
        var mesh = renderer.SharedMesh!;
        var left = Array.FindIndex(mesh.Positions, static place => place.X < -0.65f);
        var right = Array.FindIndex(mesh.Positions, static place => place.X > 0.65f);
        Assert.Equal(mesh.Positions[left], Posed(left), static (a, b) => Vector3.Distance(a, b) < 0.001f);

        toy.Find("Rig/Hips/HandL")!.Transform.LocalPosition += Vector3.UnitY;
        Assert.True(Posed(left).Y > mesh.Positions[left].Y + 0.45f);
        Assert.Equal(mesh.Positions[right], Posed(right), static (a, b) => Vector3.Distance(a, b) < 0.001f);

        Vector3 Posed(int vertex)
        {
            var weight = mesh.BoneWeights[vertex];
            return new[] { (weight.Bone0, weight.Weight0), (weight.Bone1, weight.Weight1), (weight.Bone2, weight.Weight2), (weight.Bone3, weight.Weight3) }
                .Aggregate(Vector3.Zero, (sum, bone) =>
                    sum + Vector3.Transform(mesh.Positions[vertex], mesh.BindPoses[bone.Item1] * renderer.Bones[bone.Item1]!.ToWorld) * bone.Item2);
        }
    }

    [Fact]
    public void APortraitShowsTheModelFromTheFront()
    {
        // A red ball on the figure's left side comes to lie on the right of the picture.
        Write("models/Pair.model.json", """
            { "stands": false, "parts": { "Red": { "colour": "red", "grid": 0.1, "shapes": [ ["ball", [-1, 0, 0], 0.5] ] },
                "White": { "colour": "white", "grid": 0.1, "shapes": [ ["ball", [1, 0, 0], 0.5] ] } } }
            """);
        Write("assets/Pair.portrait", """{ "portrait": "Pair", "yaw": 0, "size": 40 }""");
        Mount();
        var picture = ContentPack.Load<Texture>("Pair")!;
        var left = picture.GetPixel(9, 20);
        var middle = picture.GetPixel(20, 20);
        var right = picture.GetPixel(30, 20);
        Assert.True(left is { A: 1, G: > 0.8f } && middle.A == 0 && right is { A: 1, R: > 0.8f, G: < 0.4f });
    }

    [Theory]
    [InlineData("""["ball", [0, 0, 0], 1]""", "green", "there is no colour \"green\"")]
    [InlineData("""["cube", [0, 0, 0], 1]""", "red", "there is no shape \"cube\"")]
    [InlineData("""["ball", [0, 0], 1]""", "red", "[0,0] should be three numbers")]
    public void FaultsNameTheirLine(string shape, string colour, string reason)
    {
        Write("models/Bad.model.json", $$"""
            { "parts": {
              "Good": { "colour": "red", "shapes": [ ["ball", [0, 1, 0], 0.1] ] },
              "Bad": { "colour": "{{colour}}", "shapes": [ {{shape}} ] } } }
            """);
        var problem = Run("out").Problems.Single().ToString();
        Assert.StartsWith("content/models/Bad.model.json(3): ", problem);
        Assert.EndsWith(reason, problem);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private Mesh Build(string name, string source)
    {
        Write($"models/{name}.model.json", source);
        Mount();
        return ContentPack.Load<Mesh>("Models/" + name)!;
    }

    private void Mount()
    {
        Assert.Empty(Run("out").Problems);
        ContentPack.Mount(Path.Combine(_folder, "out", "content.pack"));
    }

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private ContentReport Run(string output) => ContentBuild.Run(new ContentOptions
    {
        Sources = Path.Combine(_folder, "content"),
        Output = Path.Combine(_folder, output),
        Steps = [new ModelStep(), new PaletteStep(), new FigureStep(), new GroupStep(), new PortraitStep()],
    });
}
