using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine;

/// <summary>Loads one part of the running program and owns everything that it adds to the scene, destroying it all when deleted.</summary>
/// <remarks>Loading begins with the next <see cref="Transient.StepAll"/>, when all constructors have run.</remarks>
public abstract class Scope : Service
{
    private static readonly List<Scope> ActiveScopeList = [];
    private static readonly List<Scope> LivingScopeList = [];
    private static string _mainEngineSceneName = "Bootstrap";

    private readonly List<Physical> _physicals = [];
    private readonly List<EngineObject> _sceneObjects = [];
    private readonly SceneObject _parentSceneObject;

    // If this is above 0 after loading, one of the routines has thrown.
    private int _unfinishedRoutines;

    /// <param name="keepScreenActive">Whether to keep the device's screen on while the scope is active.</param>
    protected Scope(bool keepScreenActive)
    {
        _parentSceneObject = new SceneObject(ToString());
        KeepScreenActive = keepScreenActive;
        Scenes.Move(_parentSceneObject, Scenes.Find(_mainEngineSceneName)
            ?? throw new InvalidOperationException($"No scene {_mainEngineSceneName} is loaded for {this}"));
        InLoadingPhase = true;
        Loading = NewCoroutine(StartLoading, startImmediate: false, $"{GetType().Name}_{nameof(LoadAllContent)}");
        Loading.Deleted += FinishLoading;
        Deleted += OnDelete;
        LivingScopeList.Add(this);
    }

    /// <summary>The live scopes whose physicals have loaded, in the order in which that happened. Not used at present.</summary>
    public static IReadOnlyList<Scope> ActiveScopes => ActiveScopeList;

    /// <summary>Whether any active scope keeps the device's screen on.</summary>
    public static bool ShouldKeepScreenOn => ActiveScopeList.Exists(static scope => scope.KeepScreenActive);

    /// <summary>The assets loaded for this scope.</summary>
    public ManagedAssets Assets { get; } = new();

    /// <summary>A transient that ends when loading has finished.</summary>
    public Transient Loading { get; }

    public bool IsLoading => !Loading.IsDeleted;

    /// <summary>Whether the scope is still loading or running <see cref="PostLoad"/>.</summary>
    public bool InLoadingPhase { get; set; }

    public bool KeepScreenActive { get; }

    public Dictionary<Collider, Physical> CollidersToPhysicals { get; } = [];

    public Dictionary<Collider2D, Physical2D> Colliders2DToPhysicals { get; } = [];

    public virtual bool ShouldShowLoadingIcon => true;

    /// <summary>The asset that this scope has loaded under a key.</summary>
    public EngineObject? this[object key]
    {
        get
        {
            Assert.True(Assets.ContainsKey(key), "Key {0} was not loaded in scope assets", key);
            return Assets[key];
        }
        set => Assets[key] = value;
    }

    /// <summary>All live scopes, including those still loading, in order of creation.</summary>
    internal static IReadOnlyList<Scope> LivingScopes => LivingScopeList;

    /// <summary>Chooses the scene in which scopes put their objects.</summary>
    public static void SetMainEngineSceneName(string sceneName) => _mainEngineSceneName = sceneName;

    /// <summary>Enables or disables the device's screen timeout, as the active scopes require.</summary>
    public static void UpdateScreenTimeoutSetting() => Application.KeepsScreenOn = ShouldKeepScreenOn;

    /// <summary>Returns the physical that owns a collider, or null.</summary>
    public static Physical? GetPhysical(Collider collider)
    {
        foreach (var scope in ActiveScopeList)
        {
            if (scope.CollidersToPhysicals.TryGetValue(collider, out var physical))
                return physical;
        }

        return null;
    }

    /// <summary>Returns the physical that owns a 2D collider, or null.</summary>
    public static Physical2D? GetPhysical(Collider2D collider)
    {
        foreach (var scope in ActiveScopeList)
        {
            if (scope.Colliders2DToPhysicals.TryGetValue(collider, out var physical))
                return physical;
        }

        return null;
    }

