using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws what one camera sees, and lets the components beside it have their say.</summary>
internal sealed class CameraRenderer(DrawingModule module, IGraphicsDevice device)
{
    // Cameras draw inside the hooks of others, each with a list of its own.
    private readonly Stack<DrawList> _lists = [];
    private readonly Stack<List<ScriptComponent>> _scripts = [];
    private readonly TriangleCuller _culler = new();

    public void Draw(Camera camera, Shader? replacement)
    {
        var area = PixelArea.Of(camera.PixelArea);
        if (area.IsEmpty || camera.Target is { IsDestroyed: true })
            return;
        var before = Gpu.Save();
        try
        {
            Gpu.Begin(camera);
            if (module.DrawsThings)
                DrawThings(camera, area, replacement);
            else
                InterfaceModule.Current.Look(camera);
            CallHooks(camera);
        }
        finally
        {
            Gpu.Restore(before);
        }
    }

    /// <summary>Draws a list whose places are pixels of the window.</summary>
    public void DrawOnWindow(DrawList list)
    {
        if (!module.DrawsThings)
            return;
        list.Sort();
        for (var i = 0; i < list.Count; i++)
            list.Item(i).IsFlat = true;
        var before = Gpu.Save();
        Gpu.Target = null;
        Gpu.SetPixelMatrix(0, Window.Width, 0, Window.Height);
        device.SetTarget(null, new PixelArea(0, 0, Window.Width, Window.Height));
        device.SetView(Atmosphere.ViewOf(Gpu.Projection));
        device.SetVertices(list.Vertices);
        for (var next = 0; next < list.Count;)
            next = DrawRun(list, next, null);
        Gpu.Restore(before);
    }

    private void DrawThings(Camera camera, PixelArea area, Shader? replacement)
    {
        var start = Stopwatch.GetTimestamp();
        var list = _lists.TryPop(out var free) ? free : new DrawList();
        list.Begin(camera);
        module.Collect(camera, list);
        list.Sort();
        var chosen = replacement == null && !camera.Orthographic ? _culler.Cull(list, camera.View * camera.Projection) : [];
        FrameStats.Collected(Stopwatch.GetElapsedTime(start));

        start = Stopwatch.GetTimestamp();
        var view = Atmosphere.ViewOf(camera);
        // Shadows are a part of the open air, as haze is.
        if (camera.Clear == CameraClear.Sky && view.Shadows.X > 0)
            DrawShadowMap(camera, view);
        else
            view.Shadows = default;
        var detour = SmoothDetour(camera, area);
        device.SetTarget(detour ?? camera.Target, area);
        Wipe(camera);
        device.SetView(view);
        if (list.Vertices.Length > 0)
            device.SetVertices(list.Vertices);
        if (list.Bones.Length > 0)
            device.SetBones(list.Bones);
        if (chosen.Length > 0)
            device.SetChosen(chosen);
        Submit(camera, list, replacement);
        if (detour != null)
        {
            device.Copy(detour, null);
            device.SetTarget(null, area);
            RenderTexture.ReleaseTemporary(detour);
        }

        FrameStats.Submitted(Stopwatch.GetElapsedTime(start));
        _lists.Push(list);
    }

    /// <summary>The world goes into the window by way of a texture, where that makes its edges smooth.</summary>
    private RenderTexture? SmoothDetour(Camera camera, PixelArea area) =>
        device.HasSmoothTextures && camera is { Target: null, Clear: CameraClear.Sky } && area == new PixelArea(0, 0, Window.Width, Window.Height)
            ? RenderTexture.GetTemporary(Window.Width, Window.Height, 24, name: "Smooth")
            : null;

    private void DrawShadowMap(Camera camera, ViewValues view)
    {
        view.ToClip = view.ToShadowMap;
        var list = _lists.TryPop(out var free) ? free : new DrawList();
        list.Begin(camera);
        module.CollectShadowCasters(camera, view.ToClip, list);
        device.BeginShadowMap();
        device.SetView(view);
        if (list.Bones.Length > 0)
            device.SetBones(list.Bones);
        for (var i = 0; i < list.Count; i++)
        {
            ref var item = ref list.Item(i);
            if (DrawList.IsSolid(item.Order.Queue) && item.Material.Shader.Kind.Source == "lit")
                device.DrawShadowCaster(item);
        }

        _lists.Push(list);
    }

