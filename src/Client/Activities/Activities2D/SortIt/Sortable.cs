using System;
using System.Numerics;
using Client.Animations.Activities.SortIt.Physicals.Sortable.Sortable;
using Client.Layouts.Activities.SortIt.Physicals.Sortable.Sortable;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.SortIt.Physicals.Sortable;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The picture of a thing that belongs into one bucket.</summary>
public sealed class Sortable(Scope scope) : Physical2D(scope)
{
    private const float DistToTrigger = 4.5f;

    private SortableLayout _layout = null!;
    private Vector3 _returnPosition;
    private Transient? _drag;

    public event Action? Pressed;

    /// <summary>Raised at each drop, with whether it was on the right bucket.</summary>
    public event Action<bool>? Dropped;

    public Bucket Bucket { get; private set; } = null!;

    public bool IsSorted { get; private set; }

    public override object PrefabKey => Templates.Sortable;

    public void SetData(Sprite picture, Bucket bucket, Vector3 position)
    {
        _layout.SpriteRenderer.Sprite = picture;
        Bucket = bucket;
        Position = position;
        _returnPosition = position;
    }

    public override void OnMouseDown()
    {
        Pressed?.Invoke();
        if (IsSorted)
            return;
        this.BringToFront();
        _drag = this.Carry(Drop);
    }

    public override void OnMouseEnter() => Hover(SortableAnimations.Hover);

    public override void OnMouseExit() => Hover(SortableAnimations.Idle);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SortableLayout(SceneObject);
        ListenForCollisions = true;
    }

    private void Hover(Animation state)
    {
        if (!IsSorted && IsNullOrDeleted(_drag) && !_layout.SpriteAnimator.Target().Is(state.Name))
            AnimationUtility.Play(_layout.SpriteAnimator, state);
    }

    private void Drop()
    {
        IsSorted = Vector2.Distance(Position.AsVector2(), Bucket.Paint.Transform.Position.AsVector2()) < DistToTrigger;
        AnimationUtility.Play(_layout.SpriteAnimator, IsSorted ? SortableAnimations.Sorted : SortableAnimations.Idle);
        Flourish.Stop(SceneObject);
        if (IsSorted)
            Bucket.Take(this);
        else
            this.GlideTo(_returnPosition);
        Dropped?.Invoke(IsSorted);
    }
}