    /// <summary>Returns the physical that controls a scene object, or null. Not used at present.</summary>
    public static Physical? GetPhysical(SceneObject sceneObject) => Find(physical => physical.MatchesSceneObject(sceneObject));

    /// <summary>Not used at present.</summary>
    public static Physical2D? GetPhysical2D(SceneObject sceneObject) => (Physical2D?)GetPhysical(sceneObject);

    /// <summary>Returns a ray's nearest hit.</summary>
    public static RaycastResult Raycast(Ray ray, float maxDistance, int layerMask) =>
        Physics.RayCast(ray, out var hit, maxDistance, layerMask) ? Result(hit, GetPhysical(hit.Collider)) : default;

    /// <summary>Returns a ray's nearest hit, ignoring physicals of certain types. Not used at present.</summary>
    public static RaycastResult Raycast(Ray ray, float maxDistance, int layerMask, Type[] ignorePhysicalTypes)
    {
        foreach (var hit in Physics.RayCastAll(ray, maxDistance, layerMask))
        {
            var physical = Find(candidate => candidate.State == PhysicalState.Instantiated
                && candidate.Colliders != null && Array.IndexOf(candidate.Colliders, hit.Collider) >= 0);
            if (!Array.Exists(ignorePhysicalTypes, type => type.IsInstanceOfType(physical)))
                return Result(hit, physical);
        }

        return default;
    }

    /// <summary>Returns all of a ray's hits, nearest first.</summary>
    public static List<RaycastResult> RaycastAll(Ray ray, float maxDistance, int layerMask) =>
        Physics.RayCastAll(ray, maxDistance, layerMask).ConvertAll(static hit => Result(hit, GetPhysical(hit.Collider)));

    /// <summary>Returns the hit physical with the highest priority, the nearest in a tie. If no physical is hit, returns the nearest hit.</summary>
    public static RaycastResult RaycastPriority(Ray ray, float maxDistance, int layerMask)
    {
        RaycastResult best = default;
        foreach (var found in RaycastAll(ray, maxDistance, layerMask))
        {
            if (!best.HitSomething || HasHigherPriority(found.Physical, best.Physical))
                best = found;
        }

        return best;
    }

    public override string ToString() => $"{GetType().Name}({TransientId})";

    public virtual void SetActive(bool active)
    {
        foreach (var physical in _physicals.ToArray())
            physical.SetActive(active);
    }

    /// <summary>Loads all physicals that are not loaded yet, and the assets of those that already have a scene object.</summary>
    /// <returns>A barrier that ends when all of them have loaded.</returns>
    public Barrier LoadAllPhysicals()
    {
        var barrier = new Barrier("Scope Loading");
        foreach (var physical in _physicals.ToArray())
        {
            if (physical.State != PhysicalState.Loaded)
                barrier.Add(new Coroutine(physical.Load));
        }

        return barrier;
    }

    /// <summary>Adds a physical to the scope. Physicals call this themselves when they are constructed or cloned.</summary>
    public void Add(Physical physical)
    {
        _physicals.Add(physical);
        SetDependant(physical);
        physical.Deleted += RemovePhysical;
    }

    public void RemovePhysical(Transient physical) => _physicals.Remove((Physical)physical);

    /// <summary>Returns the first physical of exactly that class that is not a clone, or null.</summary>
    public Physical? FindMaster(Type physicalType) =>
        _physicals.Find(physical => physical.GetType() == physicalType && !physical.IsClone);

    public T? FindMaster<T>() where T : Physical => (T?)FindMaster(typeof(T));

    /// <summary>Creates and instantiates a clone of the first physical of exactly that class, which must be loaded.</summary>
    public T CloneMaster<T>(Vector3? position = null, Quaternion? rotation = null, Vector3? scale = null) where T : Physical
    {
        var master = FindMaster<T>() ?? throw new InvalidOperationException($"No master of type {typeof(T)} found!");
        return master.Clone(position, rotation, scale);
    }

