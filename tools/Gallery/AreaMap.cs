/*
 * Loads an area's scene and covers it with flat marks for a camera that looks straight down. A
 * caller iterates Open to its end, uses Camera, may run Walk beside it, and then iterates Close.
 * Open makes the area's scene the active one, so that camera, marks and child are created in it
 * and vanish when Close unloads it. Mark gets its places from Points, which picks them out of
 * Records by the type of each record.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals.WorldData;
using GameEngine;

namespace Gallery;

/// <summary>A top-down view of an area: its navmesh, its standing places and the paths to them from the first door. Unreachable places are red.</summary>
internal sealed class AreaMap(AreaData area)
{
    /// <summary>The camera is low enough that the area's fog does not hide the map.</summary>
    private const float CameraHeight = 12;

    // The marks hover above all objects of the area, each kind above the one before.
    private const float PathHeight = 7;
    private const float DiscHeight = 8;
    /// <summary>
    /// Has to stay below CameraHeight, or the labels would be behind the camera.
    /// </summary>
    private const float LabelHeight = 9;

    private Scene _previousScene = null!;
    private Scene _scene = null!;

    /// <summary>
    /// Null until Open has placed it, and gone with the area's scene after Close.
    /// </summary>
    public Camera Camera { get; private set; } = null!;

    /// <summary>All runtime objects of an area. Their names are those of its fields, without the outermost parent's name at the beginning.</summary>
    public static IEnumerable<(string Name, RuntimeObject Record)> Records(AreaData area) => area.GetType().GetNestedTypes()
        .SelectMany(static group => group.GetFields(BindingFlags.Public | BindingFlags.Static))
        .Where(static field => field.GetValue(null) is RuntimeObject)
        .Select(static field => (field.Name[(field.Name.IndexOf('_') + 1)..], (RuntimeObject)field.GetValue(null)!));

    public IEnumerable Open()
    {
        var loading = Scenes.LoadAsync(area.SceneName);
        while (!loading.IsDone)
            yield return null;
        // Everything that is added from now on belongs to the area's scene, and is unloaded with it.
        _previousScene = Scenes.Active;
        _scene = loading.Scene!;
        Scenes.Active = _scene;
        // Single throws unless there is exactly one walkable ground.
        var ground = SceneObject.AllOf<WalkableGround>().Single();
        Toys.Place(ground.Mesh.MakeDebugMesh(Navigation.AreaIndex("Area")), "#FFF3C4B0", Vector3.UnitY * 0.08f, Vector3.One, shader: "Unlit");
        // Comes before Mark, because the size of the marks is taken from the camera.
        LookDownOn(ground.Areas["Area"][0]);
        // Marks grow with the visible part of the area, so they look equally large on each map: a
        // camera size of 14 gives 0.2, and 70 gives 1.
        Mark(Camera.Size / 70);
        yield return null;
    }

    public IEnumerable Close()
    {
        // The earlier scene becomes active again first, so that the scene being unloaded is not
        // the active one.
        Scenes.Active = _previousScene;
        var unloading = Scenes.UnloadAsync(_scene);
        while (!unloading.IsDone)
            yield return null;
    }

    /// <summary>Makes a child walk from each door to each launcher, over and over.</summary>
    public IEnumerator Walk()
    {
        var records = Records(area).Select(static named => named.Record).ToArray();
        // Pairs each door with each launcher, door by door: two doors and three launchers make six
        // routes.
        var routes = records.OfType<RuntimeObjectTriggerDoorWay>()
            .SelectMany(door => records.OfType<RuntimeObjectActivityLauncher>().Select(launcher => (From: door.ExitPoint, To: launcher.Position))).ToArray();
        // Without a door or a launcher there is no starting point, and the loop's remainder would
        // divide by zero.
        if (routes.Length == 0)
            yield break;
        var child = Walker.Make(routes[0].From, "#E8637A", "#6B4226", "#F6C9A4");
        Toys.AddDisc(child.Transform, Vector3.UnitY * 0.2f, Camera.Size / 14, "#FFC94D");
        var agent = child.Get<NavAgent>()!;
        // Larger areas get a faster child, so that a walk does not take much longer there: size 12
        // gives speed 2. The speed is at least 1.
        agent.Speed = MathF.Max(1, Camera.Size / 6);
        // Ends when Close unloads the scene and the child with it; nothing else stops the walk.
        for (var i = 0; child.Exists(); i = (i + 1) % routes.Length)
        {
            agent.Warp(routes[i].From);
            agent.Destination = routes[i].To;
            // Waits a frame before the first check, so a route without a path also costs a frame
            // and cannot block the program. The child is checked first, because its agent
            // disappears with it.
            do
                yield return null;
            while (child.Exists() && agent.HasPath && agent.RemainingDistance > 0.2f);
        }
    }

    /// <summary>
    /// Corners lie in the ground plane: their Y is the world's z.
    /// </summary>
    private void LookDownOn(IReadOnlyList<Vector2> corners)
    {
        var min = corners.Aggregate(Vector2.Min);
        var max = corners.Aggregate(Vector2.Max);
        var middle = (min + max) / 2;
        var half = (max - min) / 2;
        var cameraObject = new SceneObject("MainCamera") { Tag = "MainCamera" };
        cameraObject.Transform.Position = new Vector3(middle.X, CameraHeight, middle.Y);
        cameraObject.Transform.Euler = new Vector3(90, 0, 0);
        Camera = cameraObject.Add<Camera>();
        Camera.Depth = 1;
        Camera.Orthographic = true;
        // An orthographic size is half the visible height, so half the width is divided by the
        // aspect and the larger demand wins, plus a margin of 1. With half extents of 10 by 4 and
        // an aspect of 2, that is max(4, 5) + 1 = 6.
        Camera.Size = MathF.Max(half.Y, half.X / Picture.Aspect) + 1;
    }

    private void Mark(float size)
    {
        var path = new NavPath();
        Vector3? first = null;
        // True sorts last, so the descending order puts exits first. The sort is stable, which
        // makes the first door's exit the start of all paths.
        foreach (var (name, point) in Points().OrderByDescending(static point => point.Name == "exit"))
        {
            var isReachable = Navigation.NearestPoint(point, 1, Navigation.AllAreas, out var standing);
            first ??= standing;
            // The operator &= does not short-circuit: the path is searched even if no navmesh was
            // near, and is not left over from the previous place. A partial path counts as
            // unreachable, though its corners are still drawn.
            isReachable &= Navigation.FindPath(first.Value, standing, Navigation.AllAreas, path) && path.Status == NavPathStatus.Complete;
            foreach (var (from, to) in path.Corners.Zip(path.Corners.Skip(1)))
            {
                // The length goes into z, because the block's forward axis is then turned along
                // the segment.
                var extent = new Vector3(size * 0.15f, 0.01f, Vector3.Distance(from, to));
                Toys.AddBlock(null, (from + to) / 2 + Vector3.UnitY * PathHeight, extent, "#5C9BE0").Transform.Forward = to - from;
            }

            Toys.AddDisc(null, point + Vector3.UnitY * DiscHeight, size * 1.1f, isReachable ? "#4FB04A" : "#E8374A");
            Picture.Label(name, point + new Vector3(0, LabelHeight, -size * 1.8f), size * 2).Transform.Euler = new Vector3(90, 0, 0);
        }
    }

    /// <summary>
    /// A door yields two places, and Mark recognises the second by the name "exit". Records of
    /// other kinds yield nothing, nor do hotspots whose player position is zero.
    /// </summary>
    private IEnumerable<(string Name, Vector3 Point)> Points()
    {
        foreach (var (name, record) in Records(area))
        {
            switch (record)
            {
                case RuntimeObjectTriggerDoorWay door:
                    yield return (name, door.InteractionPoint);
                    yield return ("exit", door.ExitPoint);
                    break;
                case NewInteractiveRuntimeObject prop:
                    yield return (name, prop.InteractionPoint);
                    break;
                case RuntimeObjectNpcHotspot { PlayerPosition: { } player } when player.Position != Vector3.Zero:
                    yield return (name, player.Position);
                    break;
                case RuntimeObjectCrowdSpot or RuntimeObjectActivityLauncher:
                    yield return (name, record.Position);
                    break;
            }
        }
    }
}
