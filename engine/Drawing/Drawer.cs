using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Base of components that draw something at their object's place.</summary>
public abstract class Drawer : Component
{
    private readonly List<Material?> _materials = [];
    private readonly HashSet<Material> _own = [];

    /// <summary>The first material, which others may draw with too.</summary>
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

    /// <summary>The drawer's own copy of its first material, made at the first reading.</summary>
    public Material? Material
    {
        get
        {
            if (SharedMaterial is not { } shared || _own.Contains(shared))
                return SharedMaterial;
            var copy = new Material(shared) { Name = shared.Name + " (Instance)" };
            _own.Add(copy);
            return SharedMaterial = copy;
        }
        set => SharedMaterial = value;
    }

    /// <summary>One for each submesh; an empty slot draws nothing.</summary>
    public IList<Material?> SharedMaterials => _materials;

    /// <summary>Drawers of a higher order cover those of a lower one, where both are see-through.</summary>
    public int SortingOrder { get; set; }

    /// <summary>The place of the light map in <see cref="LightMap.All"/>; -1: none.</summary>
    public int LightMapIndex { get; set; } = -1;

    /// <summary>Scale (x, y) and offset (z, w) of the second texture coordinates within the light map.</summary>
    public Vector4 LightMapPlace { get; set; } = new(1, 1, 0, 0);

    /// <summary>Where the light of the probes is taken; without one the middle of the bounds.</summary>
    public Transform? ProbeAnchor { get; set; }

    /// <summary>The box around the drawn thing, in the world.</summary>
    public abstract Bounds Bounds { get; }

    internal override void CameAlive() => DrawingModule.Current.Drawers.Add(this);

    internal override void WentDormant() => DrawingModule.Current.Drawers.Remove(this);
}
