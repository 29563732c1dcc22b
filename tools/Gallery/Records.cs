/*
 * Loads an area's scene and editor objects, then draws the shapes of those objects as lines over
 * it. Build only initialises the static data and starts Show, which does the rest across frames.
 * Show waits for the scene, loads the records with their previews, points a camera at them, and
 * then redraws the shapes once per frame until the camera's object is gone.
 */
using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using GameEngine;
using Tech.Engine.DebugDrawing;
using WrenfoldTools.WorldData;

namespace Gallery;

/// <summary>An area's editor objects with their shapes and previews over its scene, as in "records-Kitchen".</summary>
public sealed class Records(string area) : GalleryScene
{
    /// <summary>
    /// A circle is drawn as 16 lines, one for each 22.5 degrees.
    /// </summary>
    private const int CircleSegments = 16;

    /// <summary>
    /// Program.Create takes this constructor for the plain name "records", and the one with a
    /// string for a name such as "records-Kitchen".
    /// </summary>
    public Records() : this(nameof(Kitchen))
    {
    }

    public override float ShotAfter => 2;

    public override void Build()
    {
        StaticAreaData.Initialize();
        FrameCall.Run(Show());
    }

    /// <summary>
    /// Handles PreviewLoaded. With keepWorld off, the instance keeps its local values and so stands
    /// relative to its record.
    /// </summary>
    private static void ShowPreview(EditorObject editorObject, ObjectTemplate template)
    {
        var preview = template.Instantiate();
        preview.Transform.SetParent(editorObject.Transform, keepWorld: false);
        editorObject.PreviewObject = preview;
    }

    private static void ShowInteractionPoint(NewInteractiveEditorObject prop)
    {
        if (prop.LoadKidPrefab() is { } kid)
            prop.SetInteractionPointPreview(kid.Instantiate());
    }

    /// <summary>
    /// Looks down at 50 degrees on the middle of the box around the records, from 0.7 times its
    /// diagonal but at least 6 away: a diagonal of 20 gives 14, one of 5 gives 6. Camera records do
    /// not count. At least one other record is needed, because Aggregate without a seed throws on
    /// an empty sequence.
    /// </summary>
    private static Camera LookAt(EditorObject[] records)
    {
        var places = records.Where(static record => record is not EditorObjectCamera).Select(static record => record.Transform.Position).ToArray();
        var min = places.Aggregate(Vector3.Min);
        var max = places.Aggregate(Vector3.Max);
        var cameraObject = new SceneObject("MainCamera") { Tag = "MainCamera" };
        cameraObject.Transform.Euler = new Vector3(50, 0, 0);
        cameraObject.Transform.Position = (min + max) / 2 - cameraObject.Transform.Forward * MathF.Max(6, Vector3.Distance(min, max) * 0.7f);
        var camera = cameraObject.Add<Camera>();
        camera.Depth = 1;
        return camera;
    }

    /// <summary>The game view draws only lines, so cubes and spheres are shown by their outlines.</summary>
    private static void DrawOutline(DebugDrawData shape)
    {
        Vector3[] axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];
        // Each pass takes another axis as u. A cube gets the four edges parallel to u, so twelve
        // in all, and a sphere gets the circle in the plane of u and v, so three in all.
        for (var i = 0; i < axes.Length; i++)
        {
            var u = axes[i];
            var v = axes[(i + 1) % 3];
            var w = axes[(i + 2) % 3];
            if (shape is DebugCubeData cube)
            {
                foreach (var edge in new[] { v + w, v - w, w - v, -v - w })
                    DebugDraw.DrawLine(Corner(cube, edge - u), Corner(cube, edge + u), cube.Colour, showInGameView: true);
            }
            else if (shape is DebugSphereData sphere)
            {
                for (var step = 0; step < CircleSegments; step++)
                    DebugDraw.DrawLine(OnCircle(sphere, u, v, step), OnCircle(sphere, u, v, step + 1), sphere.Colour, showInGameView: true);
            }
        }
    }

    /// <summary>
    /// Each sign is 1 or -1 and picks a side of the cube: a size of (2, 4, 6) with signs (1, -1, 1)
    /// gives the offset (1, -2, 3) before the rotation.
    /// </summary>
    private static Vector3 Corner(DebugCubeData cube, Vector3 signs) => cube.Centre + Vector3.Transform(signs * cube.Size / 2, cube.Rotation);

    /// <summary>
    /// Step 0 lies on v, step 4 on u, and step 16 is back at step 0, which closes the circle.
    /// </summary>
    private static Vector3 OnCircle(DebugSphereData sphere, Vector3 u, Vector3 v, int step)
    {
        var (sine, cosine) = MathF.SinCos(step * MathF.Tau / CircleSegments);
        return sphere.Centre + (u * sine + v * cosine) * sphere.Radius;
    }

    private IEnumerator Show()
    {
        var loading = Scenes.LoadAsync(area);
        while (!loading.IsDone)
            yield return null;
        var editorArea = new EditorArea(EditorArea.ProjectFolder, area);
        // The handler must be in place before Load, or previews reported during the loading would
        // be missed.
        editorArea.Root.PreviewLoaded += ShowPreview;
        editorArea.Load();
        var records = editorArea.Records.ToArray();
        foreach (var prop in records.OfType<NewInteractiveEditorObject>())
            ShowInteractionPoint(prop);
        // The active scene provides sky and light.
        Scenes.Active = loading.Scene!;
        var drawing = LookAt(records).SceneObject.Add<DebugDrawBehaviour>();
        DebugDraw.Attach(drawing);
        while (drawing.SceneObject.Exists())
        {
            DebugDraw.Flush();
            foreach (var record in records)
                record.DrawShapes();
            // The loop runs over a copy, so lines that DrawOutline adds on the way cannot disturb
            // it.
            foreach (var shape in drawing.Shapes.ToArray())
                DrawOutline(shape);
            yield return null;
        }
    }
}
