/*
 * Builds two scenes from the same helpers and measures whole engine frames in them: a grid of
 * plates, some of which move, and a long scrolling list. Measure runs World to its end before
 * Classroom starts, so the first host is disposed before the second is created. Within a scene,
 * the figures share state and depend on their order: draw calls are read right after the timed
 * frames, and the scrolling and pointer figures use the last list that the layout figure built.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures layout, scrolling, pointer tests and draw lists of canvases with many elements.</summary>
public sealed class UiBenchmark : Benchmark
{
    private const int PlateColumns = 15;
    private const int PlateRows = 10;
    private const int Plates = PlateColumns * PlateRows;

    /// <summary>The distance between the centres of neighbouring plates, in canvas units.</summary>
    private const float PlateDistance = 70;

    /// <summary>
    /// Plates are numbered row by row, so these are the first two rows of 15 and ten plates of the
    /// third.
    /// </summary>
    private const int MovingPlates = 40;
    private const int Rows = 1_000;

    /// <summary>The number of elements in the list. Each row has a background, a name and an icon.</summary>
    private const int ListElements = 3 * Rows;
    private const float RowHeight = 60;

    /// <summary>The number of frames in which the list scrolls from one end to the other.</summary>
    private const int FramesPerScroll = 400;

    public override string Area => "interface";

    public override IEnumerable<Figure> Measure() => [.. World(), .. Classroom()];

    private static IEnumerable<Figure> World()
    {
        using var host = NewHost();
        var canvas = NewCanvas();
        var moving = new List<UiRect>();
        // Half of (14, 9) is (7, 4.5). Subtracting it centres the grid on the canvas: plate 0
        // lands at (-490, -315) and plate 149 at (490, 315).
        var middleCell = new Vector2(PlateColumns - 1, PlateRows - 1) / 2;
        for (var i = 0; i < Plates; i++)
        {
            var cell = new Vector2(i % PlateColumns, i / PlateColumns);
            var plate = Add<UiImage>(canvas.Transform, (cell - middleCell) * PlateDistance, new Vector2(60));
            AddText(plate.Transform, i.ToString(), new Vector2(60));
            if (i < MovingPlates)
                moving.Add(plate.UiRect);
        }

        var step = 0;
        void Frame()
        {
            step++;
            // Odd steps add 1 and even steps subtract 1, so the plates change in every frame but
            // never drift away.
            foreach (var rect in moving)
                rect.AnchoredPosition += new Vector2(0, step % 2 * 2 - 1);
            host.Step();
        }

        yield return new Figure($"World interface: {Plates} plates with a text, {MovingPlates} moving", Stopwatches.MedianMilliseconds(Frame), 0.5, "ms");
        yield return new Figure("Draw calls of the world interface", FrameStats.Draws, 15, "calls");
        yield return new Figure($"Garbage of the world interface over {Stopwatches.AllocationCalls} frames", Stopwatches.AllocatedBytes(Frame), 0, "bytes");
    }

    private static IEnumerable<Figure> Classroom()
    {
        using var host = NewHost();
        var canvas = NewCanvas();
        // A short list warms up the code, as the program's first screens do.
        var list = AddList(canvas, 10);
        host.Step();

        // Replaces the list outside the timed part, so that the result is the time of the first
        // frame with the new rows and not of creating them. The last of the nine lists stays in
        // the variable for Scroll.
        double MeasureFirstFrame()
        {
            list.SceneObject.Destroy();
            list = AddList(canvas, Rows);
            return Stopwatches.Milliseconds(() => host.Step());
        }

        yield return new Figure($"First layout of a list of {ListElements:N0} elements", Stopwatches.Median(9, MeasureFirstFrame), 25, "ms");

        var step = 0;
        void Scroll()
        {
            step++;
            // Runs from 0 to 399/400 and then jumps back to 0. The cast comes after the remainder
            // and makes the division a fractional one; with integers it would give 0 throughout.
            list.NormalizedPosition = new Vector2(0, step % FramesPerScroll / (float)FramesPerScroll);
            host.Step();
        }

        // Scrolls through the whole list once, because a text is laid out when it first comes into view.
        for (var i = 0; i < FramesPerScroll; i++)
            Scroll();
        yield return new Figure($"A scrolling list of {ListElements:N0} elements", Stopwatches.MedianMilliseconds(Scroll), 1.5, "ms");
        yield return new Figure("Draw calls of the scrolling list", FrameStats.Draws, 40, "calls");
        yield return new Figure($"Garbage of the scrolling list over {Stopwatches.AllocationCalls} frames", Stopwatches.AllocatedBytes(Scroll), 0, "bytes");

        var caster = canvas.Get<UiRayCaster>()!;
        var hits = new List<UiHit>();
        var middleOfTheWindow = new Vector2(Window.Width, Window.Height) / 2;
        var search = Stopwatches.MedianMilliseconds(() =>
        {
            // Without this, the hits of earlier calls would pile up in the shared list, which
            // would keep growing during the measurement.
            hits.Clear();
            caster.CollectHits(middleOfTheWindow, hits);
        });
        yield return new Figure($"Pointer against {ListElements:N0} elements", search, 0.1, "ms");
    }

    private static EngineHost NewHost() => new(new EngineOptions { BuildsDrawLists = true });

    private static UiCanvas NewCanvas()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Orthographic = true;
        camera.Size = 55;
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.Camera = camera;
        canvas.Mode = UiCanvasMode.Camera;
        canvas.SceneObject.Add<UiRayCaster>();
        return canvas;
    }

    /// <summary>Adds a scrolling column of rows.</summary>
    private static UiScrollView AddList(UiCanvas canvas, int rows)
    {
        var view = Add<UiImage>(canvas.Transform, default, new Vector2(800, 600)).SceneObject.Add<UiScrollView>();
        view.SceneObject.Add<UiMask>();
        // The column is as tall as all its rows together. With 1,000 rows that is 60,000 units
        // behind a view of 600, so about ten rows fit into view at a time.
        var column = Add<UiColumn>(view.Transform, default, new Vector2(800, rows * RowHeight));
        // Pivot and anchors at the top centre hang the column from the upper edge of the view,
        // whatever its height.
        var topCentre = new Vector2(0.5f, 1);
        column.UiRect.Pivot = topCentre;
        column.UiRect.AnchorMin = topCentre;
        column.UiRect.AnchorMax = topCentre;
        view.Content = column.UiRect;
        for (var i = 0; i < rows; i++)
        {
            // Each pass adds three elements, the plate with its text and icon, which ListElements
            // relies on. The plates get no place of their own here, as arranging them is left to
            // the column.
            var plate = Add<UiImage>(column.Transform, default, new Vector2(780, RowHeight));
            AddText(plate.Transform, $"Pupil number {i} of the class", new Vector2(500, 50));
            Add<UiImage>(plate.Transform, new Vector2(350, 0), new Vector2(40));
        }

        return view;
    }

    private static void AddText(Transform parent, string text, Vector2 size)
    {
        var label = Add<UiText>(parent, default, size);
        label.FontSize = 24;
        label.Text = text;
    }

    private static T Add<T>(Transform parent, Vector2 place, Vector2 size) where T : UiPart, new()
    {
        var part = new SceneObject(typeof(T).Name).Add<T>();
        // The parent is set before size and place, so attaching the part can't alter them.
        part.Transform.SetParent(parent, keepWorld: false);
        part.UiRect.Size = size;
        part.UiRect.AnchoredPosition = place;
        return part;
    }
}
