using System.Collections.Generic;

namespace GameEngine;

/// <summary>Draws each frame: all cameras by depth, into the window or their own targets.</summary>
internal sealed class DrawingModule : FrameModule
{
    private static DrawingModule? _current;
    private GlRenderer? _renderer;

    public static DrawingModule Current => _current!;

    public List<Drawer> Drawers { get; } = [];

    public List<Camera> Cameras { get; } = [];

    public Camera? MainCamera => Cameras.Find(static camera => camera.SceneObject.Tag == "MainCamera");

    public override void Start(EngineHost host)
    {
        _current = this;
        if (host.Options.HasWindow)
            _renderer = new GlRenderer();
    }

    public override void Draw()
    {
        if (_renderer == null)
            return;
        Cameras.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
        foreach (var camera in Cameras.ToArray())
            _renderer.Draw(camera, Drawers);
    }

    public override void Stop() => _current = null;
}
