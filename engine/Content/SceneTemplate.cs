using System;

namespace GameEngine;

/// <summary>What a scene is built from.</summary>
public sealed class SceneTemplate : EngineObject
{
    private readonly Action<Scene> _build;

    internal SceneTemplate(string name, Action<Scene> build) : base(name) => _build = build;

    internal void BuildInto(Scene scene) => _build(scene);
}
