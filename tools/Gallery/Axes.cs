using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Shows whether the axes point the right way.</summary>
/// <remarks>Garden beds from above, with A at the far side, B on the left and C on the right, and a door beside its mirror image.</remarks>
public sealed class Axes : GalleryScene
{
    public override void Build()
    {
        Picture.LookAtCamera(new Vector3(0, 9, 9.3f), new Vector3(0, 0, -0.7f), fieldOfView: 30);

        Toys.Place(Shapes.Disc(), "#8FD15F", new Vector3(0, -0.02f, 0), new Vector3(60, 1, 60));
        Bed("A", new Vector3(0, 0, -2.5f), "#E8637A");
        Bed("B", new Vector3(2.7f, 0, 1), "#5CC8F5");
        Bed("C", new Vector3(-2.7f, 0, 1), "#FFC94D");
        Door(new Vector3(0.62f, 0, 1.2f), 1);
        Door(new Vector3(-0.62f, 0, 1.2f), -1);
    }

    private static void Bed(string letter, Vector3 place, string colour)
    {
        Toys.AddBall(null, place, new Vector3(2, 0.24f, 2), "#C99766");
        Toys.AddBall(null, place + new Vector3(0, 0.03f, 0), new Vector3(1.7f, 0.24f, 1.7f), "#8A5A3C");
        foreach (var offset in new Vector3[] { new(0.55f, 0.12f, 0.3f), new(-0.55f, 0.12f, 0.3f), new(0, 0.12f, -0.6f) })
        {
            Toys.Place(Shapes.Capsule(), "#FFF3D6", place + offset, new Vector3(0.09f, 0.16f, 0.09f));
            Toys.AddBall(null, place + offset + new Vector3(0, 0.17f, 0), new Vector3(0.36f, 0.24f, 0.36f), colour);
        }

        var label = Picture.Label(letter, place + new Vector3(0, 0.16f, 0), 0.6f, "#FFFFFF");
        // Flat on the bed, its upper edge away from the camera.
        label.Transform.Euler = new Vector3(90, 180, 0);
    }

    /// <summary>Adds a door whose handle shows whether the door is mirrored. Both doors must be lit from the same side.</summary>
    private static void Door(Vector3 place, int side)
    {
        var door = new SceneObject("Door").Transform;
        door.Position = place;
        door.LocalEuler = new Vector3(0, 180, 0);
        door.LocalScale = new Vector3(side, 1, 1);
        Toys.Place(Shapes.Box(), "#6C7BE0", new Vector3(0, 0.6f, 0), new Vector3(0.8f, 1.2f, 0.14f), door);
        Toys.AddBall(door, new Vector3(0, 1.2f, 0), new Vector3(0.8f, 0.5f, 0.14f), "#6C7BE0");
        Toys.AddBall(door, new Vector3(0.24f, 0.6f, -0.1f), new Vector3(0.14f), "#FFC94D");
        Toys.Place(Shapes.Capsule(), "#A9764C", new Vector3(-0.46f, 0.7f, 0), new Vector3(0.16f, 0.7f, 0.2f), door);
    }
}
