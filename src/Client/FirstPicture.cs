using System.Numerics;
using GameEngine;

namespace Client;

/// <summary>The first thing a child sees: a plaza on a summer morning, and friends who wait for it.</summary>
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
        Greet("Kid", new Vector3(-0.95f, 0.04f, -4.9f), 168, "Wave_1");
        Greet("Squirrel", new Vector3(0.85f, 0.04f, -4.6f), 206, "Wave");
    }

    private static void Greet(string name, Vector3 place, float yaw, string state)
    {
        var actor = ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Physicals/Actors/" + name);
        actor.Instantiate(place, Rotations.FromEuler(0, yaw, 0)).Get<Animator>()?.Play(state);
    }
}
