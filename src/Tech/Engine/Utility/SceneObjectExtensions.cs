using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Extension methods for scene objects and their hierarchies.</summary>
public static class SceneObjectExtensions
{
    /// <summary>Gives an object the position and rotation of a transform, and optionally its scale. Not used at present.</summary>
    public static void SetPosition(this SceneObject o, GeTransform transform, bool withScale = false)
    {
        o.Transform.Position = transform.Position;
        o.Transform.Rotation = transform.Rotation;
        if (withScale)
            o.Transform.LocalScale = transform.Scale;
    }

    /// <summary>Returns the names from the root down to an object, joined by slashes; "" for null.</summary>
    public static string GetHierarchyPath(this SceneObject? o) => o == null ? "" : GetPath("", o);

    /// <summary>Returns an object's hierarchy path with a suffix appended.</summary>
    public static string GetPath(string suffix, SceneObject o)
    {
        var path = o.Name + suffix;
        for (var parent = o.Transform.Parent; parent != null; parent = parent.Parent)
            path = $"{parent.Name}/{path}";
        return path;
    }

    public static void SetLayerRecursively(this SceneObject o, int layer)
    {
        o.Layer = layer;
        foreach (var child in o.Transform.Children)
            child.SceneObject.SetLayerRecursively(layer);
    }

    /// <summary>Temporarily moves a whole hierarchy to a layer. Not used at present.</summary>
    /// <param name="trans">The transient whose end restores the layers; null creates a new one.</param>
    public static Transient SetLayerRecursivelyWithCache(this SceneObject o, int layer, Transient? trans = null)
    {
        trans ??= new Transient();
        var before = o.Layer;
        o.Layer = layer;
        trans.Deleted += _ => o.Layer = before;
        foreach (var child in o.Transform.Children)
            child.SceneObject.SetLayerRecursivelyWithCache(layer, trans);
        return trans;
    }

    /// <summary>Enables or disables all renderers on the active objects of a hierarchy. Not used at present.</summary>
    public static void ToggleRenderers(this SceneObject o, bool enabled) =>
        o.GetBelow<Renderer>().ForEach(renderer => renderer.Enabled = enabled);
}
