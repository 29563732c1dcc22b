using System;

namespace GameEngine;

/// <summary>Points to a scene object by its lasting identity, across scenes.</summary>
public sealed class GuidReference
{
    public GuidReference(string text) => Guid = Guid.Parse(text);

    public GuidReference(Guid guid) => Guid = guid;

    public Guid Guid { get; }

    /// <summary>The object, or null while its scene is not loaded.</summary>
    public SceneObject? Object => Scenes.WithGuid(Guid);
}
