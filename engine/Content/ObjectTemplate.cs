using System.Numerics;

namespace GameEngine;

/// <summary>A tree of objects to make copies of.</summary>
public sealed class ObjectTemplate : EngineObject
{
    internal ObjectTemplate(SceneObject root) : base(root.Name) => Root = root;

    /// <summary>The original, which never wakes. It can be searched without making a copy.</summary>
    public SceneObject Root { get; }

    /// <summary>Makes a copy that wakes inside this call; what is left out comes from the template.</summary>
    public SceneObject Instantiate(Vector3? position = null, Quaternion? rotation = null, Transform? parent = null)
    {
        var copy = ObjectCopier.Copy(Root);
        copy.Name = Name + "(Clone)";
        if (parent != null)
            copy.Transform.SetParent(parent, keepWorld: false);
        if (position != null)
            copy.Transform.Position = position.Value;
        if (rotation != null)
            copy.Transform.Rotation = rotation.Value;
        return copy;
    }
}
