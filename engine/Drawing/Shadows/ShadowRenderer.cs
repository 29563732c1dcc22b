using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Builds the shadow map for a camera, by merging the map of the static casters with the moving casters.</summary>
internal sealed class ShadowRenderer(DrawingModule module, IGraphicsDevice device)
{
    /// <summary>The width and height of the shadow map in texels.</summary>
    public const int MapSize = 1024;

    /// <summary>The distance of the shadow map's centre in front of the camera.</summary>
    private const float CentreDistanceMetres = 10.2f;

    /// <summary>The distance from the centre of a square to its corners, compared with its side.</summary>
    private const float HalfDiagonal = 0.71f;

    /// <summary>The distance at which <see cref="VisibleArea"/> cuts off the camera's view.</summary>
    /// <remarks>A low sun makes the map reach farther over the ground, but the area of the nearer view nearly always contains those texels too.</remarks>
    private const float MapReachMetres = CentreDistanceMetres + MapSize * ShadowView.MetresPerTexel * HalfDiagonal;

    /// <summary>The assumed depth of the lowest surface that receives shadows, below the caster or below height 0, whichever is lower.</summary>
    private const float DeepestReceiverMetres = 1.5f;

    /// <summary>The smallest assumed sine of the sun's elevation, which limits the length of shadows when the sun is near the horizon.</summary>
    private const float LowestSunSine = 0.05f;

    /// <summary>The distance from the centre of the view, compared with the map's width, beyond which nothing is shadowed.</summary>
    /// <remarks>This is ShadowReach in lit.glsl, and a little more because surfaces sample the map beside their position.</remarks>
    private const float MaxReach = 0.49f;

    private readonly StaticShadowMap _static = new(device);
    private readonly MovingCasters _moving = new(device);
    private readonly MergedShadows _merged = new();
    private Camera? _owner;
    private long _ownerFrame;
    private Vector3 _lastSunlight;

    /// <summary>Draws the shadow map of a pass, sets the view's values that belong to it, and marks the items that it cannot shadow.</summary>
    public void Draw(CameraPass pass, ref ViewValues values)
    {
        var sunlight = -pass.View.ToSun.AsVector3();
        var centre = pass.View.Eye - pass.View.ToEye.AsVector3() * CentreDistanceMetres;
        var view = ShadowView.Around(centre, sunlight, MapSize);
        var usesStaticMap = ClaimStaticMap(pass.List.Camera, sunlight);
        if (usesStaticMap)
            view = _static.BeginFrame(view);

        var toClip = view.ToClip;
        CollectCasters(pass, toClip, sunlight, usesStaticMap);
        PixelArea? staticArea = usesStaticMap ? _static.EndFrame(view) : null;
        var outdated = _merged.EndFrame(view, staticArea, _static.Changed, VisibleArea(pass, toClip));
        if (outdated.Count > 0)
        {
            device.BeginMovingShadows();
            _moving.Draw(toClip);
        }

        _moving.List.Clear();

        device.MergeShadows(staticArea, outdated);
        values.ToShadowMap = toClip;
        var middle = (Vector3.Transform(centre, toClip).AsVector2() + Vector2.One) / 2;
        values.Shadows = values.Shadows with { Z = middle.X, W = middle.Y };
        MarkItemsBeyondShadows(pass.List, toClip, middle);
    }

    /// <summary>Forgets destroyed objects, which would keep closed scenes in memory while no camera shows shadows.</summary>
    public void ReleaseDestroyed()
    {
        if (!_owner.Exists())
            _owner = null;
        _static.ReleaseDestroyed();
    }

    /// <summary>Marks the rigid items that lie wholly outside the shadow map, so that they are drawn without reading it.</summary>
    private static void MarkItemsBeyondShadows(DrawList list, in Matrix4x4 toShadowMap, Vector2 middle)
    {
        for (var i = 0; i < list.Count; i++)
        {
            ref var item = ref list.Item(i);
            if (item.Mesh == null || item.FirstBone >= 0)
                continue;
            var inMap = item.Mesh.Bounds.Transformed(item.ToWorld * toShadowMap);
            var before = (inMap.Min.AsVector2() + Vector2.One) / 2 - middle;
            var behind = middle - (inMap.Max.AsVector2() + Vector2.One) / 2;
            var distance = Vector2.Max(before, behind);
            item.IsBeyondShadows = MathF.Max(distance.X, distance.Y) > MaxReach;
        }
    }

