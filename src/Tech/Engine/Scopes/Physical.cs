using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Controls one scene object: loads its template, instantiates it, and destroys it when the physical is deleted.</summary>
/// <remarks>
/// A physical that is loaded but never instantiated is a master, from which clones are made. A clone copies its master's fields, including the handlers of
/// all events but <see cref="Transient.Deleted"/>, so create per-instance state in <see cref="PostInstantiate"/>, not in the constructor.
/// </remarks>
public abstract class Physical : Service
{
    private static readonly Vector3 HeadOffset = new(0, 1.25f, 0);

    private static int _nextId;

    private readonly Scope _scope;
    private bool _listenForCollisions;
    private Animator? _animator;

    protected Physical(Scope scope)
    {
        ID = _nextId++;
        _scope = scope;
        scope.Add(this);
    }

    /// <summary>Wraps an existing scene object.</summary>
    /// <param name="sceneObject">The object, which the physical itself never destroys.</param>
    /// <param name="scope">The owner of the physical.</param>
    /// <param name="preserveSceneObject">Whether the object outlives the scope too.</param>
    protected Physical(SceneObject sceneObject, Scope scope, bool preserveSceneObject) : this(scope)
    {
        SceneObject = sceneObject;
        State = PhysicalState.Instantiated;
        if (!preserveSceneObject)
            scope.AddSceneObject(sceneObject);
    }

    /// <summary>Wraps an existing scene object, and collects its colliders and animator.</summary>
    /// <param name="sceneObject">The object, which the physical itself never destroys.</param>
    /// <param name="scope">The owner of the physical.</param>
    /// <param name="preserveSceneObject">Whether the object outlives the scope too.</param>
    /// <param name="shouldSetColliders">Whether to move the colliders to the interaction layer.</param>
    protected Physical(SceneObject sceneObject, Scope scope, bool preserveSceneObject, bool shouldSetColliders)
        : this(sceneObject, scope, preserveSceneObject)
    {
        SetColliders(shouldSetColliders);
        _animator = sceneObject.Get<Animator>();
    }

    /// <summary>Raised when the physical has been loaded and can be instantiated. A physical that wraps an existing scene object never raises it.</summary>
    public event Action? Loaded;

    /// <summary>Raised at the end of instantiation, while the state is still "loaded".</summary>
    public event Action? Instantiated;

    /// <summary>The layer that input raycasts use. It is looked up each time, because layers are defined by the content.</summary>
    public static int InteractLayer => Layers.Number("INTERACT");

    public static int IgnoreRaycastLayer => Layers.Number("Ignore Raycast");

    /// <summary>An id that is unique within the process.</summary>
    public int ID { get; private set; }

    public new PhysicalState State { get; protected set; }

    public bool IsClone { get; private set; }

    /// <summary>The colliders of the object and all below it; null until they have been collected.</summary>
    public Collider[]? Colliders { get; private set; }

    public Scope Scope => _scope;

    /// <summary>The controlled scene object; null before instantiation, despite its type.</summary>
    public SceneObject SceneObject { get; private protected set; } = null!;

    public Transform Transform => SceneObject.Transform;

    public string SceneObjectName
    {
        get => SceneObject.Name;
        set => SceneObject.Name = value;
    }

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Quaternion Rotation
    {
        get => Transform.Rotation;
        set => Transform.Rotation = value;
    }

    public Vector3 LocalPosition
    {
        get => Transform.LocalPosition;
        set => Transform.LocalPosition = value;
    }

    public Quaternion LocalRotation
    {
        get => Transform.LocalRotation;
        set => Transform.LocalRotation = value;
    }

    public Vector3 LocalScale
    {
        get => Transform.LocalScale;
        set => Transform.LocalScale = value;
    }

    public Vector3 Direction => Transform.Forward;

    public Vector3 AboveHeadPosition => Position + HeadOffset;

