using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The heart of the world, with as many friends on it as a view must bear.</summary>
public sealed class Plaza : GalleryScene
{
    private static readonly Vector3 Middle = new(-1.2f, 0, 11.5f);

    public override float ShotAfter => 0.45f;

    public override void Build()
    {
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = Middle + new Vector3(0, 2.9f, -11.5f);
        eye.Transform.LookAt(Middle + new Vector3(0, 0.75f, 0));
        eye.Add<Camera>().FieldOfView = 35;
        eye.Add<Meter>();
        Scenes.LoadAsync("World");
        var kid = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!;
        foreach (var (number, x, z, yaw) in new[]
        {
            (1, -2.3f, -5.2f, 168f), (2, 1.8f, -5.2f, 196f), (3, 3.3f, -1.9f, 225f), (6, -3.4f, -1.6f, 140f), (11, 2.5f, 0.9f, 205f),
        })
        {
            Kid.Dress(Place(kid, x, z, yaw), number);
        }

        Place(ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Squirrel")!, -0.4f, -5, 205);
        Place(ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Otter")!, -1.9f, -2.6f, 160);
    }

    private static SceneObject Place(ObjectTemplate actor, float x, float z, float yaw) =>
        actor.Instantiate(Middle + new Vector3(x, 0.04f, z), Rotations.FromEuler(0, yaw, 0));
}
