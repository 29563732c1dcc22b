using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The base class of components that draw something in a scene, such as meshes, sprites, lines and particles.</summary>
public abstract class Renderer : Component
{
    private readonly List<Material?> _materials = [];
    private readonly HashSet<Material> _ownMaterials = [];

    /// <summary>The first material, which other renderers may share.</summary>
    public Material? SharedMaterial
    {
        get => _materials.Count > 0 ? _materials[0] : null;
        set
        {
            if (_materials.Count == 0)
                _materials.Add(value);
            else
                _materials[0] = value;
        }
    }

    /// <summary>The renderer's own first material: a copy of the shared one, created on first access.</summary>
    public Material? Material
    {
        get
        {
            if (_materials.Count > 0)
                _materials[0] = OwnMaterialFor(_materials[0]);
            return SharedMaterial;
        }
    }

    /// <summary>The renderer's own materials: copies of the shared ones, created on first access.</summary>
    public Material?[] Materials
    {
        get
        {
            for (var i = 0; i < _materials.Count; i++)
                _materials[i] = OwnMaterialFor(_materials[i]);
            return [.. _materials];
        }
    }

    /// <summary>The materials of the submeshes. A submesh without a material is not drawn.</summary>
    public IList<Material?> SharedMaterials => _materials;

    /// <summary>The drawing order of transparent renderers: those with a higher value are drawn over others.</summary>
    public int SortingOrder { get; set; }

    /// <summary>The index into <see cref="LightMap.All"/>; -1 for none.</summary>
    public int LightMapIndex { get; set; } = -1;

    /// <summary>The scale (x, y) and offset (z, w) that convert the second texture coordinates to the renderer's part of the light map.</summary>
    public Vector4 LightMapPlace { get; set; } = new(1, 1, 0, 0);

    /// <summary>Has no effect, because the engine has no realtime light maps. The program copies it together with the other settings.</summary>
    public int RealtimeLightMapIndex { get; set; } = -1;

    /// <inheritdoc cref="RealtimeLightMapIndex"/>
    public Vector4 RealtimeLightMapPlace { get; set; } = new(1, 1, 0, 0);

    /// <summary>The object at whose position light probes are sampled; null uses the centre of the bounds.</summary>
    public Transform? ProbeAnchor { get; set; }

    /// <summary>The world-space bounding box.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Whether the renderer casts a shadow. The walls and ceiling of a room that is open towards the camera should not.</summary>
    public bool CastsShadow { get; set; } = true;

    /// <summary>The greatest distance in metres at which the renderer is drawn.</summary>
    public float Reach { get; set; } = float.MaxValue;

    /// <summary>Whether the <see cref="Camera.Focus"/> also shows through a renderer that is animated, skinned or a sprite.</summary>
    public bool RevealsFocus { get; set; }

    /// <summary>Whether the renderer, if it is transparent, is drawn even where opaque objects stand in front of it.</summary>
    public bool IgnoresDepth { get; set; }

    /// <summary>The canvas that draws this renderer among its own elements, or null.</summary>
    internal IDrawSource? Claimant { get; set; }

    internal bool IsInReachOf(Vector3 eye) => Reach == float.MaxValue || Vector3.Distance(Bounds.Centre, eye) <= Reach;

    internal override void OnActivated() => DrawingModule.Current.Renderers.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Renderers.Remove(this);

    /// <summary>Adds the renderer's draw items to the list.</summary>
    internal abstract void Collect(DrawList list);

    /// <summary>The renderer's sort key with this material.</summary>
    private protected DrawOrder OrderIn(DrawList list, Material material) =>
        new(SortingOrder, material.Queue, list.Distance(Bounds.Centre));

    /// <summary>Adds one item for each material. Materials beyond the last submesh draw that submesh again.</summary>
    private protected void AddMesh(DrawList list, Mesh mesh, in Matrix4x4 toWorld)
    {
        var probes = Gpu.HasKeyword("LIGHT_PROBES_ON") ? DrawingModule.Current.Probes.LightAt(this) : default;
        for (var i = 0; i < _materials.Count; i++)
        {
            var material = _materials[i];
            if (!material.Exists() || mesh.Triangles.Length == 0)
                continue;
            list.AddMesh(mesh, Math.Min(i, mesh.Triangles.Length - 1), material, toWorld, OrderIn(list, material));
            ref var item = ref list.Last;
            item.ProbeLight = probes;
            item.LightMapIndex = LightMapIndex < LightMap.All.Length ? LightMapIndex : -1;
            item.LightMapPlace = LightMapPlace;
        }
    }

    /// <summary>Returns the renderer's own copy of a material, which may be the material itself.</summary>
    private Material? OwnMaterialFor(Material? material)
    {
        if (material == null || _ownMaterials.Contains(material))
            return material;
        var copy = new Material(material) { Name = material.Name + " (Instance)" };
        _ownMaterials.Add(copy);
        return copy;
    }
}
