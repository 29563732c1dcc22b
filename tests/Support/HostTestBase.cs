using System.Numerics;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;

namespace Tests.Support;

/// <summary>Base of tests of scopes, screens and what is built on them: runs the program's frame loop on a host without a window.</summary>
/// <remarks>Put content in place with <see cref="ContentPack.Put"/>.</remarks>
public abstract class HostTestBase : FlowTestBase
{
    private static EngineHost? _runningHost;

    protected HostTestBase() : this(new EngineOptions { Boot = AddCameras })
    {
        SetupApplicationSequence.HookIntoFrames();
        GameCanvas.Initialize(isFullScreen: false);
        ScreenManager.Initialize();
    }

    /// <summary>Creates only the host, and leaves all other set-up to the subclass.</summary>
    protected HostTestBase(EngineOptions options)
    {
        // The runner does not dispose a test whose constructor has thrown. Its host would make all later tests fail, too.
        _runningHost?.Dispose();
        Host = _runningHost = new EngineHost(options);
    }

    protected EngineHost Host { get; }

    public override void Dispose()
    {
        Host.Dispose();
        _runningHost = null;
        base.Dispose();
    }

    /// <summary>Runs frames of a fixed length.</summary>
    protected internal void Frames(int count = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < count; i++)
            Host.Step(seconds);
    }

    /// <summary>Creates the layers and cameras that the program expects in its first scene.</summary>
    protected static void AddCameras()
    {
        GameEngine.Layers.Define([new(2, "Ignore Raycast"), new(5, "UI"), new(10, "INTERACT"), new(11, "2DActivities")]);
        new SceneObject("MainCamera") { Tag = "MainCamera" }.Add<Camera>();
        var canvasCamera = new SceneObject("CanvasCamera").Add<Camera>();
        canvasCamera.Transform.Position = new Vector3(0, -5000, 0);
        canvasCamera.Orthographic = true;
    }
}
