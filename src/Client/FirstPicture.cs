using System.Numerics;
using GameEngine;

namespace Client;

/// <summary>The first thing a child sees: a plaza on a summer morning, and somebody who waves.</summary>
public static class FirstPicture
{
    /// <summary>Builds the picture in the active scene, with the main camera looking at it.</summary>
    public static void Build()
    {
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0.3f, 1.9f, -10);
        eye.Transform.LookAt(new Vector3(0, 1.05f, 0));
        eye.Add<Camera>().FieldOfView = 36;
        ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Scenery/Plaza").Instantiate();
        var kid = ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Physicals/Actors/Kid");
        kid.Instantiate(new Vector3(-0.75f, 0.04f, -4.9f), Rotations.FromEuler(0, 172, 0)).Get<Animator>()?.Play("Wave_1");
    }
}
