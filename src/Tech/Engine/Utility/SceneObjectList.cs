/*
 * Wraps a private list so that entries can be added, read and replaced, but not removed.
 */
using System.Collections.Generic;
using GameEngine;

namespace Tech.Engine.Utility;

/// <summary>A list of scene objects. Not used at present.</summary>
public sealed class SceneObjectList
{
    private readonly List<SceneObject> _sceneObjects = [];

    public int Count => _sceneObjects.Count;

    public SceneObject this[int index]
    {
        get => _sceneObjects[index];
        // An index equal to Count throws; only Add appends.
        set => _sceneObjects[index] = value;
    }

    public void Add(SceneObject sceneObject) => _sceneObjects.Add(sceneObject);
}
