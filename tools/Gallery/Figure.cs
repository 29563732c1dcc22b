/*
 * Places the named model six times before a flat camera, once for each pose and angle in the
 * table.
 */
using System.Numerics;

namespace Gallery;

/// <summary>A figure from several sides, speaking and blinking, as in "figure-Squirrel".</summary>
public sealed class Figure(string name) : GalleryScene
{
    private static readonly (string Pose, float Yaw)[] Views =
        [("Stand", 180), ("Stand", 215), ("Stand", 270), ("MouthOpen", 195), ("EyesShut", 165), ("Stand", 0)];

    public override void Build()
    {
        Picture.FlatCamera(2.6f, background: "#CDE8FA");
        // Three to a row: view 4 stands at x = 1.2 - 1.2 = 0 and y = 0.05 - 1.27 = -1.22.
        for (var i = 0; i < Views.Length; i++)
            Models.Place(name, Views[i].Pose, new Vector3(i % 3 * 1.2f - 1.2f, 0.05f - i / 3 * 1.27f, 0), Views[i].Yaw);
    }
}
