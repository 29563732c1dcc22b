using System;

namespace GameEngine;

/// <summary>What a scene is built from.</summary>
public sealed class SceneTemplate : EngineObject
{
    private readonly Action<Scene> _build;

    internal SceneTemplate(string name, Action<Scene> build) : base(name) => _build = build;

    /// <summary>The objects of the scene as they would stand in it. They never wake.</summary>
    public Scene Preview()
    {
        var scene = new Scene(Name, shown: false);
        _build(scene);
        return scene;
    }

    internal void BuildInto(Scene scene) => _build(scene);
}
