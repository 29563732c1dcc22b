using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Tests.Support;

/// <summary>Base of tests of scopes, screens and what is built on them: runs the program's frame loop on a host without a window.</summary>
/// <remarks>Put content in place with <see cref="ContentPack.Put"/>.</remarks>
public abstract class HostTestBase : FlowTestBase
{
    /// <param name="sound">Replaces the sound system.</param>
    protected HostTestBase(ISoundSystem? sound = null) : this(new EngineOptions { Boot = AddCameras, HeadlessSound = sound })
    {
        SetupApplicationSequence.HookIntoFrames();
        GameCanvas.Initialize(isFullScreen: false);
        ScreenManager.Initialize();
    }

    /// <summary>Creates only the host, and leaves all other set-up to the subclass.</summary>
    protected HostTestBase(EngineOptions options) =>
        Host = TestHost.Start(options with { AddressOpener = address => AddressOpener(address) });

    protected EngineHost Host { get; }

    /// <summary>Stands in for the browser and other programs in which the program opens addresses. By default, none can be opened.</summary>
    protected internal Func<string, bool> AddressOpener { get; set; } = static _ => false;

    public override void Dispose()
    {
        Host.Dispose();
        base.Dispose();
    }

    /// <summary>Runs frames of a fixed length.</summary>
    protected internal void Frames(int count = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < count; i++)
            Host.Step(seconds);
    }

    /// <summary>Runs frames until a transient has ended.</summary>
    protected void UntilEnded(Transient transient)
    {
        const int MostFrames = 1000;
        for (var frame = 0; frame < MostFrames && !transient.IsDeleted; frame++)
            Frames();
        Assert.True(transient.IsDeleted, $"{transient} has not ended within {MostFrames} frames.");
    }

    /// <summary>Runs frames with short pauses until something has happened that depends on other threads or programs.</summary>
    /// <remarks>With frames of the default length, the program's time runs faster than real time.</remarks>
    /// <param name="frameSeconds">The length of a frame. With a very short one, the program's timeouts can't expire while a busy machine waits.</param>
    protected void UntilInRealTime(Func<bool> condition, float frameSeconds = 1 / 60f, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        RealTimeWait.Until(condition, () => Frames(1, frameSeconds), what);

    /// <summary>Creates the layers and cameras that the program expects in its first scene.</summary>
    protected static void AddCameras()
    {
        GameEngine.Layers.Define([new(2, "Ignore Raycast"), new(5, "UI"), new(10, "INTERACT"), new(19, "2DActivities")]);
        new SceneObject("MainCamera") { Tag = "MainCamera" }.Add<Camera>();
        var canvasCamera = new SceneObject("CanvasCamera").Add<Camera>();
        canvasCamera.Transform.Position = new Vector3(0, -5000, 0);
        canvasCamera.Orthographic = true;
    }
}
