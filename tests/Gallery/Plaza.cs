/*
 * Puts four children on the plaza before a tagged main camera that looks slightly down at its
 * middle.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The heart of the world with children on it.</summary>
public sealed class Plaza : GalleryScene
{
    public override void Build()
    {
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0, 2.9f, -11.5f);
        eye.Transform.LookAt(new Vector3(0, 1.15f, 0));
        eye.Add<Camera>().FieldOfView = 38;
        ContentPack.Load<ObjectTemplate>("World/Scenery/Plaza")!.Instantiate();
        var kid = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!;
        // Each entry is x, z and yaw. The eye is at z = -11.5, so the first two children stand
        // nearest to it.
        foreach (var (x, z, yaw) in new[] { (-1.7f, -5.6f, 165f), (1.5f, -5.2f, 200f), (3.5f, -1.6f, 215f), (-3.4f, -1.4f, 130f) })
            kid.Instantiate(new Vector3(x, 0.04f, z), Rotations.FromEuler(0, yaw, 0));
    }
}
