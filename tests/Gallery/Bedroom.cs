/*
 * Sets up a still view of the bedroom: it starts loading the scene without waiting for it, aims a
 * tagged main camera down the room, and stands a waving child before it.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The child's own room in one view.</summary>
public sealed class Bedroom : GalleryScene
{
    public override void Build()
    {
        Scenes.LoadAsync("Bedroom");
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0, 2.1f, -6.1f);
        eye.Transform.LookAt(new Vector3(0, 1.12f, 1));
        eye.Add<Camera>().FieldOfView = 38;
        eye.Add<Meter>();
        var kid = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(new Vector3(0.3f, 0.04f, 0.5f), Rotations.FromEuler(0, 190, 0));
        kid.Get<Animator>()!.Play("Wave_1");
    }
}
