using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Diagnostics;
using System.Threading;

namespace GameEngine;

/// <summary>Draws each frame: it uploads textures, and draws all cameras by depth into the window or their own targets.</summary>
internal sealed class DrawingModule : FrameModule
{
    /// <summary>The time for texture uploads in each frame: 1.2 ms. The budget is 2 ms, but allocating the last texture cannot be interrupted.</summary>
    private static readonly long UploadTicks = Stopwatch.Frequency * 12 / 10_000;

    /// <summary>The time for texture uploads in each frame behind a loading screen: 10 ms.</summary>
    private static readonly long LoadingUploadTicks = Stopwatch.Frequency / 100;

    private static DrawingModule? _current;

    private readonly ConcurrentQueue<Texture> _uploadQueue = new();
    private readonly ConcurrentQueue<Texture> _releaseQueue = new();
    private readonly List<Camera> _order = [];
    private Texture? _uploading;
    private long _uploadsRequested;
    private long _uploadsFinished;
    private int _seed;
    private bool _buildsDrawLists;
    private bool _skipsRendering;
    private IGraphicsDevice _device = null!;
    private CameraRenderer _cameraRenderer = null!;

    public static DrawingModule Current => _current ?? throw new InvalidOperationException("No engine host is running.");

    /// <summary>Whether there is a real graphics device. Any thread may read this.</summary>
    public static bool HasGraphicsDevice => _current?._device is GlDevice;

    public IGraphicsDevice Device => _device;

    /// <summary>The number of texture uploads that have been requested since the start.</summary>
    public long UploadsRequested => Interlocked.Read(ref _uploadsRequested);

    /// <summary>The number of uploads that have finished. They finish in the order in which they were requested.</summary>
    public long UploadsFinished => _uploadsFinished;

    public OrderedById<Renderer> Renderers { get; } = new();

    public OrderedById<Camera> Cameras { get; } = new();

    public OrderedById<Light> Lights { get; } = new();

    public OrderedById<LightZone> LightZones { get; } = new();

    public OrderedById<SpriteMask> Masks { get; } = new();

    public OrderedById<TrailRenderer> Trails { get; } = new();

    public OrderedById<ParticleSystem> Particles { get; } = new();

    public LightProbes Probes { get; } = new();

    public ShaderWarmUp WarmUp { get; } = new();

    public AdaptiveResolution Resolution { get; } = new();

    /// <summary>Sources of generated geometry, such as canvases.</summary>
    public List<IDrawSource> Sources { get; } = [];

    /// <summary>The oldest active camera whose object has the tag "MainCamera".</summary>
    public Camera? MainCamera => Cameras.Find(static camera => camera.SceneObject.Tag == "MainCamera");

    /// <summary>The active directional light that was created last, or null.</summary>
    public Light? Sun => Lights.Count > 0 ? Lights[Lights.Count - 1] : null;

    /// <summary>Whether cameras collect and draw their items in this frame.</summary>
    public bool DrawsItems => !_skipsRendering && (_buildsDrawLists || _device.IsDrawing);

    /// <summary>False while the window is minimised or rendering is skipped. <see cref="DrawOnWindow"/> then has no effect.</summary>
    public bool DrawsOnWindow => !WindowModule.Current.IsMinimised && !EngineHost.Current.SkipsRendering;

    /// <summary>Queues a new or changed texture for upload ahead of its next use. Any thread may call this.</summary>
    public static void QueueUpload(Texture texture)
    {
        if (_current is not { _device: GlDevice } module || texture is RenderTexture)
            return;
        module._uploadQueue.Enqueue(texture);
        Interlocked.Increment(ref module._uploadsRequested);
    }

    /// <summary>Queues the release of a texture's GPU copy. Any thread may call this.</summary>
    public static void QueueRelease(Texture texture) => _current?._releaseQueue.Enqueue(texture);

    public override void Start(EngineHost host)
    {
        _current = this;
        _device = host.Options.HasWindow
            ? new GlDevice(Silk.NET.OpenGL.GL.GetApi(static name => (nint)SDL.SDL3.SDL_GL_GetProcAddress(name)), host.Options.IsForScreenshots)
            : host.Options.HeadlessDevice ?? new NullDevice();
        _buildsDrawLists = host.Options.BuildsDrawLists;
        _cameraRenderer = new CameraRenderer(this, _device);
        DrawingAssets.Register();
    }

