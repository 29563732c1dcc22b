using System.Collections.Generic;
using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Tests.Support;

/// <summary>Colliders with the visible shapes of an area's launchers, in their rest pose. Taps ignore them.</summary>
public sealed class LauncherPictures
{
    /// <summary>A layer that nothing else uses.</summary>
    private const int Layer = 31;

    private readonly Dictionary<Collider, ActivityLauncherPhysical> _pictures = [];

    public LauncherPictures(IEnumerable<ActivityLauncherPhysical> launchers)
    {
        foreach (var launcher in launchers)
        {
            foreach (var renderer in launcher.SceneObject.GetBelow<MeshRenderer>())
                Add<MeshCollider>(launcher, renderer).Mesh = renderer.SharedMesh;
            foreach (var renderer in launcher.SceneObject.GetBelow<SkinnedMeshRenderer>())
                Add<MeshCollider>(launcher, renderer).Mesh = renderer.SharedMesh;
            foreach (var renderer in launcher.SceneObject.GetBelow<SpriteRenderer>())
                Add<BoxCollider>(launcher, renderer).Size = new Vector3(renderer.Size, 0.01f);
        }
    }

    /// <summary>Returns the launcher that is visible at a point of the screen and nearer to the camera than a distance, if there is one.</summary>
    public ActivityLauncherPhysical? FindAt(Vector2 point, float distance = float.PositiveInfinity)
    {
        var ray = GameCamera.VirtualCameraRender.RayThrough(point);
        return Physics.RayCast(ray, out var hit, distance, 1 << Layer) ? _pictures[hit.Collider] : null;
    }

    private T Add<T>(ActivityLauncherPhysical launcher, Renderer renderer) where T : Collider, new()
    {
        var picture = new SceneObject("Picture") { Layer = Layer };
        picture.Transform.SetParent(renderer.Transform, keepWorld: false);
        var collider = picture.Add<T>();
        _pictures.Add(collider, launcher);
        return collider;
    }
}
