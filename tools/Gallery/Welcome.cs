using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The village with friends who wave: the picture behind the welcome screen.</summary>
/// <remarks>content/models/README.md says how to take it again.</remarks>
public sealed class Welcome : GalleryScene
{
    private const string Actors = "World/Physicals/Actors/";

    /// <summary>The point of their animations at which the figures start, from 0 to 1.</summary>
    private const float Moment = 0.3f;

    private static readonly Vector3 Eye = new(-5.99f, 1.7f, 4.36f);
    private static readonly Vector3 Target = new(2.87f, 0.1f, 16.46f);

    public override float ShotAfter => 0.5f;

    public override void Build()
    {
        // The narrowest screen shows all of it, wider ones less of sky and lawn.
        Window.Resize(1920, 1440);
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = Eye;
        eye.Transform.LookAt(Target);
        eye.Add<Camera>().FieldOfView = 42;
        Scenes.LoadAsync("World");
        // The middle stays free for the logo and the buttons, and so does the school's door.
        Kid.Dress(Place("Kid", -1.82f, 4.65f, -8), 1);
        var boy = Place("Kid", -1.6f, 6.3f, -10);
        Kid.Dress(boy, 2);
        boy.Get<Animator>()!.Play("Cheer1", 0, Moment);
        Place("Squirrel", 1.62f, 4.7f, 40).Get<Animator>()!.Play("Wave", 0, Moment);
        Place("Otter", 2.72f, 5.95f, 20).Get<Animator>()!.Play("Wave", 0, Moment);
    }

    /// <param name="actor">The template's name.</param>
    /// <param name="right">Metres to the right of the picture's middle.</param>
    /// <param name="distance">Metres from the camera.</param>
    /// <param name="yaw">Degrees that the actor turns away from the camera.</param>
    private static SceneObject Place(string actor, float right, float distance, float yaw)
    {
        var forward = Vector3.Normalize((Target - Eye) with { Y = 0 });
        var sideways = new Vector3(forward.Z, 0, -forward.X);
        var place = (Eye with { Y = 0 }) + sideways * right + forward * distance;
        var towardsCamera = float.RadiansToDegrees(MathF.Atan2(-forward.X, -forward.Z));
        return ContentPack.Load<ObjectTemplate>(Actors + actor)!.Instantiate(place, Rotations.FromEuler(0, towardsCamera + yaw, 0));
    }
}
