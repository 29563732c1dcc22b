using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The walkable ground of the mushroom garden as the engine sees it, with its places and the ways between them.</summary>
public sealed class Ground : GalleryScene
{
    /// <summary>Where the child, its friends, the squirrel and the monkey stand.</summary>
    private static readonly Vector3[] Places =
    [
        new(0, 0, 0),
        new(0, 0.02f, 2.9f),
        new(1.57f, 0.07f, 1.6f),
        new(1.5f, 0, -0.75f),
        new(-1.5f, 0, -0.75f),
        new(0, 0, -1.4f),
        new(0, 0, 7.6f),
    ];

    private static readonly Vector3[] Beds = [new(0, 0, -2.5f), new(2.7f, 0, 1), new(-2.7f, 0, 1)];

    public override void Build()
    {
        Toys.AddCamera(new Vector3(0, 15.5f, -7.5f), new Vector3(0, 0, 2.2f), 36);
        Toys.AddBall(null, new Vector3(0, -60.05f, 0), new Vector3(300, 120, 300), "#8FD15F");
        Layers.Define(new Dictionary<int, string> { [9] = "GROUND", [11] = "WALLS" });
        foreach (var bed in Beds)
            AddBed(bed);
        AddFence(new Vector3(-2.75f, 0, 4.77f), 3.9f);
        AddFence(new Vector3(2.75f, 0, 4.77f), 3.9f);
        var ground = new SceneObject("Ground").Add<WalkableGround>();
        ground.Areas = new Dictionary<string, Vector2[][]>
        {
            ["Area"] = [[new(-4.5f, -4.4f), new(4.5f, -4.4f), new(5, 0), new(4.5f, 8.8f), new(-4.5f, 8.8f), new(-5, 0)]],
            ["World_Path"] = [[new(-0.9f, -1.9f), new(0.9f, -1.9f), new(0.9f, 8.8f), new(-0.9f, 8.8f)]],
        };
        Show(ground, "Area", "#FFF3C4");
        Show(ground, "World_Path", "#FFD98A");

        var path = new NavPath();
        foreach (var place in Places)
        {
            var isThere = Navigation.NearestPoint(place, 0.3f, -1, out var standing);
            foreach (var goal in Places)
            {
                if (Navigation.FindPath(place, goal, -1, path))
                    AddWay(path, path.Status == NavPathStatus.Complete ? "#5C9BE0" : "#E8637A");
            }

            Toys.AddDisc(null, standing + Vector3.UnitY * 0.06f, 0.5f, "#FFFFFF");
            Toys.AddDisc(null, standing + Vector3.UnitY * 0.07f, 0.38f, isThere ? "#4FB04A" : "#E8637A");
        }
    }

    private static void Show(WalkableGround ground, string area, string colour) =>
        Shapes.Place(ground.Mesh.MakePicture(Navigation.AreaIndex(area)), colour, Vector3.UnitY * 0.02f, Vector3.One, shader: "Unlit");

    private static void AddWay(NavPath path, string colour)
    {
        foreach (var (from, to) in path.Corners.Zip(path.Corners.Skip(1)))
        {
            var way = Toys.AddBlock(null, (from + to) / 2 + Vector3.UnitY * 0.04f, new Vector3(0.05f, 0.01f, Vector3.Distance(from, to)), colour);
            way.Transform.Forward = to - from;
        }
    }

    private static void AddBed(Vector3 place)
    {
        var bed = Toys.AddBlock(null, place + Vector3.UnitY * 0.12f, new Vector3(1.5f, 0.3f, 1.1f), "#A9764C");
        bed.Layer = Layers.Number("WALLS");
        bed.Add<BoxCollider>();
        for (var i = -1; i <= 1; i++)
        {
            Toys.AddDrum(null, place + new Vector3(i * 0.42f, 0.4f, 0), new Vector3(0.12f, 0.4f, 0.12f), "#FFF3D6");
            Toys.AddBall(null, place + new Vector3(i * 0.42f, 0.6f, 0), new Vector3(0.38f, 0.26f, 0.38f), i == 0 ? "#6CC5F0" : "#E8637A");
        }
    }

    private static void AddFence(Vector3 place, float length)
    {
        var fence = Toys.AddBlock(null, place + Vector3.UnitY * 0.3f, new Vector3(length, 0.3f, 0.15f), "#FFFFFF");
        fence.Layer = Layers.Number("WALLS");
        fence.Add<BoxCollider>();
    }
}
