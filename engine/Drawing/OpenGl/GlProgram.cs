using System.Collections.Generic;
using System.Numerics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>A linked shader variant, and what it was last told.</summary>
internal sealed unsafe class GlProgram
{
    /// <summary>Texture units: the first eight are pages, then come the material's own, at the end those that all shaders share.</summary>
    public const int FirstMaterialUnit = 8;

    public const int LightMapUnit = 13;

    public const int CloudUnit = 14;

    public const int BoneUnit = 15;

    public const int ShadowUnit = 16;

    private const int Pages = 8;

    private readonly GL _gl;
    private readonly List<(int Place, ShaderProperty Property)> _values = [];
    private readonly List<(int Unit, string Property)> _textures = [];
    private readonly int _toWorld;
    private readonly int _normalToWorld;
    private readonly int _firstBone;
    private readonly int _mainTextureArea;
    private readonly int _cutout;
    private readonly int _probeLight;
    private readonly int _lightMapPlace;
    private Material? _material;
    private int _materialVersion;
    private int _globalsVersion;
    private float _cutoutNow = -1;
    private int _firstBoneNow = int.MinValue;
    private Vector4 _probeLightNow = new(float.NaN);
    private Vector4 _lightMapNow = new(float.NaN);

    public GlProgram(GL gl, uint name, ShaderSource source)
    {
        _gl = gl;
        Name = name;
        WantsStraight = source.KeepsAlphaApart;
        gl.UseProgram(name);
        gl.UniformBlockBinding(name, gl.GetUniformBlockIndex(name, "View"), 0);
        _toWorld = Place("toWorld");
        _normalToWorld = Place("normalToWorld");
        _firstBone = Place("firstBone");
        _mainTextureArea = Place("mainTextureArea");
        _cutout = Place("cutout");
        _probeLight = Place("probeLight");
        _lightMapPlace = Place("lightMapPlace");
        SetUnit("lightMap", LightMapUnit);
        SetUnit("cloudTexture", CloudUnit);
        SetUnit("bones", BoneUnit);
        SetUnit("shadowMap", ShadowUnit);
        HasPages = Place("pages[0]") >= 0;
        for (var page = 0; page < Pages; page++)
            SetUnit($"pages[{page}]", page);
        foreach (var property in source.Properties.Values)
            Find(property);
    }

    public uint Name { get; }

    /// <summary>Whether the colours of textures come without their alpha multiplied in.</summary>
    public bool WantsStraight { get; }

    /// <summary>Whether vertices choose among pages; other shaders see the first page as their main texture.</summary>
    public bool HasPages { get; }

    /// <summary>The material's textures and the units where the shader looks for them.</summary>
    public IReadOnlyList<(int Unit, string Property)> Textures => _textures;

    public int Place(string uniform) => _gl.GetUniformLocation(Name, uniform);

    public void SetMaterial(Material material, float cutout)
    {
        if (_cutoutNow != cutout)
            _gl.Uniform1(_cutout, _cutoutNow = cutout);
        if (_material == material && _materialVersion == material.Version && _globalsVersion == Gpu.GlobalsVersion)
            return;
        _material = material;
        _materialVersion = material.Version;
        _globalsVersion = Gpu.GlobalsVersion;
        _gl.Uniform4(_mainTextureArea, new Vector4(material.MainTextureScale, material.MainTextureOffset.X, material.MainTextureOffset.Y));
        foreach (var (place, property) in _values)
        {
            var value = material.Effective(property);
            if (property.IsNumber)
                _gl.Uniform1(place, value.X);
            else
                _gl.Uniform4(place, value);
        }
    }

    public void SetItem(in DrawItem item)
    {
        var toWorld = item.ToWorld;
        _gl.UniformMatrix4(_toWorld, 1, false, (float*)&toWorld);
        if (_normalToWorld >= 0)
            SetNormals(toWorld);
        if (_firstBoneNow != item.FirstBone)
            _gl.Uniform1(_firstBone, _firstBoneNow = item.FirstBone);
        if (_probeLightNow != item.ProbeLight)
            _gl.Uniform4(_probeLight, _probeLightNow = item.ProbeLight);
        var lightMap = item.LightMapIndex >= 0 ? item.LightMapPlace : Vector4.Zero;
        if (_lightMapNow != lightMap)
            _gl.Uniform4(_lightMapPlace, _lightMapNow = lightMap);
    }

    // The cofactors of the turn and scale keep normals upright on squashed things, and mirrored ones lit like their twins.
    private void SetNormals(in Matrix4x4 m)
    {
        var x = new Vector3(m.M11, m.M12, m.M13);
        var y = new Vector3(m.M21, m.M22, m.M23);
        var z = new Vector3(m.M31, m.M32, m.M33);
        var across = Vector3.Cross(y, z);
        var sign = Vector3.Dot(x, across) < 0 ? -1f : 1f;
        var rows = stackalloc Vector3[] { across * sign, Vector3.Cross(z, x) * sign, Vector3.Cross(x, y) * sign };
        _gl.UniformMatrix3(_normalToWorld, 1, false, (float*)rows);
    }

    private void Find(ShaderProperty property)
    {
        var place = Place(property.Name);
        if (place < 0)
            return;
        if (!property.IsTexture)
        {
            _values.Add((place, property));
            return;
        }

        var unit = FirstMaterialUnit + _textures.Count;
        _gl.Uniform1(place, unit);
        _textures.Add((unit, property.Name));
    }

    private void SetUnit(string sampler, int unit)
    {
        var place = Place(sampler);
        if (place >= 0)
            _gl.Uniform1(place, unit);
    }
}
