using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A tree of objects to make copies of.</summary>
public sealed class ObjectTemplate : EngineObject
{
    private Func<Scene, SceneObject>? _build;
    private SceneObject? _root;

    /// <summary>Makes a template of an object as it is now; the object itself stays what it was.</summary>
    public ObjectTemplate(SceneObject original) : this(original.Name, scene => ObjectCopier.Copy(original, scene, null)) => _ = Root;

    /// <param name="build">Builds the original in the scene given; runs on the main thread, when somebody first needs it.</param>
    internal ObjectTemplate(string name, Func<Scene, SceneObject> build) : base(name) => _build = build;

    /// <summary>The original, which never wakes. It can be searched without making a copy.</summary>
    public SceneObject Root
    {
        get
        {
            if (_build == null)
                return _root!;
            _root = _build(new Scene(Name, shown: false));
            // It holds all that the original was made from.
            _build = null;
            return _root;
        }
    }

    /// <summary>Makes a copy that wakes inside this call; what is left out comes from the template.</summary>
    /// <param name="position">In the world.</param>
    /// <param name="rotation">In the world.</param>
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
