/*
 * Tracks which object with a collider is under the pointer. Each Update casts rays through the
 * cameras, compares the hit with the one kept from the previous call, and sends exit, enter and
 * down in that order. Notify passes each event to the live listeners on the object.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Sends pointer events to the objects of colliders, ignoring any UI in front of them.</summary>
internal sealed class ColliderHover
{
    private SceneObject? _hovered;

    public void Update(Vector2 point, bool isPressed)
    {
        // With a count of 0 no rays are cast, and an object that was hovered still gets its exit.
        var hit = EngineHost.Current.Scripts.ColliderPointerCount > 0 ? Find(point) : null;
        if (hit != _hovered)
        {
            // The field changes before the listeners run, so they cannot cause the same exit or
            // enter to be sent again.
            var left = _hovered;
            _hovered = hit;
            Notify(left, static listener => listener.OnColliderExit());
            Notify(hit, static listener => listener.OnColliderEnter());
        }

        if (isPressed)
            Notify(hit, static listener => listener.OnColliderDown());
    }

    /// <summary>Finds the object under a screen point. If several cameras see one there, that of the last rendered camera counts.</summary>
    private static SceneObject? Find(Vector2 point)
    {
        SceneObject? found = null;
        var depth = float.NegativeInfinity;
        var cameras = DrawingModule.Current.Cameras;
        for (var i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            // An equal depth passes, so the later camera in the list wins a tie. The depth rises
            // only on a hit: if a camera at depth 1 sees nothing, one at depth 0 still counts.
            if (camera.Depth < depth || !camera.PixelArea.Contains(point))
                continue;
            if (Find(camera, camera.RayThrough(point)) is not { } hit)
                continue;
            found = hit;
            depth = camera.Depth;
        }

        return found;
    }

    private static SceneObject? Find(Camera camera, in Ray ray)
    {
        var mask = camera.EventMask & camera.LayerMask;
        if (mask == 0)
            return null;
        // 2D objects are drawn over 3D ones.
        if (Physics2D.RayCast(ray, mask) is { } collider)
            return collider.SceneObject;
        return Physics.RayCast(ray, out var hit, camera.FarPlane, mask) ? hit.Collider.SceneObject : null;
    }

    private static void Notify(SceneObject? target, Action<IColliderPointer> call)
    {
        // The hovered object may have been destroyed since the previous call.
        if (!target.Exists())
            return;
        foreach (var listener in target.GetAll<IColliderPointer>())
        {
            if (listener is not Component { IsLive: true } component)
                continue;
            // An exception is logged for its component, and the remaining listeners still get the
            // event.
            try
            {
                call(listener);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, component);
            }
        }
    }
}
