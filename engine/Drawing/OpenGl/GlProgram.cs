/*
 * Wraps a linked program and sends it the uniforms for materials and drawn items, leaving out many
 * that have not changed. The constructor looks up the locations, assigns fixed texture units and
 * collects the material properties that the variant uses. Afterwards the caller makes the program
 * current, calls SetMaterial and SetItem before drawing, and binds textures to the units listed in
 * Textures. The remembered values mirror the program's own state, so a cached uniform must not be
 * set from elsewhere.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>A linked shader variant, with a cache of its uniform values.</summary>
internal sealed unsafe class GlProgram
{
    // A material's textures take the units from 0 up; the textures that all shaders share have fixed units.
    public const int LightMapUnit = 8;
    public const int CloudUnit = 9;
    public const int BoneUnit = 10;
    public const int ShadowUnit = 11;

    // Only the shader that merges the shadow maps reads these. It has no material, whose textures would take the same units.
    public const int MovingShadowUnit = 0;
    public const int StaticShadowUnit = 1;

    private readonly GL _gl;
    private readonly List<(int Location, ShaderProperty Property)> _values = [];
    private readonly List<(int Unit, string Property)> _textures = [];
    private readonly int _toWorld;
    private readonly int _normalToWorld;
    private readonly int _firstBone;
    private readonly int _mainTextureArea;
    private readonly int _cutout;
    private readonly int _shineScale;
    private readonly int _probeLight;
    private readonly int _lightMapPlace;
    private readonly int _toDirection;
    private readonly int _staticOrigin;
    private int _materialId;
    private int _materialVersion;
    private int _globalsVersion;
    /// <summary>
    /// NaN equals nothing, not even itself, so the first comparison with it fails and the first
    /// value is sent. The same holds for the two vectors below.
    /// </summary>
    private float _currentCutout = float.NaN;
    private int _currentFirstBone = int.MinValue;
    private Vector4 _currentProbeLight = new(float.NaN);
    private Vector4 _currentLightMapPlace = new(float.NaN);

    public GlProgram(GL gl, uint name, ShaderSource source)
    {
        _gl = gl;
        Name = name;
        UsesStraightAlpha = source.UsesStraightAlpha;
        // Uniform calls write to the program in use, so this must precede the SetUnit and
        // AddProperty calls. LocationOf also needs _gl and Name to be set.
        gl.UseProgram(name);
        gl.UniformBlockBinding(name, gl.GetUniformBlockIndex(name, "View"), 0);
        _toWorld = LocationOf("toWorld");
        _normalToWorld = LocationOf("normalToWorld");
        _firstBone = LocationOf("firstBone");
        _mainTextureArea = LocationOf("mainTextureArea");
        _cutout = LocationOf("cutout");
        _shineScale = LocationOf("shineScale");
        _probeLight = LocationOf("probeLight");
        _lightMapPlace = LocationOf("lightMapPlace");
        _toDirection = LocationOf("toDirection");
        _staticOrigin = LocationOf("staticOrigin");
        SetUnit("lightMap", LightMapUnit);
        SetUnit("cloudTexture", CloudUnit);
        SetUnit("bones", BoneUnit);
        SetUnit("shadowBlocks", ShadowUnit);
        SetUnit("movingShadows", MovingShadowUnit);
        SetUnit("staticShadows", StaticShadowUnit);
        foreach (var property in source.Properties.Values)
            AddProperty(property);
    }

    public uint Name { get; }

    /// <summary>Whether the shader expects textures with straight alpha.</summary>
    public bool UsesStraightAlpha { get; }

    /// <summary>The material's texture properties that the variant samples, with their texture units.</summary>
    public ReadOnlySpan<(int Unit, string Property)> Textures => CollectionsMarshal.AsSpan(_textures);

    public void SetSkyDirections(Matrix4x4 toDirection) => _gl.UniformMatrix4(_toDirection, 1, false, (float*)&toDirection);

    public void SetStaticOrigin(int x, int y) => _gl.Uniform2(_staticOrigin, (float)x, (float)y);

    public void SetMaterial(Material material, float cutout)
    {
        // The cutout is compared separately because it is passed in beside the material, and can
        // differ between calls for the same material and version.
        if (_currentCutout != cutout)
        {
            _currentCutout = cutout;
            _gl.Uniform1(_cutout, cutout);
        }

        // All three must match to skip the upload. A new Gpu.GlobalsVersion sends the values again
        // even if the material itself is unchanged.
        if (_materialId == material.Id && _materialVersion == material.Version && _globalsVersion == Gpu.GlobalsVersion)
            return;
        _materialId = material.Id;
        _materialVersion = material.Version;
        _globalsVersion = Gpu.GlobalsVersion;
        _gl.Uniform4(_mainTextureArea, new Vector4(material.MainTextureScale, material.MainTextureOffset.X, material.MainTextureOffset.Y));
        _gl.Uniform1(_shineScale, material.Shader.Kind.Shines ? 1f : 0f);
        foreach (var (location, property) in _values)
        {
            var value = material.Effective(property);
            if (property.IsNumber)
                _gl.Uniform1(location, value.X);
            else
                _gl.Uniform4(location, value);
        }
    }

    public void SetItem(in DrawItem item)
    {
        // The local copy has a fixed place on the stack, so its address can be taken without
        // pinning, unlike that of the in parameter.
        var toWorld = item.ToWorld;
        // Nothing is transposed: OpenGL reads the rows in memory as columns, which suits the row
        // vectors of System.Numerics when the shader multiplies matrix by vector.
        _gl.UniformMatrix4(_toWorld, 1, false, (float*)&toWorld);
        // A variant without this uniform has location -1, which saves computing the normal matrix.
        if (_normalToWorld >= 0)
            SetNormals(toWorld);
        if (_currentFirstBone != item.FirstBone)
        {
            _currentFirstBone = item.FirstBone;
            _gl.Uniform1(_firstBone, item.FirstBone);
        }

        SetVector(_probeLight, item.ProbeLight, ref _currentProbeLight);
        // Items with a negative light map index get a zero place, whatever their LightMapPlace
        // holds.
        SetVector(_lightMapPlace, item.LightMapIndex >= 0 ? item.LightMapPlace : Vector4.Zero, ref _currentLightMapPlace);
    }

    private void SetVector(int location, Vector4 value, ref Vector4 current)
    {
        if (current == value)
            return;
        current = value;
        _gl.Uniform4(location, value);
    }

    // The cofactor matrix keeps normals perpendicular under non-uniform scale; the sign keeps them pointing outwards on mirrored objects.
    private void SetNormals(in Matrix4x4 m)
    {
        // For a scale of (2, 1, 1) the rows become (1, 0, 0), (0, 2, 0) and (0, 0, 2), which is
        // the inverse transpose times the determinant. Normals therefore change length. Mirroring
        // x makes the dot product negative, and the sign turns the rows into (-1, 0, 0), (0, 1, 0)
        // and (0, 0, 1).
        var x = new Vector3(m.M11, m.M12, m.M13);
        var y = new Vector3(m.M21, m.M22, m.M23);
        var z = new Vector3(m.M31, m.M32, m.M33);
        var across = Vector3.Cross(y, z);
        var sign = Vector3.Dot(x, across) < 0 ? -1f : 1f;
        var rows = stackalloc Vector3[] { across * sign, Vector3.Cross(z, x) * sign, Vector3.Cross(x, y) * sign };
        _gl.UniformMatrix3(_normalToWorld, 1, false, (float*)rows);
    }

    private int LocationOf(string uniform) => _gl.GetUniformLocation(Name, uniform);

    /// <summary>Adds a material property if this variant uses it. Textures get the next free unit.</summary>
    private void AddProperty(ShaderProperty property)
    {
        var location = LocationOf(property.Name);
        if (location < 0)
            return;
        if (!property.IsTexture)
        {
            _values.Add((location, property));
            return;
        }

        // Taken before the texture is added, so units run 0, 1, 2 without gaps for unused
        // properties. A variant may use up to eight textures before reaching LightMapUnit.
        var unit = _textures.Count;
        _gl.Uniform1(location, unit);
        _textures.Add((unit, property.Name));
    }

    private void SetUnit(string sampler, int unit)
    {
        var location = LocationOf(sampler);
        if (location >= 0)
            _gl.Uniform1(location, unit);
    }
}