    /// <summary>Advances trails and particles, after all transforms have their final values for this frame.</summary>
    public override void LayOut()
    {
        for (var i = 0; i < Trails.Count; i++)
            Trails[i].Advance();
        for (var i = 0; i < Particles.Count; i++)
            Particles[i].Advance(Clock.Delta);
    }

    /// <summary>A seed for a random generator. The sequence is the same in every run.</summary>
    public int NextSeed() => ++_seed;

    public override void Draw()
    {
        RenderTexturePool.DestroyUnused();
        _cameraRenderer.ReleaseDestroyed();
        ReleaseQueued();
        UploadQueued();
        // Only the frame's own cameras are skipped. Captures that the program takes during its update are always drawn.
        _skipsRendering = EngineHost.Current.SkipsRendering;
        try
        {
            if (!WindowModule.Current.IsMinimised)
                DrawFrame();
        }
        finally
        {
            _skipsRendering = false;
            Gpu.Target = null;
        }
    }

    public override void Present() => FrameStats.FinishFrame();

    public void Draw(Camera camera, Shader? replacement) => _cameraRenderer.DrawOnRequest(camera, replacement);

    /// <summary>Draws the cameras that are still queued. Anything that reads or draws into a target must call this first.</summary>
    public void FlushCameras() => _cameraRenderer.Flush();

    /// <summary>Draws a list in window pixels over the finished frame.</summary>
    public void DrawOnWindow(DrawList list)
    {
        if (DrawsOnWindow)
            _cameraRenderer.DrawOnWindow(list);
    }

    /// <summary>Adds everything that a camera sees to a draw list.</summary>
    public void Collect(Camera camera, DrawList list)
    {
        var seen = new Frustum(camera.View * camera.Projection);
        var layers = camera.LayerMask;
        var eye = camera.Transform.Position;
        for (var i = 0; i < Renderers.Count; i++)
        {
            var renderer = Renderers[i];
            if (!renderer.SceneObject.IsInLayers(layers) || renderer.Claimant != null)
                continue;
            var bounds = renderer.Bounds;
            if (seen.Sees(bounds) && renderer.IsInReachOf(eye))
                list.AddRenderer(renderer, bounds);
        }

        for (var i = 0; i < Masks.Count; i++)
        {
            if (Masks[i].SceneObject.IsInLayers(layers))
                Masks[i].Collect(list);
        }

        foreach (var source in Sources)
            source.Collect(camera, list);
    }

    public override void Stop()
    {
        RenderTexturePool.Clear();
        ReleaseQueued();
        _device.Dispose();
        _current = null;
    }

    private void DrawFrame()
    {
        // Loading takes long frames on any machine, and stepped frames have no real length.
        if (EngineHost.Current is { RunsInRealTime: true, IsLoading: false })
            Resolution.AddFrame(Clock.UnscaledDelta);
        if (HasGraphicsDevice && !_skipsRendering && EngineHost.Current.IsLoading)
            WarmUp.Continue(_device);
        var hadDrawnItems = _cameraRenderer.HasDrawnItems;
        DrawCameras();
        var isFirstPicture = _cameraRenderer.HasDrawnItems && !hadDrawnItems;
        if (HasGraphicsDevice && isFirstPicture)
            WarmUp.DrawText(_device);
    }

    private void DrawCameras()
    {
        _order.Clear();
        for (var i = 0; i < Cameras.Count; i++)
            _order.Add(Cameras[i]);
        _order.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
        foreach (var camera in _order)
        {
            if (camera.IsLive)
                _cameraRenderer.DrawInTurn(camera);
        }

        _cameraRenderer.Flush();
    }

    private void ReleaseQueued()
    {
        while (_releaseQueue.TryDequeue(out var texture))
            _device.Free(texture);
        _device.DeleteUnused();
    }

    private void UploadQueued()
    {
        var until = Stopwatch.GetTimestamp() + (EngineHost.Current.IsLoading ? LoadingUploadTicks : UploadTicks);
        // Do not use TryPeek here: it makes a ConcurrentQueue keep references to elements that have been dequeued.
        while (Stopwatch.GetTimestamp() < until)
        {
            if (_uploading == null && !_uploadQueue.TryDequeue(out _uploading))
                return;
            if (_uploading.Exists() && !_device.Prepare(_uploading, until))
                return;
            _uploading = null;
            _uploadsFinished++;
        }
    }
}
