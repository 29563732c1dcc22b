using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine;

/// <summary>
/// Owns one piece of the running program: loads it, and clears away with itself all that the piece has brought into the scene.
/// </summary>
/// <remarks>Loading begins in the frame after construction, when all constructors have run.</remarks>
public abstract class Scope : Service
{
    private static readonly List<Scope> ActiveScopeList = [];
    private static readonly List<Scope> LivingScopeList = [];
    private static string _mainEngineSceneName = "Bootstrap";

    private readonly List<Physical> _physicals = [];
    private readonly List<EngineObject> _sceneObjects = [];
    private readonly SceneObject _parentSceneObject;

    // More than 0 after loading: one of them has thrown.
    private int _unfinishedRoutines;

    /// <param name="keepScreenActive">Whether the device's screen stays bright while the scope is active.</param>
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

    /// <summary>The scopes that have loaded and live, in the order in which they finished.</summary>
    public static IReadOnlyList<Scope> ActiveScopes => ActiveScopeList;

    /// <summary>All that have not been deleted, those still loading included, in the order of their making.</summary>
    internal static IReadOnlyList<Scope> LivingScopes => LivingScopeList;

    /// <summary>Whether any active scope keeps the device's screen bright.</summary>
    public static bool ShouldKeepScreenOn => ActiveScopeList.Exists(static scope => scope.KeepScreenActive);

    /// <summary>The assets loaded for this scope.</summary>
    public ManagedAssets Assets { get; } = new();

    /// <summary>Ends when loading has.</summary>
    public Transient Loading { get; }

    public bool IsLoading => !Loading.IsDeleted;

    /// <summary>Set until loading has ended and <see cref="PostLoad"/> has run.</summary>
    public bool InLoadingPhase { get; set; }

    public bool KeepScreenActive { get; }

    public Dictionary<Collider, Physical> CollidersToPhysicals { get; } = [];

    public Dictionary<Collider2D, Physical2D> Colliders2DToPhysicals { get; } = [];

    public virtual bool ShouldShowLoadingIcon => true;

    /// <summary>An asset of this scope, which must have been loaded.</summary>
    public EngineObject? this[object key]
    {
        get
        {
            Assert.True(Assets.ContainsKey(key), "Key {0} was not loaded in scope assets", key);
            return Assets[key];
        }
        set => Assets[key] = value;
    }

    /// <summary>Chooses the scene in which scopes put their objects.</summary>
    public static void SetMainEngineSceneName(string sceneName) => _mainEngineSceneName = sceneName;

    /// <summary>Keeps the device's screen bright or leaves it to the system, as the active scopes want it.</summary>
    public static void UpdateScreenTimeoutSetting() =>
        Application.SleepTimeout = ShouldKeepScreenOn ? Application.SleepNever : Application.SleepAsSystem;

    /// <summary>Whoever owns a collider, or null.</summary>
    public static Physical? GetPhysical(Collider collider)
    {
        foreach (var scope in ActiveScopeList)
        {
            if (scope.CollidersToPhysicals.TryGetValue(collider, out var physical))
                return physical;
        }

        return null;
    }

    /// <summary>Whoever owns a flat collider, or null.</summary>
    public static Physical2D? GetPhysical(Collider2D collider)
    {
        foreach (var scope in ActiveScopeList)
        {
            if (scope.Colliders2DToPhysicals.TryGetValue(collider, out var physical))
                return physical;
        }

        return null;
    }

    /// <summary>The physical that stands for a scene object, or null.</summary>
    public static Physical? GetPhysical(SceneObject sceneObject) => Find(physical => physical.MatchesSceneObject(sceneObject));

    public static Physical2D? GetPhysical2D(SceneObject sceneObject) => (Physical2D?)GetPhysical(sceneObject);

    /// <summary>The nearest thing that a ray meets.</summary>
    public static RaycastResult Raycast(Ray ray, float maxDistance, int layerMask) =>
        Physics.RayCast(ray, out var hit, maxDistance, layerMask) ? Result(hit, GetPhysical(hit.Collider)) : default;

    /// <summary>The nearest thing that a ray meets, not counting physicals of some types.</summary>
    public static RaycastResult Raycast(Ray ray, float maxDistance, int layerMask, Type[] ignorePhysicalTypes)
    {
        foreach (var hit in Physics.RayCastAll(ray, maxDistance, layerMask))
        {
            var physical = Find(physical => physical.State == PhysicalState.Instantiated
                && physical.Colliders != null && Array.IndexOf(physical.Colliders, hit.Collider) >= 0);
            if (!Array.Exists(ignorePhysicalTypes, type => type.IsInstanceOfType(physical)))
                return Result(hit, physical);
        }

        return default;
    }

