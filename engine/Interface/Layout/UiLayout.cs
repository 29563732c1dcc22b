using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Runs the layout of rectangles whose size or children have changed.</summary>
public static class UiLayout
{
    /// <summary>The maximum number of consecutive layout passes, which stops groups that keep resizing each other.</summary>
    private const int MaxRounds = 8;

    private static readonly List<UiRect> Marked = [];
    private static readonly List<UiRect> Round = [];
    private static int _suppressions;
    private static bool _hasResized;

    /// <summary>Lays out a rectangle and the active elements below it immediately, even if it is inactive or was never active.</summary>
    public static void RebuildNow(UiRect rect)
    {
        for (var round = 0; round < MaxRounds; round++)
        {
            _hasResized = false;
            Run(rect);
            if (!_hasResized)
                break;
        }

        Marked.RemoveAll(marked =>
        {
            var isDone = marked.Transform.IsWithin(rect.Transform);
            marked.IsMarked &= !isDone;
            return isDone;
        });
    }

    /// <summary>Marks a rectangle to be laid out before the next frame is rendered, together with the layout groups around it.</summary>
    internal static void Mark(UiRect rect)
    {
        if (_suppressions > 0)
            return;
        var top = rect;
        for (var above = rect.Transform.Parent?.UiRect; above?.LayoutGroup is { Enabled: true }; above = above.Transform.Parent?.UiRect)
            top = above;
        if (!top.IsMarked)
            Marked.Add(top);
        top.IsMarked = true;
    }

    /// <summary>Requests the layout of the parent group after a rectangle's size has changed.</summary>
    internal static void HandleResize(UiRect rect)
    {
        if (_suppressions > 0)
            return;
        _hasResized = true;
        rect.RequestParentLayout();
    }

    /// <summary>Ignores all changes until the returned value is disposed, so that a layout does not mark its own rectangles again.</summary>
    internal static MarkingSuppression SuppressMarking()
    {
        _suppressions++;
        return default;
    }

    internal static void RunMarked()
    {
        for (var round = 0; Marked.Count > 0; round++)
        {
            if (round == MaxRounds)
            {
                LayoutWarnings.Report(Marked[0], "is resized for ever by layout groups that depend on each other");
                ClearMarked();
                return;
            }

            Round.Clear();
            Round.AddRange(Marked);
            ClearMarked();
            foreach (var rect in Round)
            {
                if (!rect.IsDestroyed && rect.SceneObject.ActiveInScene)
                    Run(rect);
            }
        }
    }

    internal static void ClearMarked()
    {
        foreach (var rect in Marked)
            rect.IsMarked = false;
        Marked.Clear();
    }

    /// <summary>Combines the desired sizes of an object's components, taking each value from the highest priority that sets it.</summary>
    internal static UiMeasure Measure(UiRect rect, int axis)
    {
        var min = 0f;
        var preferred = 0f;
        var flexible = 0f;
        var minPriority = int.MinValue;
        var preferredPriority = int.MinValue;
        var flexiblePriority = int.MinValue;
        foreach (var component in rect.SceneObject.Components)
        {
            if (component is not IUiMeasured measured || !component.Enabled)
                continue;
            var size = measured.Measure(axis);
            var priority = measured.MeasurePriority;
            TakeHighestPriority(ref min, ref minPriority, size.Min, priority);
            TakeHighestPriority(ref preferred, ref preferredPriority, size.Preferred, priority);
            TakeHighestPriority(ref flexible, ref flexiblePriority, size.Flexible, priority);
        }

        return new UiMeasure(min, MathF.Max(min, preferred), flexible);
    }

    private static void TakeHighestPriority(ref float result, ref int resultPriority, float size, int priority)
    {
        if (size < 0 || priority < resultPriority)
            return;
        result = priority == resultPriority ? MathF.Max(result, size) : size;
        resultPriority = priority;
    }

    private static void Run(UiRect rect)
    {
        MeasureBelow(rect, 0);
        PlaceBelow(rect, 0);
        MeasureBelow(rect, 1);
        PlaceBelow(rect, 1);
    }

    private static void MeasureBelow(UiRect rect, int axis)
    {
        ForEachChild(rect, axis, MeasureBelow);
        if (rect.LayoutGroup is not { Enabled: true } group)
            return;
        if (axis == 0)
            group.MeasureWidth();
        else
            group.MeasureHeight();
    }

    private static void PlaceBelow(UiRect rect, int axis)
    {
        rect.Fitter?.Fit(axis);
        if (rect.LayoutGroup is { Enabled: true } group)
        {
            if (axis == 0)
                group.PlaceHorizontal();
            else
                group.PlaceVertical();
        }

        ForEachChild(rect, axis, PlaceBelow);
    }

    private static void ForEachChild(UiRect rect, int axis, Action<UiRect, int> work)
    {
        for (var i = 0; i < rect.Transform.ChildCount; i++)
        {
            var child = rect.Transform.Child(i);
            if (child.UiRect is { } below && child.SceneObject.Active)
                work(below, axis);
        }
    }

    internal readonly struct MarkingSuppression : IDisposable
    {
        public void Dispose() => _suppressions--;
    }
}
