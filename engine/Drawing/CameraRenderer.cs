using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Collects the items that each camera sees, calls its hooks, and draws the parts that later cameras do not cover.</summary>
/// <remarks>
/// Consecutive passes into the same target are queued instead of drawn. The queue is flushed when something else needs the target, so
/// callers see the same pixels as if every camera had drawn at once.
/// </remarks>
internal sealed class CameraRenderer(DrawingModule module, IGraphicsDevice device)
{
    /// <summary>The time after which even an empty world gets its real sky.</summary>
    private const double MaxEmptyStartSeconds = 3;

    private readonly List<CameraPass> _queued = [];
    private readonly Stack<CameraPass> _freePasses = [];

    // A hook may draw another camera, so every level of nesting needs a list of its own.
    private readonly Stack<List<ScriptComponent>> _freeScriptLists = [];
    private readonly Coverage _coverage = new();
    private readonly PassRenderer _passRenderer = new(module, device);

    /// <summary>Whether any camera has seen anything yet, apart from those that were drawn ahead of the queue.</summary>
    public bool HasDrawnItems { get; private set; }

    /// <summary>Forgets destroyed objects. Call it in every frame.</summary>
    public void ReleaseDestroyed() => _passRenderer.ReleaseDestroyed();

    /// <summary>Draws an enabled camera as part of the frame. The caller flushes after the last one.</summary>
    public void DrawInTurn(Camera camera) => Draw(camera, null);

    /// <summary>Draws a camera at once, unless it adds to a target on which the frame's cameras are still queued.</summary>
    public void DrawOnRequest(Camera camera, Shader? replacement)
    {
        var joinsQueue = _queued.Count > 0 && _queued[0].Target == camera.Target;
        Draw(camera, replacement);
        if (!joinsQueue)
            Flush();
    }

    /// <summary>Draws a list whose positions are window pixels.</summary>
    public void DrawOnWindow(DrawList list)
    {
        if (!module.DrawsItems)
            return;
        list.Sort();
        for (var i = 0; i < list.Count; i++)
            list.Item(i).IgnoresDepth = true;
        var before = Gpu.Save();
        try
        {
            Gpu.SetPixelMatrix(0, Window.Width, 0, Window.Height);
            _passRenderer.DrawOnWindow(list, Atmosphere.ViewOf(Gpu.Projection));
        }
        finally
        {
            Gpu.Restore(before);
        }
    }

    /// <summary>Draws the visible parts of the queued passes.</summary>
    public void Flush()
    {
        if (_queued.Count == 0)
            return;
        try
        {
            _coverage.Clear();
            for (var i = _queued.Count - 1; i >= 0; i--)
                _queued[i].FindVisiblePart(_coverage);
            foreach (var pass in _queued)
            {
                if (pass.IsHidden || pass.Target is { IsDestroyed: true })
                    continue;
                HasDrawnItems |= pass.List.Count > 0;
                if (IsEmptyStart(pass))
                    DrawPlainSky(pass);
                else
                    _passRenderer.Draw(pass);
            }
        }
        finally
        {
            foreach (var pass in _queued)
                Release(pass);
            _queued.Clear();
        }
    }

    /// <summary>Whether a pass shows an empty world while the program starts. It then gets a plain sky.</summary>
    /// <remarks>
    /// The shader of the sky and the shadow maps would delay the first screen by about a tenth of a second.
    /// Stepped runs always get the real sky, so that their pictures do not depend on the time.
    /// </remarks>
    private bool IsEmptyStart(CameraPass pass) =>
        !HasDrawnItems && pass.Clear == CameraClear.Sky && !Clock.IsStepped && Clock.Real < MaxEmptyStartSeconds;

    private void DrawPlainSky(CameraPass pass)
    {
        device.SetTarget(pass.Target, pass.Area);
        device.Clear(Scenes.Environment.SkyTop);
    }

    private void Draw(Camera camera, Shader? replacement)
    {
        var area = PixelArea.Of(camera.PixelArea);
        if (area.IsEmpty || camera.Target is { IsDestroyed: true })
            return;
        var before = Gpu.Save();
        try
        {
            Gpu.Begin(camera);
            if (module.DrawsItems)
                Enqueue(Collect(camera, area, replacement));
            else
                InterfaceModule.Current.RecordElements(camera);
            CallHooks(camera);
        }
        finally
        {
            Gpu.Restore(before);
        }
    }

    private CameraPass Collect(Camera camera, PixelArea area, Shader? replacement)
    {
        var pass = _freePasses.TryPop(out var free) ? free : new CameraPass();
        pass.Begin(camera, area, replacement);
        module.Collect(camera, pass.List);
        pass.List.Sort();
        return pass;
    }

    private void Enqueue(CameraPass pass)
    {
        if (pass.DrawsNothing)
        {
            _freePasses.Push(pass);
            return;
        }

        if (_queued.Count == 0 || _queued[0].Target == pass.Target)
        {
            _queued.Add(pass);
            return;
        }

        if (CanOvertakeQueue(pass))
        {
            DrawAhead(pass);
            return;
        }

        Flush();
        _queued.Add(pass);
    }

    /// <summary>Whether a pass into another target can be drawn before the queued ones, which can then still be hidden by later passes.</summary>
    private bool CanOvertakeQueue(CameraPass pass)
    {
        foreach (var queued in _queued)
        {
            if (queued.List.Count > 0)
                return false;
        }

        return !pass.List.SamplesRenderTextures();
    }

    private void DrawAhead(CameraPass pass)
    {
        _coverage.Clear();
        pass.FindVisiblePart(_coverage);
        try
        {
            _passRenderer.Draw(pass);
        }
        finally
        {
            Release(pass);
        }
    }

    private void Release(CameraPass pass)
    {
        pass.List.Clear();
        _freePasses.Push(pass);
    }

    // Hooks may add and remove components, so the loops use a copy of the list.
    private void CallHooks(Camera camera)
    {
        var scripts = _freeScriptLists.TryPop(out var free) ? free : [];
        camera.SceneObject.Collect(scripts);
        foreach (var script in scripts)
        {
            if (script is { IsLive: true, HasBegun: true } && script.Hooks.CameraDone)
                ScriptRunner.Call(script, static script => script.CallCameraDone());
        }

        foreach (var script in scripts)
        {
            if (script is { IsLive: true, HasBegun: true } && script.Hooks.FilterPicture)
                ApplyImageEffect(camera, script);
        }

        scripts.Clear();
        _freeScriptLists.Push(scripts);
    }

    private static void ApplyImageEffect(Camera camera, ScriptComponent script)
    {
        var source = RenderTexture.GetTemporary(camera.Target?.Width ?? Window.Width, camera.Target?.Height ?? Window.Height, name: "Picture");
        source.CopySource = camera.Target;
        source.IsPendingCopy = true;

        try
        {
            script.CallFilterPicture(source, camera.Target);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception, script);
        }

        source.IsPendingCopy = false;
        source.CopySource = null;
        RenderTexture.ReleaseTemporary(source);
    }
}
