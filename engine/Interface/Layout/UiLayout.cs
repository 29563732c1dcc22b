using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Runs the layouts of rectangles whose size or children have changed.</summary>
public static class UiLayout
{
    /// <summary>The limit on layout passes per frame, which stops groups that keep resizing each other.</summary>
    private const int MostRounds = 8;

    private static readonly List<UiRect> Marked = [];
    private static readonly List<UiRect> Round = [];
    private static int _quiet;
    private static bool _hasResized;

    /// <summary>Lays out a rectangle and all below it inside the call, also while it is inactive or has never woken.</summary>
    public static void RebuildNow(UiRect rect)
    {
        for (var round = 0; round < MostRounds; round++)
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

    internal static void Mark(UiRect rect)
    {
        if (_quiet > 0)
            return;
        var top = rect;
        for (var above = rect.Transform.Parent?.UiRect; above?.Group is { Enabled: true }; above = above.Transform.Parent?.UiRect)
            top = above;
        if (!top.IsMarked)
            Marked.Add(top);
        top.IsMarked = true;
    }

    /// <summary>Tells the parent group that a rectangle's size has changed.</summary>
    internal static void NoteResized(UiRect rect)
    {
        if (_quiet > 0)
            return;
        _hasResized = true;
        rect.TellParentGroup();
    }

    /// <summary>Keeps changes that a group makes itself from marking it again.</summary>
    internal static Quiet Quietly()
    {
        _quiet++;
        return default;
    }

    internal static void RunMarked()
    {
        for (var round = 0; Marked.Count > 0; round++)
        {
            if (round == MostRounds)
            {
                UiFaults.Report(Marked[0], "is resized without end by groups that follow each other");
                Forget();
                return;
            }

            Round.Clear();
            Round.AddRange(Marked);
            Forget();
            foreach (var rect in Round)
            {
                if (!rect.IsDestroyed && rect.SceneObject.ActiveInScene)
                    Run(rect);
            }
        }
    }

    internal static void Forget()
    {
        foreach (var rect in Marked)
            rect.IsMarked = false;
        Marked.Clear();
    }

    /// <summary>Combines the desired sizes of an object's components, taking each value from the highest priority that sets it.</summary>
    internal static UiMeasure Measure(UiRect rect, int axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        int minFrom = int.MinValue, preferredFrom = int.MinValue, flexibleFrom = int.MinValue;
        foreach (var component in rect.SceneObject.Components)
        {
            if (component is not IUiMeasured measured || !component.Enabled)
                continue;
            var wish = measured.Measure(axis);
            var priority = measured.MeasurePriority;
            Take(ref min, ref minFrom, wish.Min, priority);
            Take(ref preferred, ref preferredFrom, wish.Preferred, priority);
            Take(ref flexible, ref flexibleFrom, wish.Flexible, priority);
        }

        return new UiMeasure(min, MathF.Max(min, preferred), flexible);
    }

    private static void Take(ref float value, ref int from, float wish, int priority)
    {
        if (wish < 0 || priority < from)
            return;
        value = priority == from ? MathF.Max(value, wish) : wish;
        from = priority;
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
        if (rect.Group is not { Enabled: true } group)
            return;
        if (axis == 0)
            group.MeasureWidth();
        else
            group.MeasureHeight();
    }

    private static void PlaceBelow(UiRect rect, int axis)
    {
        rect.Fitter?.Fit(axis);
        if (rect.Group is { Enabled: true } group)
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

    internal readonly struct Quiet : IDisposable
    {
        public void Dispose() => _quiet--;
    }
}
