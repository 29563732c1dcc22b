using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A plaza with two waving characters, as the background of scenes on the program's canvas.</summary>
internal static class PlazaBackdrop
{
    /// <summary>Adds the plaza and the main camera to the active scene.</summary>
    public static void Build()
    {
        Picture.LookAtCamera(new Vector3(0.3f, 1.9f, -10), new Vector3(0, 1.05f, 0), fieldOfView: 36);
        var plaza = ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Scenery/Plaza").Instantiate();
        AddCharacter(plaza, "Kid", new Vector3(-0.95f, 0.04f, -4.9f), 168, "Wave_1");
        AddCharacter(plaza, "Squirrel", new Vector3(0.85f, 0.04f, -4.6f), 206, "Wave");
    }

    private static void AddCharacter(SceneObject plaza, string name, Vector3 place, float yaw, string state)
    {
        var actor = ContentPack.LoadOrPlaceholder<ObjectTemplate>("World/Physicals/Actors/" + name)
            .Instantiate(place, Rotations.FromEuler(0, yaw, 0));
        actor.Transform.SetParent(plaza.Transform);
        actor.Get<Animator>()?.Play(state);
    }
}
