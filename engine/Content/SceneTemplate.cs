using System;

namespace GameEngine;

/// <summary>A scene asset, from which scenes are built.</summary>
public sealed class SceneTemplate : EngineObject
{
    private readonly Action<Scene> _build;

    internal SceneTemplate(string name, Action<Scene> build) : base(name) => _build = build;

    /// <summary>Builds the scene's objects without activating them or adding them to the loaded scenes.</summary>
    public Scene Preview()
    {
        var scene = new Scene(Name, shown: false);
        _build(scene);
        return scene;
    }

    /// <summary>Adds the scene's objects and its environment to a scene.</summary>
    internal void BuildInto(Scene scene) => _build(scene);
}
