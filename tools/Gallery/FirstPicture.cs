using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A backdrop: a plaza on a summer morning, and two who wave.</summary>
public static class FirstPicture
{
    /// <summary>Builds the picture in the active scene, with the main camera looking at it.</summary>
    /// <returns>The object below which all of it stands.</returns>
    public static SceneObject Build()
    {
        var eye = SceneObject.FindActive("MainCamera") ?? new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0.3f, 1.9f, -10);
        eye.Transform.LookAt(new Vector3(0, 1.05f, 0));
        (eye.Get<Camera>() ?? eye.Add<Camera>()).FieldOfView = 36;

        var plaza = ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Scenery/Plaza").Instantiate();
        Greet(plaza, "Kid", new Vector3(-0.95f, 0.04f, -4.9f), 168, "Wave_1");
        Greet(plaza, "Squirrel", new Vector3(0.85f, 0.04f, -4.6f), 206, "Wave");
        return plaza;
    }

    private static void Greet(SceneObject plaza, string name, Vector3 place, float yaw, string state)
    {
        var actor = ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Physicals/Actors/" + name)
            .Instantiate(place, Rotations.FromEuler(0, yaw, 0));
        actor.Transform.SetParent(plaza.Transform);
        actor.Get<Animator>()?.Play(state);
    }
}
