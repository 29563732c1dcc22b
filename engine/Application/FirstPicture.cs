/*
 * Builds a small scene out of stretched copies of a single ball mesh: ground, two hills and a
 * figure. Build sets up the camera, then calls Place once for each ball. The figure's parts are
 * children of one object at ground level, so Bobbing moves them all by scaling that parent in each
 * frame.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>What is seen before any content: sky, ground and one soft round friend who bobs up and down.</summary>
public static class FirstPicture
{
    /// <summary>Builds the picture in the active scene, with the main camera looking at it.</summary>
    public static void Build()
    {
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0, 1.7f, -5.2f);
        eye.Transform.LookAt(new Vector3(0, 0.85f, 0));
        eye.Add<Camera>().FieldOfView = 34;

        var ball = Shapes.Ball();
        // With a ball one unit across, the centre at -60 and the height of 120 put the top of the
        // ground at 0. The body also ends there: 0.62 - 1.24 / 2 = 0.
        Place("Ground", ball, null, new Vector3(0, -60, 0), new Vector3(260, 120, 260), "#8FD15F");
        Place("Hill", ball, null, new Vector3(-11, -2.4f, 16), new Vector3(18, 9, 12), "#9BD86E");
        Place("Hill", ball, null, new Vector3(9, -2.8f, 20), new Vector3(22, 11, 12), "#86CC74");

        var friend = new SceneObject("Friend");
        friend.Add<Bobbing>();
        var place = friend.Transform;
        Place("Body", ball, place, new Vector3(0, 0.62f, 0), new Vector3(1.16f, 1.24f, 1.06f), "#FFC94D");
        // The camera stands at negative z, so parts that belong on the front need a negative z to
        // be seen.
        Place("Belly", ball, place, new Vector3(0, 0.5f, -0.2f), new Vector3(0.82f, 0.84f, 0.74f), "#FFF3D6");
        // The sign mirrors x, which puts the eyes at -0.2 and 0.2.
        foreach (var side in new[] { -1, 1 })
        {
            Place("Foot", ball, place, new Vector3(0.26f * side, 0.06f, -0.14f), new Vector3(0.34f, 0.2f, 0.44f), "#F08A3C");
            Place("Hand", ball, place, new Vector3(0.62f * side, 0.6f, -0.1f), new Vector3(0.24f, 0.4f, 0.28f), "#FFC94D");
            Place("Eye", ball, place, new Vector3(0.2f * side, 0.86f, -0.46f), new Vector3(0.12f, 0.17f, 0.08f), "#2B2233");
            // The added 0.02 is not mirrored: the glints are at -0.18 and 0.22, both shifted the
            // same way from their eyes.
            Place("Glint", ball, place, new Vector3(0.2f * side + 0.02f, 0.9f, -0.5f), new Vector3(0.035f, 0.04f, 0.02f), "#FFFFFF");
            Place("Cheek", ball, place, new Vector3(0.36f * side, 0.72f, -0.4f), new Vector3(0.15f, 0.09f, 0.06f), "#F59A86");
        }

        Place("Beak", ball, place, new Vector3(0, 0.75f, -0.55f), new Vector3(0.2f, 0.11f, 0.16f), "#F08A3C");
        Place("Tuft", ball, place, new Vector3(0, 1.28f, 0), new Vector3(0.14f, 0.24f, 0.14f), "#F0A93C");
    }

    /// <summary>
    /// Position and size are relative to the parent, or to the world if it is null. The mesh is
    /// shared, but each call makes its own material, so a colour affects one part.
    /// </summary>
    private static void Place(string name, Mesh mesh, Transform? parent, Vector3 position, Vector3 size, string colour)
    {
        var thing = new SceneObject(name);
        thing.Transform.SetParent(parent, keepWorld: false);
        thing.Transform.LocalPosition = position;
        thing.Transform.LocalScale = size;
        var drawer = thing.Add<MeshDrawer>();
        drawer.SharedMesh = mesh;
        drawer.SharedMaterial = new Material(new Shader("VaskelShader")) { Color = Color.FromHex(colour) };
    }

    private sealed class Bobbing : ScriptComponent
    {
        protected override void EachFrame()
        {
            // The beat runs from -1 to 1. At 1 the figure is 1.03 high and 0.98 wide, at -1 it is
            // 0.97 high and 1.02 wide.
            var beat = MathF.Sin((float)Clock.Game * 2.4f);
            Transform.LocalScale = new Vector3(1 - beat * 0.02f, 1 + beat * 0.03f, 1 - beat * 0.02f);
        }
    }
}
