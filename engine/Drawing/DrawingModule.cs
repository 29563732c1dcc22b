using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;
using System.Threading;

namespace GameEngine;

/// <summary>Draws each frame: all cameras by depth, into the window or their own targets.</summary>
internal sealed class DrawingModule : FrameModule
{
    /// <summary>How long a frame goes on with new pictures. They may cost 2 ms, and the room for the last one can't be made in parts.</summary>
    private static readonly long UploadTime = Stopwatch.Frequency * 12 / 10_000;

    private static DrawingModule? _current;

    private readonly ConcurrentQueue<Texture> _needed = new();
    private readonly ConcurrentQueue<Texture> _gone = new();
    private readonly List<Camera> _order = [];
    private long _asked;
    private long _sent;
    private int _seed;
    private bool _preparesPictures;
    private bool _skipsRendering;
    private IGraphicsDevice _device = null!;
    private CameraRenderer _cameraRenderer = null!;

    public static DrawingModule Current => _current ?? throw new InvalidOperationException("No engine host is running.");

    /// <summary>Whether there is a graphics card that makes pictures. Can be asked on any thread.</summary>
    public static bool DrawsPictures => _current?._device is GlDevice;

    public IGraphicsDevice Device => _device;

    /// <summary>How many textures were ever to be sent to the graphics card.</summary>
    public long PicturesAsked => Interlocked.Read(ref _asked);

    /// <summary>How many of them have been sent, in the order in which they were asked for.</summary>
    public long PicturesSent => _sent;

    public OrderedById<Renderer> Renderers { get; } = new();

    public OrderedById<Camera> Cameras { get; } = new();

    public OrderedById<Light> Lights { get; } = new();

    public OrderedById<SpriteMask> Masks { get; } = new();

    public OrderedById<TrailRenderer> Trails { get; } = new();

    public OrderedById<ParticleSystem> Particles { get; } = new();

    public LightProbes Probes { get; } = new();

    /// <summary>Those that add triangles of their own: canvases, texts.</summary>
    public List<IDrawSource> Sources { get; } = [];

    public Camera? MainCamera => Cameras.Find(static camera => camera.SceneObject.Tag == "MainCamera");

    /// <summary>The light that shines on everything; a younger one takes over from an older one.</summary>
    public Light? Sun => Lights.Count > 0 ? Lights[Lights.Count - 1] : null;

    /// <summary>Whether anybody would see or note what is drawn.</summary>
    public bool DrawsThings => !_skipsRendering && (_preparesPictures || _device is GlDevice or RecordingDevice { IsRecording: true });

    /// <summary>Lets a texture reach the graphics card before it is first seen. Any thread may call this.</summary>
    public static void WillNeed(Texture texture)
    {
        if (!DrawsPictures || texture is RenderTexture)
            return;
        _current!._needed.Enqueue(texture);
        Interlocked.Increment(ref _current._asked);
    }

    /// <summary>Frees what the graphics card holds of a texture. Any thread may call this.</summary>
    public static void Forget(Texture texture) => _current?._gone.Enqueue(texture);

    public override void Start(EngineHost host)
    {
        _current = this;
        _device = host.Options.HasWindow
            ? new GlDevice(Silk.NET.OpenGL.GL.GetApi(static name => (nint)SDL.SDL3.SDL_GL_GetProcAddress(name)), host.Options.IsForPictures)
            : new RecordingDevice();
        _preparesPictures = host.Options.PreparesPictures;
        _cameraRenderer = new CameraRenderer(this, _device);
        DrawingAssets.Register();
    }

    /// <summary>What flies or trails follows once everything stands where this frame shows it.</summary>
    public override void LayOut()
    {
        for (var i = 0; i < Trails.Count; i++)
            Trails[i].Advance();
        for (var i = 0; i < Particles.Count; i++)
            Particles[i].Advance(Clock.Delta);
    }

    /// <summary>A number for a random generator: the same run draws the same numbers.</summary>
    public int NextSeed() => ++_seed;

    public override void Draw()
    {
        RenderTexturePool.Tidy();
        FreeGone();
        UploadNeeded();
        // Pictures that the program takes during its updates are kept, so they are drawn in any case.
        _skipsRendering = EngineHost.Current.SkipsRendering;
        if (!WindowModule.Current.IsMinimised)
            DrawCameras();
        _skipsRendering = false;
        Gpu.Target = null;
        FrameStats.FinishFrame();
    }

    public void Draw(Camera camera, Shader? replacement) => _cameraRenderer.Draw(camera, replacement);

    /// <summary>Draws a list in pixels over the finished picture.</summary>
    public void DrawOnWindow(DrawList list)
    {
        if (!WindowModule.Current.IsMinimised)
            _cameraRenderer.DrawOnWindow(list);
    }

    /// <summary>Lists all that a camera sees.</summary>
    public void Collect(Camera camera, DrawList list)
    {
        var seen = new Frustum(camera.View * camera.Projection);
        var layers = camera.LayerMask;
        for (var i = 0; i < Renderers.Count; i++)
        {
            var renderer = Renderers[i];
            if ((layers >> renderer.SceneObject.Layer & 1) != 0 && renderer.Claimant == null && seen.Sees(renderer.Bounds) && IsInReach(renderer, camera))
                renderer.Collect(list);
        }

        for (var i = 0; i < Masks.Count; i++)
        {
            if ((layers >> Masks[i].SceneObject.Layer & 1) != 0)
                Masks[i].Collect(list);
        }

        foreach (var source in Sources)
            source.Collect(camera, list);
    }

    /// <summary>Lists the things that stand in the sun of what a camera sees.</summary>
    public void CollectShadowCasters(Camera camera, in Matrix4x4 toShadowMap, DrawList list)
    {
        var seen = new Frustum(toShadowMap);
        for (var i = 0; i < Renderers.Count; i++)
        {
            var renderer = Renderers[i];
            if (renderer.CastsShadow && renderer is MeshRenderer { Text: null } or SkinnedMeshRenderer && (camera.LayerMask >> renderer.SceneObject.Layer & 1) != 0
                && renderer.Claimant == null && seen.Sees(renderer.Bounds) && IsInReach(renderer, camera))
                renderer.Collect(list);
        }
    }

    public override void Stop()
    {
        RenderTexturePool.Clear();
        FreeGone();
        _device.Dispose();
        _current = null;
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
                _cameraRenderer.Draw(camera, null);
        }
    }

    private void FreeGone()
    {
        while (_gone.TryDequeue(out var texture))
            _device.Free(texture);
        _device.EndFrame();
    }

    private void UploadNeeded()
    {
        var until = Stopwatch.GetTimestamp() + UploadTime;
        while (Stopwatch.GetTimestamp() < until && _needed.TryPeek(out var texture))
        {
            if (texture.Exists() && !_device.Prepare(texture, until))
                return;
            _needed.TryDequeue(out _);
            _sent++;
        }
    }

    private static bool IsInReach(Renderer renderer, Camera camera) =>
        renderer.Reach == float.MaxValue || Vector3.Distance(renderer.Bounds.Centre, camera.Transform.Position) <= renderer.Reach;
}
