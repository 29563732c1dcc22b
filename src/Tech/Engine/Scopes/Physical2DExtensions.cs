using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Sorts and smoothly moves 2D physicals.</summary>
/// <remarks>An object's sorting order applies to both its sprite and its text.</remarks>
public static class Physical2DExtensions
{
    /// <summary>The highest sorting order seen since the last reset.</summary>
    public static int HighestLayer { get; private set; }

    /// <summary>The lowest sorting order seen since the last reset.</summary>
    public static int LowestLayer { get; private set; }

    public static void ResetSortingOrderBackAndFront()
    {
        HighestLayer = 0;
        LowestLayer = 0;
    }

    public static void RegisterSortingOrder(int order)
    {
        HighestLayer = Math.Max(HighestLayer, order);
        LowestLayer = Math.Min(LowestLayer, order);
    }

    /// <summary>Sets an object's sorting order, and gives its descendants increasing orders.</summary>
    public static void ForceSetSortingLayer(this SceneObject sceneObject, int target)
    {
        foreach (var renderer in Renderers(sceneObject))
            SetOrder(renderer, target);
        for (var i = 0; i < sceneObject.Transform.ChildCount; i++)
            ForceSetSortingLayer(sceneObject.Transform.Child(i).SceneObject, target + i + 1);
    }

    /// <summary>Not used at present.</summary>
    public static void ForceSetSortingLayer(this Physical2D physical, int target) => physical.SceneObject.ForceSetSortingLayer(target);

    public static void SetSortingLayerTo(this SceneObject sceneObject, int target) => sceneObject.ForceSetSortingLayer(target);

    public static void SetSortingLayerTo(this Physical2D physical, int target) => physical.SceneObject.ForceSetSortingLayer(target);

    /// <summary>Raises an object's sorting order by an offset, which grows by one for each successive child. Not used at present.</summary>
    public static void ModifySortingLayer(this SceneObject sceneObject, int layersToMove)
    {
        foreach (var renderer in Renderers(sceneObject))
            SetOrder(renderer, renderer.SortingOrder + layersToMove);
        for (var i = 0; i < sceneObject.Transform.ChildCount; i++)
            ModifySortingLayer(sceneObject.Transform.Child(i).SceneObject, layersToMove + i + 1);
    }

    /// <summary>Not used at present.</summary>
    public static void ModifySortingLayer(this Physical2D physical, int layersToMove) =>
        physical.SceneObject.ModifySortingLayer(layersToMove);

    public static void RegisterLayers(this SceneObject sceneObject) => SortingOrders(sceneObject).ForEach(RegisterSortingOrder);

    public static void RegisterLayers(this Physical2D physical) => physical.SceneObject.RegisterLayers();

    /// <summary>Returns the highest sorting order in a hierarchy, or the smallest integer if it has no sprite or text.</summary>
    public static int GetHighestSortingOrder(this SceneObject sceneObject)
    {
        var highest = int.MinValue;
        SortingOrders(sceneObject).ForEach(order => highest = Math.Max(highest, order));
        return highest;
    }

    public static int GetHighestSortingOrder(this Physical2D physical) => physical.SceneObject.GetHighestSortingOrder();

    /// <summary>Returns the lowest sorting order in a hierarchy, or the largest integer if it has no sprite or text.</summary>
    public static int GetLowestSortingOrder(this SceneObject sceneObject)
    {
        var lowest = int.MaxValue;
        SortingOrders(sceneObject).ForEach(order => lowest = Math.Min(lowest, order));
        return lowest;
    }

    public static int GetLowestSortingOrder(this Physical2D physical) => physical.SceneObject.GetLowestSortingOrder();

    /// <summary>Puts an object in front of all others.</summary>
    public static void BringToFront(this SceneObject sceneObject) => sceneObject.SetSortingLayerTo(HighestLayer + 1);

    public static void BringToFront(this Physical2D physical) => physical.SceneObject.BringToFront();

    /// <summary>Puts an object and its descendants behind all others.</summary>
    /// <remarks>The descendants' orders must already increase as <see cref="ForceSetSortingLayer(SceneObject, int)"/> sets them.</remarks>
    public static void SendToBack(this SceneObject sceneObject) => sceneObject.SetSortingLayerTo(
        LowestLayer + sceneObject.GetLowestSortingOrder() - sceneObject.GetHighestSortingOrder() - 1);

