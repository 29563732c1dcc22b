using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A tree of scene objects that can be instantiated; a prefab.</summary>
public sealed class ObjectTemplate : EngineObject
{
    private Func<Scene, SceneObject>? _build;
    private SceneObject? _root;

    /// <param name="build">Builds <see cref="Root"/> in a scene. Runs on the main thread when it is first needed.</param>
    internal ObjectTemplate(string name, Func<Scene, SceneObject> build) : base(name) => _build = build;

    /// <summary>The original object, which is never activated. It can be searched without instantiating it.</summary>
    public SceneObject Root
    {
        get
        {
            if (_build == null)
                return _root!;
            _root = _build(new Scene(Name, shown: false));
            // Release the builder, which references the whole source.
            _build = null;
            return _root;
        }
    }

    /// <summary>Instantiates and activates a copy, using the template's values for omitted arguments.</summary>
    /// <param name="position">The position in world space.</param>
    /// <param name="rotation">The rotation in world space.</param>
    public SceneObject Instantiate(Vector3? position = null, Quaternion? rotation = null, Transform? parent = null)
    {
        var copy = ObjectCopier.Copy(Root, parent?.SceneObject.Scene ?? Scenes.Active, parent);
        copy.Name = Name + "(Clone)";
        if (position != null)
            copy.Transform.Position = position.Value;
        if (rotation != null)
            copy.Transform.Rotation = rotation.Value;
        copy.Release();
        return copy;
    }

    private protected override void DestroyNow() => _root?.Destroy();
}