    /// <summary>Whether the physical is loaded but not yet instantiated.</summary>
    public bool IsLoaded => State == PhysicalState.Loaded;

    public bool IsInstatiated => State == PhysicalState.Instantiated;

    public bool IsMaster => !IsClone && State != PhysicalState.Instantiated;

    /// <summary>Not used at present.</summary>
    public bool IsPhysicalSingleton => !IsClone && State == PhysicalState.Instantiated;

    /// <summary>Whether the object itself is active, regardless of its parents.</summary>
    public bool IsActive => SceneObject.Exists() && SceneObject.Active;

    /// <summary>Whether the physical receives collision callbacks. Collect its colliders before setting this.</summary>
    public virtual bool ListenForCollisions
    {
        get => _listenForCollisions;
        set
        {
            if (_listenForCollisions == value)
                return;
            _listenForCollisions = value;
            if (value)
                AddCollisionListeners();
            else
                RemoveCollisionListeners();
        }
    }

    /// <summary>Decides between overlapping physicals: the highest priority receives the pointer.</summary>
    public virtual int ColliderPriority => 0;

    /// <summary>The key of the template, or null for a physical that starts as an empty object.</summary>
    public abstract object? PrefabKey { get; }

    /// <summary>Whether instantiation activates an object whose template is inactive. Not used at present.</summary>
    public virtual bool EnsuringEnabled => false;

    /// <summary>Whether the object belongs on the game canvas.</summary>
    public virtual bool CanvasObject => false;

    /// <summary>Whether a canvas object goes into the main container; otherwise it is drawn in front of it.</summary>
    public virtual bool CanvasMainContainer => true;

    /// <summary>The object's world position at instantiation. Not used at present.</summary>
    protected Vector3 OriginalPosition { get; private set; }

    /// <summary>The object's local scale at instantiation.</summary>
    protected Vector3 OriginalScale { get; private set; }

    private protected ObjectTemplate? Template { get; set; }

    /// <summary>Loads the template and all other assets of the physical.</summary>
    public IEnumerator Load()
    {
        if (SceneObject == null && State != PhysicalState.NotLoaded)
            throw new InvalidOperationException("You can't load a Physical if it has already been loaded. Physical: " + this);

        // Not run as nested routines, because each would cost another frame.
        var steps = LoadInternal();
        while (steps.MoveNext())
            yield return steps.Current;
        if (SceneObject != null)
            yield break;

        if (PrefabKey != null)
        {
            var template = LoadAsync<ObjectTemplate>(PrefabKey);
            yield return template;
            Template = template.Value;
        }

        steps = LoadInternalPost();
        while (steps.MoveNext())
            yield return steps.Current;
        State = PhysicalState.Loaded;
        // The scope may have ended during the load, and a deleted physical must not be instantiated.
        if (!IsDeleted)
            Loaded?.Invoke();
    }

    /// <summary>Loads an asset for the scope of this physical.</summary>
    public Future<TAsset> LoadAsync<TAsset>(object key) where TAsset : EngineObject => Asset.LoadAsync<TAsset>(key, _scope);

    /// <summary>Loads one asset for each member of an enumeration of keys.</summary>
    public Future<Dictionary<TKey, TAsset>> LoadGroupAsync<TAsset, TKey>() where TAsset : EngineObject where TKey : struct, Enum =>
        Asset.LoadGroupAsync<TAsset, TKey>(_scope);

    /// <summary>Instantiates the scene object, using the template's values for omitted arguments.</summary>
    public void Instantiate(Vector3? position = null, Quaternion? rotation = null, Vector3? scale = null)
    {
        if (State != PhysicalState.Loaded)
        {
            throw new InvalidOperationException(
                $"You can't Instantiate a Physical that's not in the 'Loaded' state. Physical: {this} State: {State} {GetType().Name}");
        }

        InternalInstantiate(position, rotation, scale);
    }

    public void Instantiate(RuntimeObject objectData) =>
        Instantiate(objectData.Position, objectData.Rotation, objectData.LocalScale);

