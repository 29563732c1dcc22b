using System.Numerics;
using GameEngine;

namespace Tech.Engine;

/// <summary>Resets and copies transforms.</summary>
public static class TransformUtility
{
    /// <summary>Moves an object to the world's origin, and resets its rotation and its local scale. Not used at present.</summary>
    public static void ResetTransform(this Transform t)
    {
        t.Position = Vector3.Zero;
        t.Rotation = Quaternion.Identity;
        t.LocalScale = Vector3.One;
    }

    /// <summary>Reparents an object and resets its local transform.</summary>
    public static void ResetLocalTransform(this Transform t, Transform parent)
    {
        t.SetParent(parent);
        t.ResetLocalTransform();
    }

    public static void ResetLocalTransform(this Transform t)
    {
        t.LocalPosition = Vector3.Zero;
        t.LocalRotation = Quaternion.Identity;
        t.LocalScale = Vector3.One;
    }

    /// <summary>Not used at present.</summary>
    public static void CopyTransform(Transform source, Transform destination)
    {
        destination.Position = source.Position;
        destination.Rotation = source.Rotation;
        destination.LocalScale = source.LocalScale;
    }

    /// <summary>Not used at present.</summary>
    public static void CopyTransform(UiRect source, UiRect destination)
    {
        destination.Pivot = source.Pivot;
        destination.AnchoredPosition = source.AnchoredPosition;
        destination.SizeDelta = source.SizeDelta;
        CopyTransform(source.Transform, destination.Transform);
    }

    /// <summary>Not used at present.</summary>
    public static string GetFullTransformPath(this SceneObject o) => o.GetHierarchyPath();

    /// <summary>Not used at present.</summary>
    public static string GetFullTransformPath(this Transform t) => t.SceneObject.GetHierarchyPath();
}