    public T CloneMaster<T>(RuntimeObject place) where T : Physical => CloneMaster<T>(place.Position, place.Rotation, place.LocalScale);

    /// <summary>Instantiates a loaded template as an object that the scope owns.</summary>
    public SceneObject Instantiate(object key) => TakeOwnership(((ObjectTemplate)this[key]!).Instantiate());

    /// <summary>Creates an empty object that the scope owns.</summary>
    public SceneObject NewSceneObject(string name) => TakeOwnership(new SceneObject(name));

    /// <summary>Makes the scope destroy an object when the scope ends.</summary>
    public void AddSceneObject(EngineObject sceneObject) => _sceneObjects.Add(sceneObject);

    /// <summary>Returns the scope's root object. The objects that the scope creates are placed below it, except those on the canvas.</summary>
    public SceneObject GetParentSceneObject() => _parentSceneObject.Exists()
        ? _parentSceneObject
        : throw new InvalidOperationException("Scope SceneObject is null (or destroyed): " + this);

    public void OnDelete(Transient t)
    {
        Unload();
        UpdateScreenTimeoutSetting();
    }

    public void Unload()
    {
        DestroyAll(false);
        ActiveScopeList.Remove(this);
        LivingScopeList.Remove(this);
    }

    /// <summary>Deletes all dependants, newest first, and then destroys all objects that the scope owns. The scope itself is not deleted.</summary>
    /// <param name="destroyTransients">Not used.</param>
    public void DestroyAll(bool destroyTransients)
    {
        var dependants = GetDependants().ToArray();
        for (var i = dependants.Length - 1; i >= 0; i--)
            dependants[i].Delete();
        foreach (var sceneObject in _sceneObjects)
            sceneObject.Destroy();
        _sceneObjects.Clear();
        _parentSceneObject.Destroy();
    }

    /// <summary>Constructs the scope's physicals.</summary>
    protected abstract void CreatePhysicals();

    /// <summary>Runs once everything is loaded.</summary>
    protected virtual void PostLoad()
    {
    }

    /// <summary>Creates and loads the physicals.</summary>
    /// <remarks>An override loads what the physicals need before it calls this method, and everything else afterwards.</remarks>
    protected virtual IEnumerator LoadAllContent()
    {
        _unfinishedRoutines++;
        if (ShouldShowLoadingIcon)
            LoadingIcon.Show(Loading);
        CreatePhysicals();
        yield return LoadAllPhysicals();
        ActiveScopeList.Add(this);
        UpdateScreenTimeoutSetting();
        _unfinishedRoutines--;
    }

    private static Physical? Find(Predicate<Physical> condition)
    {
        foreach (var scope in ActiveScopeList)
        {
            if (scope._physicals.Find(condition) is { } physical)
                return physical;
        }

        return null;
    }

    private static bool HasHigherPriority(Physical? physical, Physical? other) =>
        physical != null && (other == null || physical.ColliderPriority > other.ColliderPriority);

    private static RaycastResult Result(RayHit hit, Physical? physical) =>
        new() { HitSomething = true, HitInfo = hit, Physical = physical };

    // If LoadAllContent refuses to start, this call throws and is retried in the next frame.
    private IEnumerator StartLoading() => Load(LoadAllContent());

    private IEnumerator Load(IEnumerator content)
    {
        _unfinishedRoutines++;
        while (content.MoveNext())
            yield return content.Current;
        _unfinishedRoutines--;
    }

    private void FinishLoading(Transient loading)
    {
        try
        {
            if (_unfinishedRoutines == 0 && !IsDeleted)
                PostLoad();
        }
        catch (Exception exception)
        {
            // Rethrowing would leave the loading icon up and all waiters blocked forever.
            EngineLog.Exception(exception, _parentSceneObject);
        }

        InLoadingPhase = false;
    }

    private SceneObject TakeOwnership(SceneObject sceneObject)
    {
        sceneObject.Transform.SetParent(GetParentSceneObject().Transform);
        AddSceneObject(sceneObject);
        return sceneObject;
    }
}