    /// <summary>Instantiates the scene object with the local pose of another transform.</summary>
    public void Instantiate(Transform transform) =>
        Instantiate(transform.LocalPosition, transform.LocalRotation, transform.LocalScale);

    /// <summary>Creates and instantiates a clone. This physical, the master, must be loaded and is left unchanged.</summary>
    public Physical CloneInstantiate(Vector3? position = null, Quaternion? rotation = null, Vector3? scale = null)
    {
        if (State != PhysicalState.Loaded)
        {
            throw new InvalidOperationException(
                $"You can't CloneInstantiate a Physical that's not in the 'Loaded' state. Physical: {this} State: {State}");
        }

        var clone = (Physical)MemberwiseClone();
        clone.ID = _nextId++;
        clone.IsClone = true;
        clone.InitializeClone();
        clone.InternalInstantiate(position, rotation, scale);
        _scope.Add(clone);
        return clone;
    }

    /// <summary>Not used at present.</summary>
    public Physical CloneInstantiate(RuntimeObject data) => CloneInstantiate(data.Position, data.Rotation, data.LocalScale);

    public void CallInstantiated() => Instantiated?.Invoke();

    /// <summary>Turns the object about its vertical axis. Not used at present.</summary>
    /// <param name="yAxis">In degrees.</param>
    public void Rotate(float yAxis) => LocalRotation *= Rotations.FromEuler(new Vector3(0, yAxis, 0));

    /// <summary>Restores the object's original scale.</summary>
    public void ResetScale() => LocalScale = OriginalScale;

    public void SetCanvasAsParent() => GameCanvas.ParentToCanvas(Transform, CanvasMainContainer, worldPositionStays: false);

    public void SetParent(SceneObject sceneObject, bool worldPositionStays = true) =>
        Transform.SetParent(sceneObject.Transform, worldPositionStays);

    public void SetParent(Physical physical, bool worldPositionStays = true) =>
        SetParent(physical.SceneObject, worldPositionStays);

    public void SetParentAndReset(SceneObject sceneObject) => SetParentAndReset(sceneObject.Transform);

    /// <summary>Reparents the object and resets its local transform.</summary>
    public void SetParentAndReset(Transform transform) => Transform.ResetLocalTransform(transform);

    public void RemoveParent() => Transform.SetParent(null);

    public virtual void SetActive(bool active)
    {
        if (SceneObject.Exists())
            SceneObject.Active = active;
    }

    /// <summary>Not used at present.</summary>
    public bool MatchesSceneObject(SceneObject sceneObject) => SceneObject == sceneObject;

    /// <summary>Collects the object's colliders, so that raycasts can find this physical.</summary>
    /// <param name="shouldSetLayer">Whether to move them to the interaction layer.</param>
    public virtual void SetColliders(bool shouldSetLayer)
    {
        Colliders = SceneObject.GetBelow<Collider>(inactiveToo: true).ToArray();
        foreach (var collider in Colliders)
        {
            _scope.CollidersToPhysicals[collider] = this;
            if (shouldSetLayer)
                collider.SceneObject.Layer = InteractLayer;
        }
    }

    public override void Suspend()
    {
        base.Suspend();
        EnableAnimators(false);
        if (SceneObject.Exists())
            Glidex.Pause(SceneObject);
    }

    public override void Resume()
    {
        base.Resume();
        EnableAnimators(true);
        if (SceneObject.Exists())
            Glidex.Resume(SceneObject);
    }

    public override string ToString()
    {
        var description = SceneObject.Exists() ? $"{SceneObject.Name} : Engine id: {SceneObject.Id}" : $"{GetType().Name}(null)";
        return $"{description}, Physical id: {ID}";
    }

    /// <summary>Called when another collider begins to touch one of this physical's, and either is a trigger.</summary>
    /// <param name="otherPhysical">The physical that owns the other collider, or null.</param>
    public virtual void OnTriggerEnter(Physical? otherPhysical)
    {
    }

