using System;
using System.Collections;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A camera in the village, and friends who are placed as the camera sees them.</summary>
internal sealed class GroupPicture
{
    private readonly Vector3 _eye;
    private readonly Vector3 _forward;

    public GroupPicture(Vector3 eye, Vector3 target, float fieldOfView)
    {
        _eye = eye;
        _forward = Vector3.Normalize((target - eye) with { Y = 0 });
        var camera = new SceneObject("MainCamera") { Tag = "MainCamera" };
        camera.Transform.Position = eye;
        camera.Transform.LookAt(target);
        camera.Add<Camera>().FieldOfView = fieldOfView;
        camera.Add<Meter>();
    }

    /// <summary>Loads the village without the named objects.</summary>
    public static void LoadVillage(params string[] without)
    {
        var loading = Scenes.LoadAsync("World");
        FrameCall.Run(Remove());

        IEnumerator Remove()
        {
            while (!loading.IsDone)
                yield return null;
            foreach (var name in without)
                SceneObject.FindActive(name)!.Active = false;
        }
    }

    /// <param name="number">Which of the gallery's children it is.</param>
    /// <param name="right">Metres to the right of the picture's middle.</param>
    /// <param name="distance">Metres from the camera.</param>
    /// <param name="yaw">Degrees that the child turns away from the camera.</param>
    /// <param name="state">What the child does.</param>
    /// <param name="moment">The point of that animation, from 0 to 1.</param>
    public void AddChild(int number, float right, float distance, float yaw, string state, float moment)
    {
        var child = Add("World/Physicals/Actors/Kid", right, distance, yaw);
        Kid.Dress(child, number);
        child.Get<Animator>()!.Play(state, 0, moment);
    }

    /// <summary>An animal that waves.</summary>
    public void AddAnimal(string name, float right, float distance, float yaw) =>
        Add("World/Physicals/Actors/" + name, right, distance, yaw).Get<Animator>()!.Play("Wave", 0, 0.3f);

    public SceneObject Add(string template, float right, float distance, float yaw)
    {
        var sideways = new Vector3(_forward.Z, 0, -_forward.X);
        var place = (_eye with { Y = 0.04f }) + sideways * right + _forward * distance;
        var towardsCamera = float.RadiansToDegrees(MathF.Atan2(-_forward.X, -_forward.Z));
        return ContentPack.Load<ObjectTemplate>(template)!.Instantiate(place, Rotations.FromEuler(0, towardsCamera + yaw, 0));
    }
}
