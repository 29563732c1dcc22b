using System.Collections;
using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Gallery;

/// <summary>A camera in the village, and characters whose positions are relative to it.</summary>
internal sealed class GroupPicture
{
    /// <summary>The height at which characters stand on the paved paths of the village.</summary>
    private const float GroundMetres = 0.04f;

    private readonly Vector3 _cameraPosition;
    private readonly Vector3 _forward;

    /// <summary>Adds the camera, which prints the triangles and draw calls of its view.</summary>
    public GroupPicture(Vector3 cameraPosition, Vector3 target, float fieldOfView)
    {
        _cameraPosition = cameraPosition;
        _forward = Vector3.Normalize((target - cameraPosition) with { Y = 0 });
        Picture.LookAtCamera(cameraPosition, target, fieldOfView).SceneObject.Add<Meter>();
    }

    /// <summary>Loads the scene of the village, and hides the named objects.</summary>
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

    /// <summary>Adds a child in one of the outfits of the scene <see cref="Kid"/>.</summary>
    /// <param name="number">The index of the outfit.</param>
    /// <param name="right">The distance to the right from the middle of the picture, in metres.</param>
    /// <param name="distance">The distance in front of the camera, in metres.</param>
    /// <param name="yaw">The angle by which the child turns away from the camera, in degrees.</param>
    /// <param name="state">The state of the child's animator.</param>
    /// <param name="moment">The normalised time of the animation, from 0 to 1.</param>
    public void AddChild(int number, float right, float distance, float yaw, string state, float moment)
    {
        var child = Add("World/Physicals/Actors/Kid", right, distance, yaw);
        Kid.Dress(child, number);
        child.Get<Animator>()!.Play(state, 0, moment);
    }

    /// <summary>Adds an animal that waves.</summary>
    public void AddAnimal(string name, float right, float distance, float yaw) =>
        Add("World/Physicals/Actors/" + name, right, distance, yaw).Get<Animator>()!.Play("Wave", 0, 0.3f);

    public SceneObject Add(string template, float right, float distance, float yaw)
    {
        var sideways = new Vector3(_forward.Z, 0, -_forward.X);
        var place = (_cameraPosition with { Y = GroundMetres }) + sideways * right + _forward * distance;
        var towardsCamera = Yaw.Of(-_forward);
        return ContentPack.Load<ObjectTemplate>(template)!.Instantiate(place, Rotations.FromEuler(0, towardsCamera + yaw, 0));
    }
}
