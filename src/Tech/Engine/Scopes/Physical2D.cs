using System.Numerics;
using GameEngine;

namespace Tech.Engine;

/// <summary>A physical for 2D games, with 2D colliders, pointer callbacks and a sorting order.</summary>
/// <remarks>Its pointer and contact callbacks are called only while <see cref="Physical.ListenForCollisions"/> is on.</remarks>
public abstract class Physical2D : Physical
{
    private Body2D? _rigidbody;

    protected Physical2D(Scope scope) : base(scope)
    {
    }

    protected Physical2D(SceneObject sceneObject, Scope scope, bool preserveSceneObject) : base(sceneObject, scope, preserveSceneObject)
    {
    }

    /// <summary>The layer that the cameras of 2D games render.</summary>
    public static new int InteractLayer => Layers.Number("2DActivities");

    /// <summary>The 2D colliders of the object and of the descendants that are active when they are collected; null before that.</summary>
    public new Collider2D[]? Colliders { get; private set; }

    /// <summary>The object's body, or null. Only <see cref="SetKinematic"/> uses it at present.</summary>
    public Body2D? Rigidbody
    {
        get
        {
            if (!_rigidbody.Exists())
                _rigidbody = SceneObject.Get<Body2D>();
            return _rigidbody;
        }
    }

    /// <summary>Whether the objects keep the layers that their template gives them.</summary>
    public virtual bool IgnoreLayerChange => false;

    public static void ChangeAllLayersTo(SceneObject sceneObject, int layer) => sceneObject.SetLayerRecursively(layer);

    /// <summary>Not used at present.</summary>
    public void SetKinematic(bool value) => Rigidbody!.IsKinematic = value;

    /// <param name="zRotation">In degrees.</param>
    public void SetRotation(float zRotation) => Rotation = Rotations.FromEuler(0, 0, zRotation);

    /// <summary>Moves the object without changing its depth.</summary>
    public void SetPosition(Vector2 point) => Position = new Vector3(point, Position.Z);

    /// <summary>Not used at present.</summary>
    public void SetPosition(Vector3 point) => Position = point;

    /// <summary>Moves the object without changing its depth.</summary>
    public void SetLocalPosition(Vector2 point) => LocalPosition = new Vector3(point, LocalPosition.Z);

    /// <summary>Not used at present.</summary>
    public void SetLocalPosition(Vector3 point) => LocalPosition = point;

    /// <summary>Not used at present.</summary>
    public void SetScale(Vector3 scale) => LocalScale = scale;

    public void SetScale(float scale) => LocalScale = new Vector3(scale);

    public override void SetColliders(bool shouldSetLayer)
    {
        Colliders = SceneObject.GetBelow<Collider2D>().ToArray();
        foreach (var collider in Colliders)
            Scope.Colliders2DToPhysicals[collider] = this;
        if (shouldSetLayer && !IgnoreLayerChange)
            ChangeAllLayersTo(SceneObject, InteractLayer);
    }

    /// <summary>Called when another collider begins to touch one of this physical's, and either is a trigger.</summary>
    /// <param name="otherPhysical">The other collider's physical, or null.</param>
    public virtual void OnTriggerEnter2D(Physical2D? otherPhysical)
    {
    }

    public virtual void OnTriggerStay2D(Physical2D? otherPhysical)
    {
    }

    public virtual void OnTriggerExit2D(Physical2D? otherPhysical)
    {
    }

    /// <summary>Called when another solid collider begins to touch one of this physical's, and either belongs to a body.</summary>
    public virtual void OnCollisionEnter2D(Physical2D? otherPhysical, Contact<Collider2D> collision, Collider2D myCollider)
    {
    }

    /// <summary>Called when the pointer is pressed on a collider.</summary>
    public virtual void OnMouseDown()
    {
    }

    /// <summary>Called when the pointer is released over a collider, wherever it was pressed.</summary>
    public virtual void OnMouseUp()
    {
    }

    public virtual void OnMouseEnter()
    {
    }

    /// <summary>Called when the pointer has left the physical, and then repeatedly until it returns.</summary>
    public virtual void OnMouseExit()
    {
    }

    /// <summary>Called when a press that began on a collider ends, wherever the pointer is.</summary>
    public virtual void OnMouseUpIgnoringRaycast()
    {
    }

    protected override void InternalInstantiate(Vector3? position, Quaternion? rotation, Vector3? scale)
    {
        Deleted += _ => Destroy();
        CreateSceneObject(position, rotation, scale);
        SetColliders(true);
        AttachToParent();
        this.SetSortingLayerTo(0);
        this.RegisterLayers();
        PostInstantiate();
        CallInstantiated();
        State = PhysicalState.Instantiated;
    }

    protected override void Destroy()
    {
        foreach (var collider in Colliders ?? [])
            Scope.Colliders2DToPhysicals.Remove(collider);
        base.Destroy();
    }

    private protected override void AddCollisionListeners()
    {
        foreach (var collider in Colliders ?? [])
        {
            if (collider.Get<PhysicalCollisionListener2D>() == null)
                collider.SceneObject.Add<PhysicalCollisionListener2D>().Initialize(this, collider);
        }
    }

    private protected override void RemoveCollisionListeners() =>
        SceneObject.GetBelow<PhysicalCollisionListener2D>().ForEach(static listener => listener.Destroy());
}