    private void Wipe(Camera camera)
    {
        // The sky itself comes after the solid things: it fills only what they leave free.
        if (camera.Clear == CameraClear.Color)
            device.Clear(camera.Background, depth: true);
        else if (camera.Clear != CameraClear.Nothing)
            device.Clear(null, depth: true);
    }

    private void Submit(Camera camera, DrawList list, Shader? replacement)
    {
        var next = 0;
        while (next < list.Count && DrawList.IsSolid(list.Sorted(next).Order.Queue))
            next = DrawRun(list, next, replacement);
        if (camera.Clear == CameraClear.Sky)
            device.DrawSky(SkyDirections(camera));
        list.ForgetMasks();
        while (next < list.Count)
            next = DrawRun(list, next, replacement);
    }

    /// <summary>Draws an item together with the triangles after it that need no change in between.</summary>
    private int DrawRun(DrawList list, int place, Shader? replacement)
    {
        var item = list.Sorted(place++);
        while (place < list.Count && list.Continues(item, list.Sorted(place)))
            item.VertexCount += list.Sorted(place++).VertexCount;
        if (item.Mesh != null && item.Triangles == 0)
            return place;
        if (item.MaskUse != MaskUse.None && list.ChooseMasks(item.Order.SortingOrder))
            DrawMasks(list);
        var shader = item.Material.Shader;
        // Interface and texts write the right alpha by themselves, and glyphs would be lost in any other shader.
        if (replacement != null && shader.Kind.Source != "interface")
            shader = replacement;
        device.Draw(item, shader, list.PagesOf(item));
        FrameStats.Drawn(item.Triangles);
        return place;
    }

    private void DrawMasks(DrawList list)
    {
        device.ClearMasks();
        foreach (var (mask, item) in list.ChosenMasks)
            device.DrawMask(item, list.PagesOf(item), mask.AlphaCutoff);
    }

    // The hooks may add and remove components, so they walk over a copy.
    private void CallHooks(Camera camera)
    {
        var scripts = _scripts.TryPop(out var free) ? free : [];
        camera.SceneObject.Collect(scripts);
        foreach (var script in scripts)
        {
            if (script is { IsLive: true, HasBegun: true } && script.Hooks.CameraDone)
                ScriptRunner.Call(script, static script => script.CallCameraDone());
        }

        foreach (var script in scripts)
        {
            if (script is { IsLive: true, HasBegun: true } && script.Hooks.FilterPicture)
                Filter(camera, script);
        }

        scripts.Clear();
        _scripts.Push(scripts);
    }

    private static void Filter(Camera camera, ScriptComponent script)
    {
        var size = camera.Target == null ? (Window.Width, Window.Height) : (camera.Target.Width, camera.Target.Height);
        var source = RenderTexture.GetTemporary(size.Item1, size.Item2, name: "Picture");
        source.Original = camera.Target;
        source.IsStandIn = true;
        try
        {
            script.CallFilterPicture(source, camera.Target);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception, script);
        }

        source.IsStandIn = false;
        source.Original = null;
        RenderTexture.ReleaseTemporary(source);
    }

    // Turns the corners of the picture into directions. An orthographic camera sees the sky as if it were a common one.
    private static Matrix4x4 SkyDirections(Camera camera)
    {
        var place = camera.Transform;
        var height = MathF.Tan((camera.Orthographic ? 60 : camera.FieldOfView) * MathF.PI / 360);
        var right = place.Right * height * camera.Aspect;
        var up = place.Up * height;
        var forward = place.Forward;
        return new Matrix4x4(
            right.X, right.Y, right.Z, 0,
            up.X, up.Y, up.Z, 0,
            forward.X, forward.Y, forward.Z, 0,
            0, 0, 0, 1);
    }
}
