/*
 * Keeps the scenes of a host in an ordered list, with a separate scene for kept objects behind it,
 * and answers searches by walking both. Load and Unload only queue work: an unload takes the scene
 * off the list at once, while ApplyLoadsAndUnloads later destroys its objects and builds the
 * templates that have arrived. That method hands the finished loads back, and its caller marks
 * them as done. The constructor puts a hidden first scene in place, which Boot fills and shows.
 */
using System;
using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>Loads, unloads and searches the scenes of one host.</summary>
internal sealed class SceneSet
{
    private readonly List<Scene> _loaded = [];
    private readonly List<Loading> _loading = [];
    private readonly List<SceneOperation> _unloading = [];
    /// <summary>
    /// Reused by each call of ApplyLoadsAndUnloads, so a returned list holds good only until the
    /// next call.
    /// </summary>
    private readonly List<SceneOperation> _finishedLoads = [];
    private readonly Dictionary<Guid, SceneObject> _byGuid = [];
    /// <summary>
    /// Stays out of the loaded list, so a load that replaces all scenes leaves its objects alone.
    /// </summary>
    private readonly Scene _persistent = new("Persistent", shown: true);

    /// <param name="boot">The name of the first scene, which stays hidden until <see cref="Boot"/>.</param>
    public SceneSet(string boot)
    {
        Active = new Scene(boot, shown: false);
        _loaded.Add(Active);
    }

    public IReadOnlyList<Scene> Loaded => _loaded;

    public Scene Active { get; set; }

    public SceneEnvironment Environment
    {
        get
        {
            // The active scene's environment wins even while that scene is hidden; visibility
            // counts only for the others.
            if (Active.Environment != null)
                return Active.Environment;
            for (var i = _loaded.Count - 1; i >= 0; i--)
            {
                if (_loaded[i].Environment is { } environment && _loaded[i].IsVisible)
                    return environment;
            }

            return SceneEnvironment.Default;
        }
    }

