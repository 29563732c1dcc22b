using System;

namespace GameEngine;

/// <summary>Refers to a scene object by its persistent GUID, across scenes.</summary>
public sealed class GuidReference
{
    public GuidReference(string text) => Guid = Guid.Parse(text);

    public GuidReference(Guid guid) => Guid = guid;

    public Guid Guid { get; }

    /// <summary>The object with that GUID, or null while its scene is not loaded.</summary>
    public SceneObject? Object => Scenes.WithGuid(Guid);
}
