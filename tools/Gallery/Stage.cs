using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Any scene of the content, as in "stage-Kitchen". One without a camera is shown from its edge.</summary>
public sealed class Stage(string name) : GalleryScene
{
    public override float ShotAfter => 1.5f;

    public override void Build()
    {
        // The scene's own cameras draw over the picture of this one.
        Picture.LookAtCamera(new Vector3(0, 9, -17), new Vector3(0, 0.5f, 0), 45).Depth = -10;
        Scenes.LoadAsync(name);
    }
}
