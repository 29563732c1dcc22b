using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A named object in a scene, with a place in the hierarchy and a set of components.</summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<Component> _components = [];
    private bool _active = true;
    private bool _held;
    private Guid _guid;

    /// <summary>Creates an empty object in the active scene.</summary>
    public SceneObject(string name = "Object") : this(name, Scenes.Active)
    {
    }

    /// <param name="held">Whether the object stays inactive until <see cref="Release"/>, so that it can be built first.</param>
    internal SceneObject(string name, Scene scene, Transform? parent = null, bool held = false) : base(name)
    {
        _held = held;
        Scene = scene;
        Transform = new Transform();
        Transform.AttachTo(this);
        _components.Add(Transform);
        Transform.AttachNew(parent);
        ActiveInScene = !held && (parent != null ? parent.SceneObject.ActiveInScene : scene.IsShown);
    }

    public Transform Transform { get; }

    public Scene Scene { get; private set; }

    public string Tag { get; set; } = "";

    /// <summary>The layer, from 0 to 31. Children have their own; see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>The object's own active flag; <see cref="ActiveInScene"/> also considers its parents.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value || IsDestroyed)
                return;
            _active = value;
            UpdateActive();
        }
    }

    /// <summary>Whether the object and all its parents are active. Always false for the objects of a template.</summary>
    public bool ActiveInScene { get; private set; }

    /// <summary>The persistent id by which <see cref="GuidReference"/> finds the object; empty if it has none.</summary>
    public Guid Guid
    {
        get => _guid;
        set
        {
            if (IsDestroyed)
                return;
            Scenes.ChangeGuid(this, _guid, value);
            _guid = value;
        }
    }

    internal IReadOnlyList<Component> Components => _components;

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Adds a component of a class that is known only at run time.</summary>
    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>The first component that is a <typeparamref name="T"/>, base types and interfaces included.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T wanted)
                return wanted;
        }

        return null;
    }

    /// <summary>The first component of a class or interface that is known only at run time.</summary>
    public Component? Get(Type type) => _components.Find(type.IsInstanceOfType);

    public IReadOnlyList<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    /// <summary>The components of the object itself, then of its descendants, depth first.</summary>
    /// <param name="inactiveToo">
    /// Whether to look into inactive objects. "Active" counts from this object down, so that a template that starts hidden is searched too.
    /// </param>
    public List<T> GetBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        CollectBelow(found, inactiveToo);
        return found;
    }

    /// <summary>Adds to a list the components that <see cref="GetBelow"/> would return.</summary>
    public void CollectBelow<T>(List<T> found, bool inactiveToo = false) where T : class
    {
        Collect(found);
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.Child(i).SceneObject;
            if (inactiveToo || child._active)
                child.CollectBelow(found, inactiveToo);
        }
    }

    /// <summary>Finds the descendant at a path such as "Body/Head", or returns null. An empty path is the object itself.</summary>
    /// <remarks>Names must match exactly. Inactive objects are found too, but at each level only the first child of a name.</remarks>
    public SceneObject? Find(string path)
    {
        var current = Transform;
        var rest = path.AsSpan();
        while (rest.Length > 0)
        {
            var slash = rest.IndexOf('/');
            var name = slash < 0 ? rest : rest[..slash];
            rest = slash < 0 ? default : rest[(slash + 1)..];
            var child = current.FindChild(name);
            if (child == null)
                return null;
            current = child;
        }

        return current.SceneObject;
    }

    /// <summary>Returns the descendant at a path, as <see cref="Find"/> does, for callers that cannot work without it.</summary>
    /// <exception cref="InvalidOperationException">There is no such descendant.</exception>
    public SceneObject Require(string path) => Find(path) ?? throw new InvalidOperationException($"\"{Name}\" has no child \"{path}\".");

    /// <summary>
    /// Creates a copy of the object and its descendants, under the same parent. The copy of a template's object becomes a root of the active scene.
    /// </summary>
    public SceneObject Clone()
    {
        // The original may belong to a template, whose scene is never shown.
        var copy = ObjectCopier.Copy(this, Scene.IsShown ? Scene : Scenes.Active, Scene.IsShown ? Transform.Parent : null);
        copy.Release();
        return copy;
    }

    public void DestroyChildren()
    {
        foreach (var child in Transform.Children)
            child.SceneObject.Destroy();
    }

    /// <summary>The first active object with a name, or at a path that begins with the name of a root, in all loaded scenes.</summary>
    public static SceneObject? FindActive(string nameOrPath) => Scenes.FindActive(nameOrPath);

    /// <summary>All active objects with the tag, in scene order.</summary>
    public static List<SceneObject> WithTag(string tag) => Scenes.WithTag(tag);

    /// <summary>All components of that type on active objects, in scene order.</summary>
    public static List<T> AllOf<T>() where T : class => Scenes.AllOf<T>();

    /// <summary>Whether a bit mask of layers contains the object's layer.</summary>
    internal bool IsInLayers(int mask) => (mask >> Layer & 1) != 0;

    /// <summary>Copies the tag, layer, active flag and local pose of another object, before this one wakes.</summary>
    internal void CopyStateFrom(SceneObject original)
    {
        Tag = original.Tag;
        Layer = original.Layer;
        _active = original._active;
        Transform.CopyPoseFrom(original.Transform);
    }

    internal Component Add(Component component)
    {
        if (component is UiRect && Transform.UiRect is { } existing)
            return existing;
        component.AttachTo(this);
        if (IsDestroyed)
        {
            component.Destroy();
            return component;
        }

        _components.Add(component);
        component.UpdateLiveState();
        return component;
    }

    internal void RemoveDestroyed(Component component) => _components.Remove(component);

    internal void Collect<T>(List<T> found) where T : class
    {
        foreach (var component in _components)
        {
            if (component is T wanted)
                found.Add(wanted);
        }
    }

    /// <summary>Activates an object that was held, and wakes it and its descendants, parents first.</summary>
    internal void Release()
    {
        _held = false;
        UpdateActive();
    }

    /// <summary>Propagates a change of parent, scene or active flag down the hierarchy.</summary>
    internal void UpdateActive()
    {
        if (IsDestroyed)
            return;
        var parent = Transform.Parent;
        var active = _active && !_held && (parent != null ? parent.SceneObject.ActiveInScene : Scene.IsShown);
        if (active == ActiveInScene)
            return;
        ActiveInScene = active;
        // Iterate over snapshots, because hooks may add and remove components and children.
        foreach (var component in _components.ToArray())
        {
            component.UpdateLiveState();
            if (ActiveInScene != active)
                return;
        }

        foreach (var child in Transform.Children)
        {
            child.SceneObject.UpdateActive();
            if (ActiveInScene != active)
                return;
        }
    }

    /// <summary>Sets the scene of the object and its descendants.</summary>
    internal void MoveTo(Scene scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).SceneObject.MoveTo(scene);
    }

    private protected override void DestroyNow()
    {
        BeginDestroy();
        FinishDestroy();
        Transform.LeaveParent();
    }

    private void BeginDestroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        ActiveInScene = false;
        Scenes.ChangeGuid(this, _guid, Guid.Empty);
        foreach (var component in _components.ToArray())
            component.BeginDestroy();
        foreach (var child in Transform.Children)
            child.SceneObject.BeginDestroy();
    }

    private void FinishDestroy()
    {
        foreach (var component in _components.ToArray())
            component.FinishDestroy();
        foreach (var child in Transform.Children)
            child.SceneObject.FinishDestroy();
    }
}
