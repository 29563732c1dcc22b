using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Any scene of the content by its name, as "stage-Kitchen"; one without a camera is seen from its edge.</summary>
public sealed class Stage(string name) : GalleryScene
{
    public override float ShotAfter => 1.5f;

    public override void Build()
    {
        // A camera that comes with the scene draws over this one.
        Toys.AddCamera(new Vector3(0, 9, -17), new Vector3(0, 0.5f, 0), 45).Depth = -10;
        Scenes.LoadAsync(name);
    }
}
