using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A physical for any template that needs no code of its own.</summary>
public class PhysicalGeneric : Physical
{
    private readonly object? _prefabKey;

    public PhysicalGeneric(Scope scope, object prefabKey) : base(scope) => _prefabKey = prefabKey;

    /// <summary>Wraps an existing scene object.</summary>
    public PhysicalGeneric(Scope scope, SceneObject sceneObject, bool preserve) : base(sceneObject, scope, preserve)
    {
    }

    public override object? PrefabKey => _prefabKey;
}
