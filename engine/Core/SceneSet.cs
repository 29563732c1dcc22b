using System;
using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>Keeps the scenes of one host.</summary>
internal sealed class SceneSet
{
    private readonly List<Scene> _loaded = [];
    private readonly List<(SceneOperation Operation, AssetRequest<SceneTemplate> Template, string Name, bool Additive)> _loading = [];
    private readonly List<SceneOperation> _unloading = [];
    private readonly Dictionary<Guid, SceneObject> _byGuid = [];
    private readonly Scene _kept = new("Kept", shown: true);

    public SceneSet()
    {
        Active = Create("Bootstrap");
        _loaded.Insert(0, _kept);
    }

    public IReadOnlyList<Scene> Loaded => _loaded;

    public Scene Active { get; set; }

    public Scene Create(string name)
    {
        var scene = new Scene(name, shown: true);
        _loaded.Add(scene);
        return scene;
    }

    public Scene? Find(string name)
    {
        foreach (var scene in _loaded)
        {
            if (scene.Name == name)
                return scene;
        }

        return null;
    }

    public SceneOperation Load(string nameOrPath, bool additive)
    {
        var path = CleanPath(nameOrPath);
        var operation = new SceneOperation(null);
        _loading.Add((operation, ContentPack.LoadAsync<SceneTemplate>(path), path[(path.LastIndexOf('/') + 1)..], additive));
        return operation;
    }

    public SceneOperation Unload(Scene scene)
    {
        var operation = new SceneOperation(scene);
        if (_loaded.Remove(scene))
        {
            scene.IsLoaded = false;
            if (Active == scene)
                Active = _loaded.Count > 1 ? _loaded[1] : Create("Empty");
        }

        _unloading.Add(operation);
        return operation;
    }

    public void Move(SceneObject root, Scene scene)
    {
        if (root.Transform.Parent != null)
            throw new InvalidOperationException($"{root.Name} is no root object: only roots change their scene by themselves.");
        if (root.IsDestroyed || root.Scene == scene)
            return;
        root.Transform.LeaveParent();
        root.MoveTo(scene);
        scene.AddRoot(root.Transform);
        root.UpdateActive();
    }

    public void Keep(SceneObject thing)
    {
        thing.Transform.SetParent(null);
        Move(thing, _kept);
    }

    /// <summary>Brings in what has finished loading and clears away what is to go. Runs before components begin.</summary>
    public List<SceneOperation> Settle()
    {
        foreach (var operation in _unloading)
        {
            operation.Scene!.Clear();
            operation.Progress = 1;
            operation.IsDone = true;
        }

        _unloading.Clear();
        var joined = new List<SceneOperation>();
        for (var i = 0; i < _loading.Count; i++)
        {
            var (operation, template, name, additive) = _loading[i];
            if (!template.IsDone)
                continue;
            _loading.RemoveAt(i--);
            if (!additive)
                ClearAll();
            var scene = new Scene(name, shown: false);
            template.Asset.BuildInto(scene);
            _loaded.Add(scene);
            if (!additive)
                Active = scene;
            scene.Show();
            operation.Scene = scene;
            joined.Add(operation);
        }

        return joined;
    }

    public void ClearAll()
    {
        foreach (var scene in _loaded.ToArray())
        {
            if (scene == _kept)
                continue;
            _loaded.Remove(scene);
            scene.Clear();
        }
    }

    /// <summary>Ends everything, kept objects last.</summary>
    public void Close()
    {
        ClearAll();
        _kept.Clear();
    }

    public SceneObject? FindActive(string nameOrPath)
    {
        var slash = nameOrPath.IndexOf('/');
        foreach (var scene in _loaded)
        {
            foreach (var root in scene.RootList)
            {
                var found = slash < 0
                    ? FindBelow(root, nameOrPath)
                    : root.Name == nameOrPath[..slash] ? root.SceneObject.Find(nameOrPath[(slash + 1)..]) : null;
                if (found is { ActiveInScene: true })
                    return found;
            }
        }

        return null;
    }

    public List<SceneObject> WithTag(string tag)
    {
        var found = new List<SceneObject>();
        VisitActive(thing =>
        {
            if (thing.Tag == tag)
                found.Add(thing);
        });
        return found;
    }

    public List<T> AllOf<T>() where T : class
    {
        var found = new List<T>();
        VisitActive(thing => thing.Collect(found));
        return found;
    }

    public void Identify(SceneObject thing, Guid old, Guid now)
    {
        if (old != Guid.Empty && _byGuid.TryGetValue(old, out var known) && known == thing)
            _byGuid.Remove(old);
        if (now != Guid.Empty)
            _byGuid[now] = thing;
    }

    public SceneObject? WithGuid(Guid guid) => _byGuid.GetValueOrDefault(guid);

    private static SceneObject? FindBelow(Transform place, string name)
    {
        if (!place.SceneObject.ActiveInScene)
            return null;
        if (place.Name == name)
            return place.SceneObject;
        for (var i = 0; i < place.ChildCount; i++)
        {
            if (FindBelow(place.Child(i), name) is { } found)
                return found;
        }

        return null;
    }

    // Names hold dots ("World.CNY"): only the file of a path below "Assets" has an ending to cut off.
    private static string CleanPath(string path)
    {
        path = path.Replace('\\', '/');
        const string Resources = "Assets/Resources/";
        if (!path.StartsWith("Assets/", StringComparison.OrdinalIgnoreCase))
            return path;
        if (path.StartsWith(Resources, StringComparison.OrdinalIgnoreCase))
            path = path[Resources.Length..];
        return path[..^Path.GetExtension(path).Length];
    }

    private void VisitActive(Action<SceneObject> visit)
    {
        foreach (var scene in _loaded)
        {
            foreach (var root in scene.RootList)
                VisitBelow(root, visit);
        }
    }

    private static void VisitBelow(Transform place, Action<SceneObject> visit)
    {
        if (!place.SceneObject.ActiveInScene)
            return;
        visit(place.SceneObject);
        for (var i = 0; i < place.ChildCount; i++)
            VisitBelow(place.Child(i), visit);
    }
}
