using System;

namespace GameEngine;

/// <summary>What a scene is built from.</summary>
public sealed class SceneTemplate : EngineObject
{
    private readonly Action<Scene> _build;

    internal SceneTemplate(string name, Action<Scene> build) : base(name) => _build = build;

    /// <summary>Builds the scene's objects without activating them.</summary>
    public Scene Preview()
    {
        var scene = new Scene(Name, shown: false);
        _build(scene);
        return scene;
    }

    internal void BuildInto(Scene scene) => _build(scene);
}