    /// <summary>Shows the first scene, which is built by the given code or else loaded from the content.</summary>
    /// <returns>False if there is neither, so that the scene is empty.</returns>
    public bool Boot(Action? build)
    {
        var template = build == null ? ContentPack.Load<SceneTemplate>(PathOf(Active.Name)) : null;
        template?.BuildInto(Active);
        Active.Show();
        build?.Invoke();
        return build != null || template != null;
    }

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
        var operation = new SceneOperation(null);
        _loading.Add(new Loading(operation, ContentPack.LoadAsync<SceneTemplate>(PathOf(nameOrPath)), additive));
        return operation;
    }

    public SceneOperation Unload(Scene scene)
    {
        var operation = new SceneOperation(scene);
        if (_loaded.Remove(scene))
        {
            scene.IsLoaded = false;
            // With A, B and C loaded and C active, unloading C makes B active. Unloading the last
            // scene creates a new one, so that new objects still have a scene to go to.
            if (Active == scene)
                Active = _loaded.Count > 0 ? _loaded[^1] : Create("Empty");
        }

        _unloading.Add(operation);
        return operation;
    }

    public void Move(SceneObject root, Scene scene)
    {
        if (root.Transform.Parent != null)
            throw new InvalidOperationException($"\"{root.Name}\" cannot be moved to another scene, because it has a parent.");
        if (root.IsDestroyed || root.Scene == scene)
            return;
        root.Transform.LeaveParent();
        root.MoveTo(scene);
        scene.RootList.Add(root.Transform);
        root.UpdateActive();
    }

    public void Keep(SceneObject sceneObject)
    {
        // Move rejects objects with a parent, so the object is detached first.
        sceneObject.Transform.SetParent(null);
        Move(sceneObject, _persistent);
    }

    /// <summary>Adds the scenes that have finished loading and removes those being unloaded. Runs before new components begin.</summary>
    /// <returns>The finished loads, to be marked as done once their components have begun.</returns>
    public IReadOnlyList<SceneOperation> ApplyLoadsAndUnloads()
    {
        _finishedLoads.Clear();
        if (_unloading.Count > 0)
            DestroyUnloaded();
        for (var i = 0; i < _loading.Count; i++)
        {
            var loading = _loading[i];
            if (!loading.Template.IsDone)
                continue;
            // Stepping back keeps the next entry from being skipped: once index 1 of three is
            // removed, the former index 2 sits at 1. Removal comes before AddLoaded, so a failure
            // there cannot repeat the load.
            _loading.RemoveAt(i--);
            if (!loading.Operation.IsAbandoned)
                AddLoaded(loading);
            // An abandoned load is reported too, with its scene left null, so that whoever polls
            // it does not wait forever.
            _finishedLoads.Add(loading.Operation);
        }

        return _finishedLoads;
    }

    /// <summary>Destroys all scenes, persistent objects last.</summary>
    public void Close()
    {
        DestroyUnloaded();
        UnloadAll();
        _persistent.Clear();
    }

    public SceneObject? FindActive(string nameOrPath)
    {
        var slash = nameOrPath.IndexOf('/');
        // The index equal to the count stands for the persistent scene, which is searched last.
        for (var i = 0; i <= _loaded.Count; i++)
        {
            foreach (var root in SceneAt(i).RootList)
            {
                // "Level/Door/Handle" looks for a root named "Level" and passes "Door/Handle" to
                // its Find. A name without a slash matches at any depth.
                var found = slash < 0 ? FindBelow(root, nameOrPath) : FindAtPath(root, nameOrPath[..slash], nameOrPath[(slash + 1)..]);
                if (found is { ActiveInScene: true })
                    return found;
            }
        }

        return null;
    }

    public List<SceneObject> WithTag(string tag)
    {
        var found = new List<SceneObject>();
        VisitActive(sceneObject =>
        {
            if (sceneObject.Tag == tag)
                found.Add(sceneObject);
        });
        return found;
    }

    public List<T> AllOf<T>() where T : class
    {
        var found = new List<T>();
        VisitActive(sceneObject => sceneObject.Collect(found));
        return found;
    }

    public void ChangeGuid(SceneObject sceneObject, Guid oldGuid, Guid newGuid)
    {
        // The entry may have passed to another object that took the same GUID later; it is then
        // left in place.
        if (oldGuid != Guid.Empty && _byGuid.TryGetValue(oldGuid, out var known) && known == sceneObject)
            _byGuid.Remove(oldGuid);
        if (newGuid != Guid.Empty)
            _byGuid[newGuid] = sceneObject;
    }

    /// <summary>
    /// Objects of an unloading scene can still be in the table until they are destroyed, so the
    /// scene's state is checked too.
    /// </summary>
    public SceneObject? WithGuid(Guid guid) =>
        _byGuid.TryGetValue(guid, out var sceneObject) && sceneObject.Scene.IsLoaded ? sceneObject : null;

    // Scene names can contain dots ("World.CNY"), so only a path below "Assets" has its extension removed.
    private static string PathOf(string nameOrPath)
    {
        var path = PackPath.Clean(nameOrPath);
        if (path.StartsWith("Assets/", StringComparison.OrdinalIgnoreCase))
        {
            const string Resources = "Assets/Resources/";
            if (path.StartsWith(Resources, StringComparison.OrdinalIgnoreCase))
                path = path[Resources.Length..];
            // "Assets/Resources/Levels/Cave.x" ends up as "Levels/Cave", but "Assets/Cave.x" as
            // "Assets/Cave".
            path = path[..^Path.GetExtension(path).Length];
        }

        // A bare name, including the "Cave" left over from "Assets/Resources/Cave.x", is looked up
        // in the content; anything with a slash is already a path.
        return path.Contains('/') ? path : EngineHost.Current.Content.PathOfScene(path);
    }

    private static SceneObject? FindAtPath(Transform root, string rootName, string path) =>
        root.Name == rootName ? root.SceneObject.Find(path) : null;

    private static SceneObject? FindBelow(Transform current, string name)
    {
        // Ends the whole branch, so an active search finds nothing below an inactive object.
        if (!current.SceneObject.ActiveInScene)
            return null;
        if (current.Name == name)
            return current.SceneObject;
        for (var i = 0; i < current.ChildCount; i++)
        {
            if (FindBelow(current.Child(i), name) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>The loaded scenes in order, followed by the scene of persistent objects.</summary>
    private Scene SceneAt(int index) => index < _loaded.Count ? _loaded[index] : _persistent;

    private void AddLoaded(Loading loading)
    {
        var scene = new Scene(loading.Template.Asset.Name, shown: false);
        loading.Operation.Scene = scene;
        if (!loading.Additive)
        {
            // Activate it first, so that objects created during the unload do not land in an outgoing scene.
            Active = scene;
            // The new scene is not in the list yet, or it would be cleared along with the old
            // ones.
            UnloadAll();
        }

        try
        {
            loading.Template.Asset.BuildInto(scene);
        }
        catch (Exception exception)
        {
            // The load still completes, with whatever has been built.
            EngineLog.Exception(exception);
        }

        // Listed only after building, so searches made meanwhile do not see a half-built scene.
        _loaded.Add(scene);
        scene.Show();
    }

    private void DestroyUnloaded()
    {
        // Works on a copy, because entries are removed inside the loop; an unload queued meanwhile
        // waits for the next call.
        foreach (var operation in _unloading.ToArray())
        {
            operation.Scene!.Clear();
            operation.IsDone = true;
            _unloading.Remove(operation);
        }
    }

    private void UnloadAll()
    {
        foreach (var scene in _loaded.ToArray())
        {
            // Taken off the list before it is cleared, so a search made during the clearing does
            // not find it.
            _loaded.Remove(scene);
            scene.Clear();
        }
    }

    private void VisitActive(Action<SceneObject> visit)
    {
        for (var i = 0; i <= _loaded.Count; i++)
        {
            foreach (var root in SceneAt(i).RootList)
                VisitBelow(root, visit);
        }
    }

    /// <summary>
    /// Visits a parent before its children, which gives WithTag and AllOf their order within a
    /// scene.
    /// </summary>
    private static void VisitBelow(Transform current, Action<SceneObject> visit)
    {
        if (!current.SceneObject.ActiveInScene)
            return;
        visit(current.SceneObject);
        for (var i = 0; i < current.ChildCount; i++)
            VisitBelow(current.Child(i), visit);
    }

    private sealed record Loading(SceneOperation Operation, AssetRequest<SceneTemplate> Template, bool Additive);
}
