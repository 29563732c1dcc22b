using System.Globalization;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A camera that chooses its distance so that a group fills the area between the white lines. "framing-5" shows five children.</summary>
public sealed class Framing(string children) : GalleryScene
{
    private const float FieldOfView = 35;

    /// <summary>The distance between neighbours, in metres.</summary>
    private const float Spacing = 0.95f;

    /// <summary>The distance by which every second child stands further back, in metres.</summary>
    private const float Stagger = 0.5f;

    /// <summary>The angle between the directions in which neighbours look, in degrees.</summary>
    private const float FanAngle = 12;

    /// <summary>Half the height of a child, in metres.</summary>
    private const float HalfHeight = 0.56f;

    /// <summary>The width of the white lines, in metres.</summary>
    private const float LineWidth = 0.003f;

    public Framing() : this("2")
    {
    }

    public override float ShotAfter => 1.2f;

    public override void Build()
    {
        Toys.AddMeadow();
        var group = new SceneObject("Group").Add<TargetGroup>();
        var count = int.Parse(children, CultureInfo.InvariantCulture);
        string[] shirts = ["#3E8EF0", "#EF6FA0", "#58B85C", "#FFC94D", "#B18AE8"];
        string[] states = ["Wave_1", "Cheer1", "Dance2", "Speech_Excited1", "Cheer5"];
        for (var i = 0; i < count; i++)
        {
            var placesFromMiddle = i - (count - 1) / 2f;
            var place = new Vector3(placesFromMiddle * Spacing, 0, i % 2 * Stagger);
            var figure = SoftFigure.Kid(AnimationSources.Library.Rig("Kid"), shirts[i % shirts.Length]);
            var child = figure.Place("Child", place, yaw: 180 - placesFromMiddle * FanAngle);
            var animator = child.Add<Animator>();
            animator.Controller = ContentPack.Load<AnimatorAsset>("World/Physicals/Actors/Player/StudentAnimController");
            animator.Play(states[i % states.Length]);
            var middle = new SceneObject("Middle").Transform;
            middle.SetParent(child.Transform, keepWorld: false);
            middle.LocalPosition = new Vector3(0, HalfHeight, 0);
            group.Targets.Add(new GroupTarget(middle, 1, HalfHeight));
        }

        var view = new SceneObject("View").Add<VirtualCamera>();
        view.Transform.Position = new Vector3(1, 2.4f, -9);
        view.Lens.FieldOfView = FieldOfView;
        view.LookAt = group.Transform;
        view.Framing = new GroupFraming();
        var camera = Picture.LookAtCamera(new Vector3(0, 2, -9), Vector3.UnitY);
        camera.SceneObject.Add<CameraRig>();
        Mark(camera.Transform, view.Framing.Size);
    }

    /// <summary>Draws the white lines around the part of the picture that the group may fill.</summary>
    private static void Mark(Transform camera, float share)
    {
        var height = 2 * Camera.HalfHeightFor(FieldOfView);
        var width = height * Picture.Aspect;
        foreach (var side in new[] { -0.5f, 0.5f })
        {
            Toys.AddBlock(camera, new Vector3(width * share * side, 0, 1), new Vector3(LineWidth, height, LineWidth), "#FFFFFF");
            Toys.AddBlock(camera, new Vector3(0, height * share * side, 1), new Vector3(width, LineWidth, LineWidth), "#FFFFFF");
        }
    }
}