    public static void SendToBack(this Physical2D physical) => physical.SceneObject.SendToBack();

    /// <summary>Puts an object in front of another one. Not used at present.</summary>
    public static void BringToFrontOf(this SceneObject sceneObject, SceneObject other) =>
        sceneObject.ModifySortingLayer(other.GetHighestSortingOrder() - sceneObject.GetLowestSortingOrder() + 1);

    /// <summary>Not used at present.</summary>
    public static void BringToFrontOf(this Physical2D physical, Physical2D other) =>
        physical.SceneObject.BringToFrontOf(other.SceneObject);

    /// <summary>Puts an object and its descendants behind another one, and keeps their order. Not used at present.</summary>
    public static void SendBehindOf(this SceneObject sceneObject, SceneObject other)
    {
        // ModifySortingLayer would raise the children by more than their parent, and so leave some of them in front.
        var offset = other.GetLowestSortingOrder() - sceneObject.GetHighestSortingOrder() - 1;
        foreach (var renderer in RenderersBelow(sceneObject))
            SetOrder(renderer, renderer.SortingOrder + offset);
    }

    /// <summary>Not used at present.</summary>
    public static void SendBehindOf(this Physical2D physical, Physical2D other) =>
        physical.SceneObject.SendBehindOf(other.SceneObject);

    /// <summary>Moves a physical to a position, easing out. Deleting the result stops it where it is.</summary>
    /// <param name="time">In seconds.</param>
    public static Transient LerpPosition(this Physical2D physical, Vector3 position, float time) =>
        physical.NewCoroutine(() => Approach(physical, time, fraction => physical.Position = Vector3.Lerp(physical.Position, position, fraction)));

    /// <summary>A routine that rotates a physical, easing out.</summary>
    /// <param name="zRotation">In degrees.</param>
    /// <param name="time">In seconds.</param>
    public static IEnumerator LerpRotation(this Physical2D physical, float zRotation, float time)
    {
        var target = Rotations.FromEuler(0, 0, zRotation);
        return Approach(physical, time, fraction => physical.SetRotation(
            fraction < 1 ? Rotations.ToEuler(Quaternion.Lerp(physical.Rotation, target, fraction)).Z : zRotation));
    }

    /// <summary>A routine that scales a physical, easing out.</summary>
    /// <param name="time">In seconds.</param>
    public static IEnumerator LerpScale(this Physical2D physical, Vector3 targetScale, float time) =>
        Approach(physical, time, fraction => physical.LocalScale = Vector3.Lerp(physical.LocalScale, targetScale, fraction));

    /// <summary>A routine that scales a part of a physical, easing out.</summary>
    /// <param name="time">In seconds.</param>
    public static IEnumerator LerpScale(this Physical2D physical, Transform part, Vector3 targetScale, float time) =>
        Approach(physical, time, fraction => part.LocalScale = Vector3.Lerp(part.LocalScale, targetScale, fraction));

    /// <summary>Covers a growing fraction of the remaining distance each frame, which slows the movement towards its end.</summary>
    private static IEnumerator Approach(Physical2D physical, float time, Action<float> approachBy)
    {
        var timer = physical.NewTimerf(time);
        while (!timer.IsDeleted)
        {
            approachBy(timer.PercentageComplete);
            yield return null;
        }

        approachBy(1);
    }

    private static void SetOrder(Renderer renderer, int order)
    {
        renderer.SortingOrder = order;
        RegisterSortingOrder(order);
    }

    private static IEnumerable<Renderer> Renderers(SceneObject sceneObject)
    {
        if (sceneObject.Get<SpriteRenderer>() is { } sprite)
            yield return sprite;
        if (sceneObject.Get<WorldText>() is { } text)
            yield return text.Renderer;
    }

    private static List<int> SortingOrders(SceneObject sceneObject) =>
        RenderersBelow(sceneObject).ConvertAll(static renderer => renderer.SortingOrder);

    private static List<Renderer> RenderersBelow(SceneObject sceneObject)
    {
        var renderers = new List<Renderer>();
        renderers.AddRange(sceneObject.GetBelow<SpriteRenderer>(inactiveToo: true));
        foreach (var text in sceneObject.GetBelow<WorldText>(inactiveToo: true))
            renderers.Add(text.Renderer);
        return renderers;
    }
}