    /// <summary>Claims the static map for a camera unless another one is using it, and returns whether it can be used in this frame.</summary>
    /// <remarks>Only one camera can use it, and only while the sun does not move. Otherwise the map would be rebuilt in every frame.</remarks>
    private bool ClaimStaticMap(Camera camera, Vector3 sunlight)
    {
        if (camera != _owner && _owner != null && Clock.FrameNumber - _ownerFrame <= 1)
            return false;
        var isSunSteady = sunlight == _lastSunlight;
        _owner = camera;
        _ownerFrame = Clock.FrameNumber;
        _lastSunlight = sunlight;
        return isSunSteady;
    }

    private void CollectCasters(CameraPass pass, in Matrix4x4 toClip, Vector3 sunlight, bool usesStaticMap)
    {
        var shadowFrustum = new Frustum(toClip);
        var cameraFrustum = new Frustum(pass.View.ToClip);
        var eye = pass.View.Eye;
        var renderers = module.Renderers;
        for (var i = 0; i < renderers.Count; i++)
        {
            var renderer = renderers[i];
            var materials = ShadowCasters.CastingMaterials(renderer, pass.LayerMask);
            if (materials == 0)
                continue;
            var isInStaticMap = usesStaticMap && renderer is MeshRenderer rigid && _static.Track(rigid, materials);
            if (isInStaticMap)
                continue;
            var bounds = renderer.Bounds;
            if (!shadowFrustum.Sees(bounds) || !cameraFrustum.SeesSwept(bounds, LongestShadow(bounds, sunlight)) || !renderer.IsInReachOf(eye))
                continue;
            renderer.Collect(_moving.List);
            var drawn = renderer is SkinnedMeshRenderer figure ? figure.PosedBounds : bounds;
            _merged.AddMoving(AreaOf(drawn, toClip));
        }
    }

    /// <summary>Returns the texels from which the visible surfaces can read.</summary>
    private static PixelArea VisibleArea(CameraPass pass, Matrix4x4 toShadowMap)
    {
        if (pass.List.RendererBounds is not { } bounds)
            return default;
        var area = AreaOf(bounds, toShadowMap);
        var view = pass.View;
        if (pass.IsOrthographic || !Matrix4x4.Invert(view.ToClip, out var toWorld))
            return area;

        var min = Vector3.Transform(view.Eye, toShadowMap).AsVector2();
        var max = min;
        for (var corner = 0; corner < 4; corner++)
        {
            var farPoint = Vector4.Transform(new Vector4((corner & 1) * 2 - 1, (corner >> 1) * 2 - 1, 1, 1), toWorld);
            var ray = farPoint.AsVector3() / farPoint.W - view.Eye;
            var end = view.Eye + ray * (MapReachMetres / -Vector3.Dot(ray, view.ToEye.AsVector3()));
            var position = Vector3.Transform(end, toShadowMap).AsVector2();
            min = Vector2.Min(min, position);
            max = Vector2.Max(max, position);
        }

        return area.Intersection(AreaOf(min, max));
    }

    private static PixelArea AreaOf(in Bounds bounds, in Matrix4x4 toShadowMap)
    {
        var inMap = bounds.Transformed(toShadowMap);
        return AreaOf(inMap.Min.AsVector2(), inMap.Max.AsVector2()).Intersection(new PixelArea(0, 0, MapSize, MapSize));
    }

    /// <summary>The texels between two points in the clip space of the shadow map.</summary>
    private static PixelArea AreaOf(Vector2 min, Vector2 max)
    {
        var halfSize = new Vector2(MapSize / 2f);
        return PixelArea.Of(Rect.FromCorners((min + Vector2.One) * halfSize, (max + Vector2.One) * halfSize));
    }

    /// <summary>Returns the offset from a caster to the furthest point that its shadow can reach.</summary>
    private static Vector3 LongestShadow(in Bounds caster, Vector3 sunlight)
    {
        var drop = caster.Max.Y - MathF.Min(caster.Min.Y, 0) + DeepestReceiverMetres;
        return sunlight * (drop / MathF.Max(-sunlight.Y, LowestSunSine));
    }
}
