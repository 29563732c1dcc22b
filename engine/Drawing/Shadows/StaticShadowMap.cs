using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>A large shadow map of the meshes that are not moving, which is kept from frame to frame.</summary>
/// <remarks>When a mesh in it moves, changes or disappears, the texels that it covered are cleared and drawn again without it.</remarks>
internal sealed class StaticShadowMap(IGraphicsDevice device)
{
    /// <summary>The width and height in texels. It covers 72 metres, so that the camera can move 24 metres before the map is centred again.</summary>
    public const int Size = 3072;

    /// <summary>The number of frames without movement after which a new mesh is added. A new area is thus added while a transition hides it.</summary>
    private const int NewMeshDelayFrames = 10;

    /// <summary>The number of frames without movement after which a mesh that has moved is added again.</summary>
    private const int MovedMeshDelayFrames = 120;

    private static readonly PixelArea WholeMap = new(0, 0, Size, Size);

    private readonly Dictionary<MeshRenderer, Caster> _casters = [];
    private readonly List<MeshRenderer> _added = [];
    private readonly DrawList _list = new();
    private ShadowView _view;
    private Matrix4x4 _toClip;
    private PixelArea _outdated;
    private int _scan;

    /// <summary>The texels that the last call of <see cref="EndFrame"/> has redrawn.</summary>
    public PixelArea Changed { get; private set; }

    /// <summary>Starts a scan of the casters, and moves the map if it does not contain the camera's view.</summary>
    /// <returns>The camera's view with this map's depth range.</returns>
    public ShadowView BeginFrame(ShadowView cameraView)
    {
        _scan++;
        if (!Contains(cameraView))
            MoveTo(cameraView with { Size = Size });
        return cameraView with { Depth = _view.Depth };
    }

    /// <summary>Updates the state of a caster. Call it for each one in every frame, because <see cref="EndFrame"/> removes all others.</summary>
    /// <returns>Whether this map holds its shadow, so that the caller need not draw it.</returns>
    public bool Track(MeshRenderer renderer, int castingMaterials)
    {
        var mesh = renderer.SharedMesh.Exists() ? renderer.SharedMesh : null;
        var shape = new CasterShape(renderer.Transform.ChangeNumber, mesh, mesh?.Version ?? 0, castingMaterials);
        ref var caster = ref CollectionsMarshal.GetValueRefOrAddDefault(_casters, renderer, out var isKnown);
        caster.Scan = _scan;
        if (!isKnown || caster.Shape != shape)
        {
            if (caster.IsInMap)
                _outdated = _outdated.Union(caster.Area);
            caster.IsInMap = false;
            caster.Shape = shape;
            caster.StaticFromFrame = Clock.FrameNumber + (isKnown ? MovedMeshDelayFrames : NewMeshDelayFrames);
        }
        else if (!caster.IsInMap && Clock.FrameNumber >= caster.StaticFromFrame)
        {
            caster.IsInMap = true;
            caster.Area = AreaOf(renderer.Bounds);
            if (!caster.Area.IsEmpty)
                _added.Add(renderer);
        }

        return caster.IsInMap;
    }

    /// <summary>Brings the map up to date with the scan.</summary>
    /// <returns>The texels that the camera's view occupies.</returns>
    public PixelArea EndFrame(ShadowView cameraView)
    {
        RemoveMissingCasters();
        Changed = _outdated;
        if (!_outdated.IsEmpty)
            RedrawOutdatedArea();
        if (_added.Count > 0)
            DrawAddedCasters();
        return _view.AreaOf(cameraView);
    }

    /// <summary>Removes the destroyed casters, even if no camera shows shadows.</summary>
    public void ReleaseDestroyed()
    {
        foreach (var renderer in _casters.Keys)
        {
            if (!renderer.Exists())
                Remove(renderer);
        }
    }

    private bool Contains(ShadowView cameraView)
    {
        var area = _view.AreaOf(cameraView);
        return cameraView.Sunlight == _view.Sunlight
            && area.Intersection(WholeMap) == area
            && MathF.Abs(cameraView.Depth - _view.Depth) < ShadowView.HalfDepthMetres / 2;
    }

    private void MoveTo(ShadowView view)
    {
        _view = view;
        _toClip = view.ToClip;
        _outdated = WholeMap;
        foreach (var renderer in _casters.Keys)
            CollectionsMarshal.GetValueRefOrNullRef(_casters, renderer).IsInMap = false;
    }

    private void RemoveMissingCasters()
    {
        foreach (var (renderer, caster) in _casters)
        {
            if (caster.Scan != _scan)
                Remove(renderer);
        }
    }

    private void Remove(MeshRenderer renderer)
    {
        if (_casters.Remove(renderer, out var caster) && caster.IsInMap)
            _outdated = _outdated.Union(caster.Area);
    }

    private void RedrawOutdatedArea()
    {
        foreach (var (renderer, caster) in _casters)
        {
            if (caster.IsInMap && caster.Area.Overlaps(_outdated))
                renderer.Collect(_list);
        }

        device.BeginStaticShadows(_outdated, clears: true);
        DrawCollected();
        if (_outdated == WholeMap)
            _added.Clear();
        _outdated = default;
    }

    private void DrawAddedCasters()
    {
        foreach (var renderer in _added)
        {
            renderer.Collect(_list);
            Changed = Changed.Union(_casters[renderer].Area);
        }

        _added.Clear();
        device.BeginStaticShadows(WholeMap, clears: false);
        DrawCollected();
    }

    private void DrawCollected()
    {
        ShadowCasters.Draw(device, _list, _toClip);
        _list.Clear();
    }

    /// <summary>The texels that a box can touch, with a margin for rounding.</summary>
    private PixelArea AreaOf(in Bounds bounds)
    {
        const float MarginTexels = 2;
        var clip = bounds.Transformed(_toClip);
        var min = ToTexels(clip.Min.AsVector2()) - new Vector2(MarginTexels);
        var max = ToTexels(clip.Max.AsVector2()) + new Vector2(MarginTexels);
        return PixelArea.Of(Rect.FromCorners(min, max)).Intersection(WholeMap);

        // The map ends at 1 in clip space. Points far beyond it are moved closer, because their texel numbers could overflow.
        static Vector2 ToTexels(Vector2 point) => (Vector2.Clamp(point, new Vector2(-2), new Vector2(2)) + Vector2.One) * (Size / 2f);
    }

    /// <summary>The values on which the shape of a shadow depends.</summary>
    private readonly record struct CasterShape(long Pose, Mesh? Mesh, int MeshVersion, int CastingMaterials);

    /// <summary>The state of a shadow caster.</summary>
    private struct Caster
    {
        public CasterShape Shape;

        /// <summary>The frame in which the caster is added to the map, unless its shape changes before.</summary>
        public long StaticFromFrame;

        /// <summary>The number of the last scan in which the caster was reported.</summary>
        public int Scan;

        public bool IsInMap;

        /// <summary>The texels that the caster's shadow covers.</summary>
        public PixelArea Area;
    }
}
