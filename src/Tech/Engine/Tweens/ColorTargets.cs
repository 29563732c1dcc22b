using System;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>The colours that a tween can change on an object: its world text, or else its materials, or else its light.</summary>
internal sealed class ColorTargets
{
    private readonly WorldText? _text;
    private readonly Material?[] _materials = [];
    private readonly Light? _light;
    private readonly string _property;

    /// <param name="property">The material's colour property; materials without it fall back to "_TintColor".</param>
    public ColorTargets(SceneObject sceneObject, string property)
    {
        _property = property;
        _text = sceneObject.Get<WorldText>();
        if (_text != null)
            return;
        if (sceneObject.Get<Renderer>() is { } renderer)
            _materials = renderer.Materials;
        else
            _light = sceneObject.Get<Light>();
    }

    public Color[] Read()
    {
        if (_text != null)
            return [_text.Color];
        if (_light != null)
            return [_light.Color];
        return Array.ConvertAll(_materials, material => material?.GetColor(NameIn(material)) ?? default);
    }

    public void Write(Color[] colors)
    {
        if (_text != null)
            _text.Color = colors[0];
        else if (_light != null)
            _light.Color = colors[0];
        for (var i = 0; i < _materials.Length; i++)
            _materials[i]?.SetColor(NameIn(_materials[i]!), colors[i]);
    }

    private string NameIn(Material material) => material.Has(_property) ? _property : "_TintColor";
}