    /// <summary>All that a ray meets, nearest first.</summary>
    public static List<RaycastResult> RaycastAll(Ray ray, float maxDistance, int layerMask) =>
        Physics.RayCastAll(ray, maxDistance, layerMask).ConvertAll(static hit => Result(hit, GetPhysical(hit.Collider)));

    /// <summary>The physical of the highest priority that a ray meets; of equal ones the nearest. Without any, the nearest thing.</summary>
    public static RaycastResult RaycastPriority(Ray ray, float maxDistance, int layerMask)
    {
        RaycastResult best = default;
        foreach (var found in RaycastAll(ray, maxDistance, layerMask))
        {
            if (!best.HitSomething || found.Physical != null && !(found.Physical.ColliderPriority <= best.Physical?.ColliderPriority))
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

    /// <summary>Loads all physicals that are not loaded yet.</summary>
    /// <returns>What ends with the last of them.</returns>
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

    /// <summary>Takes a physical in; its constructor does so.</summary>
    public void Add(Physical physical)
    {
        _physicals.Add(physical);
        SetDependant(physical);
        physical.Deleted += RemovePhysical;
    }

    public void RemovePhysical(Transient physical) => _physicals.Remove((Physical)physical);

    /// <summary>The first physical of exactly that class that is no clone, or null.</summary>
    public Physical? FindMaster(Type physicalType) =>
        _physicals.Find(physical => physical.GetType() == physicalType && !physical.IsClone);

    public T? FindMaster<T>() where T : Physical => (T?)FindMaster(typeof(T));

    /// <summary>Makes and shows a clone of the first physical of exactly that class, which must be loaded.</summary>
    public T CloneMaster<T>() where T : Physical
    {
        var master = FindMaster<T>() ?? throw new InvalidOperationException($"No master of type {typeof(T)} found!");
        return (T)master.CloneInstantiate();
    }

    /// <summary>Makes a copy of a loaded template, which goes with the scope.</summary>
    public SceneObject Instantiate(object key) => Adopt(((ObjectTemplate)this[key]!).Instantiate());

    /// <summary>Makes an empty object, which goes with the scope.</summary>
    public SceneObject NewSceneObject(string name) => Adopt(new SceneObject(name));

    /// <summary>Has the scope destroy an object when it ends itself.</summary>
    public void AddSceneObject(EngineObject sceneObject) => _sceneObjects.Add(sceneObject);

    /// <summary>The object below which all others of the scope stand.</summary>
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

    /// <summary>Clears away all that the scope owns, newest first, but not the scope itself.</summary>
    /// <param name="destroyTransients">Makes no difference.</param>
    public void DestroyAll(bool destroyTransients)
    {
        var dependants = GetDependants().ToArray();
        for (var i = dependants.Length - 1; i >= 0; i--)
            dependants[i].Delete();
        foreach (var thing in _sceneObjects)
            thing.Destroy();
        _sceneObjects.Clear();
        _parentSceneObject.Destroy();
    }

    static Scope() => StaticState.Register(ResetStatics);

    private static void ResetStatics()
    {
        ActiveScopeList.Clear();
        LivingScopeList.Clear();
        _mainEngineSceneName = "Bootstrap";
    }

    /// <summary>The place to construct the physicals of the scope.</summary>
    protected abstract void CreatePhysicals();

    /// <summary>Runs once everything is loaded.</summary>
    protected virtual void PostLoad()
    {
    }

    /// <summary>Creates and loads the physicals. Who overrides it runs this first and then loads more.</summary>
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

    private static RaycastResult Result(RayHit hit, Physical? physical) =>
        new() { HitSomething = true, HitInfo = hit, Physical = physical };

    // The content may refuse to start: then this call throws, and the next frame asks again.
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
            // Passed on, it would keep the loading icon for ever, and whoever waits for the loading.
            EngineLog.Exception(exception, _parentSceneObject);
        }

        InLoadingPhase = false;
    }

    private SceneObject Adopt(SceneObject thing)
    {
        thing.Transform.SetParent(GetParentSceneObject().Transform);
        AddSceneObject(thing);
        return thing;
    }
}
