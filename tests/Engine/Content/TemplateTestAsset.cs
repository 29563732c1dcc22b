using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tests.Content;

/// <summary>A data asset class for testing that a source can set public and private fields, dictionaries and lists of assets.</summary>
public sealed class TemplateTestAsset : AuthoredAsset
{
    public float Strength;
    public Dictionary<TemplateTestMood, string> Names = [];
    public IReadOnlyList<TextAsset> Notes = [];

    private readonly Vector2 _direction = Vector2.UnitY;

    public Vector2 Direction => _direction;
}