    public virtual void OnTriggerStay(Physical? otherPhysical)
    {
    }

    public virtual void OnTriggerExit(Physical? otherPhysical)
    {
    }

    /// <summary>Called when another solid collider begins to touch one of this physical's, and either belongs to a body.</summary>
    public virtual void OnCollisionEnter(Physical? otherPhysical, Contact<Collider> collision, Collider myCollider)
    {
    }

    /// <summary>Loads additional assets before the template.</summary>
    protected virtual IEnumerator LoadInternal()
    {
        yield break;
    }

    /// <summary>Loads additional assets after the template.</summary>
    protected virtual IEnumerator LoadInternalPost()
    {
        yield break;
    }

    protected virtual void InternalInstantiate(Vector3? position, Quaternion? rotation, Vector3? scale)
    {
        CreateSceneObject(position, rotation, scale);
        SetColliders(true);
        if (EnsuringEnabled)
            SceneObject.Active = true;
        AttachToParent();
        PostInstantiate();
        CallInstantiated();
        State = PhysicalState.Instantiated;
        Deleted += _ => Destroy();
    }

    /// <summary>Runs after the object has been instantiated and placed. Overrides must call the base method.</summary>
    protected virtual void PostInstantiate() => _animator = SceneObject.Get<Animator>();

    /// <summary>Destroys the scene object; called automatically when the physical is deleted.</summary>
    protected virtual void Destroy()
    {
        if (!IsDeleted)
            throw new InvalidOperationException("Physical.Destroy() should never be called directly. Use Delete() instead.");
        if (State != PhysicalState.Instantiated)
        {
            throw new InvalidOperationException(
                $"You can't destroy a Physical that's not in the 'Instantiated' state. Physical: {this}. State: {State}");
        }

        foreach (var collider in Colliders ?? [])
            _scope.CollidersToPhysicals.Remove(collider);
        SceneObject.Destroy();
        State = PhysicalState.Destroyed;
    }

    private protected void CreateSceneObject(Vector3? position, Quaternion? rotation, Vector3? scale)
    {
        // An object with a navigation agent must start on the navmesh.
        if (Template?.Root.Get<NavAgent>() is { Enabled: true }
            && Navigation.NearestPoint(position ?? Vector3.Zero, float.MaxValue, Navigation.AllAreas, out var ground))
            position = ground;

        if (Template != null)
        {
            SceneObject = Template.Instantiate(position, rotation);
        }
        else
        {
            SceneObject = _scope.NewSceneObject("dynamic sceneObject");
            Position = position ?? Vector3.Zero;
            Rotation = rotation ?? Quaternion.Identity;
        }

        if (scale is { } size)
            LocalScale = size;
        OriginalPosition = Position;
        OriginalScale = LocalScale;
    }

    private protected void AttachToParent()
    {
        if (CanvasObject)
            SetCanvasAsParent();
        else
            SetParent(_scope.GetParentSceneObject());
    }

    private protected virtual void AddCollisionListeners()
    {
        foreach (var collider in Colliders ?? [])
        {
            if (collider.Get<PhysicalCollisionListener>() == null)
                collider.SceneObject.Add<PhysicalCollisionListener>().Initialize(this, collider);
        }
    }

    private protected virtual void RemoveCollisionListeners() =>
        SceneObject.GetBelow<PhysicalCollisionListener>(inactiveToo: true).ForEach(static listener => listener.Destroy());

    /// <summary>Stops or starts the animators of the object and its direct children.</summary>
    private void EnableAnimators(bool enable)
    {
        if (_animator.Exists())
            _animator.Enabled = enable;
        if (!SceneObject.Exists())
            return;
        foreach (var child in Transform.Children)
        {
            if (child.Get<Animator>() is { } animator)
                animator.Enabled = enable;
        }
    }
}
