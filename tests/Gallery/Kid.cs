/*
 * Shows six copies of the child before a flat camera: a row of four, each turned 50 degrees
 * further than the last, above two at 2.2 times the size.
 */
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The child from all sides, near and far.</summary>
public sealed class Kid : GalleryScene
{
    public override void Build()
    {
        Picture.FlatCamera(3.1f, background: "#CDE8FA");
        var kid = ContentPack.Load<ObjectTemplate>("Models/Kid")!;
        var clip = Moves.Clip("Kid", "Stand");
        var yaw = 180f;
        foreach (var x in new[] { -1.6f, -0.55f, 0.5f, 1.5f })
        {
            var child = kid.Instantiate(new Vector3(x, 0.1f, 0), Rotations.FromEuler(0, yaw, 0));
            // The child at -1.6 keeps the pose of its template, and the other three are put into
            // Stand.
            if (x > -1)
                new PoseBlend(child.Add<Animator>(), new PoseInput(clip)) { Runs = false }.Evaluate(0);
            yaw += 50;
        }

        var near = kid.Instantiate(new Vector3(-1.2f, -3.1f, 0), Rotations.FromEuler(0, 188, 0));
        near.Transform.LocalScale = new Vector3(2.2f);
        var side = kid.Instantiate(new Vector3(0.6f, -3.1f, 0), Rotations.FromEuler(0, 225, 0));
        side.Transform.LocalScale = new Vector3(2.2f);
    }
}
