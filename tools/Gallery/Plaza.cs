using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The heart of the world, with as many friends on it as a view must bear.</summary>
public sealed class Plaza : GalleryScene
{
    private static readonly Vector3 Middle = new(-1.2f, 0, 11.5f);

    public override float ShotAfter => 2;

    public override void Build()
    {
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = Middle + new Vector3(0, 2.9f, -11.5f);
        eye.Transform.LookAt(Middle + new Vector3(0, 1.15f, 0));
        eye.Add<Camera>().FieldOfView = 38;
        eye.Add<Meter>();
        Scenes.LoadAsync("World");
        foreach (var (name, x, z, yaw) in new[]
        {
            ("Kid", -2.1f, -5.4f, 160f), ("Kid", 1.5f, -5.4f, 200f), ("Kid", 3.9f, -1.6f, 235f), ("Kid", -3.7f, -1.4f, 130f), ("Kid", 2.4f, 1.2f, 215f),
            ("Squirrel", -0.5f, -4.6f, 170f), ("Otter", 2.7f, -3.9f, 215f),
        })
        {
            var actor = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/" + name)!;
            actor.Instantiate(Middle + new Vector3(x, 0.04f, z), Rotations.FromEuler(0, yaw, 0));
        }
    }
}
