using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>A child with a bucket of one colour, and on its head the things that it has been given.</summary>
public sealed class Bucket : Physical2D
{
    private const float SortedScale = 1.5f;

    private readonly Transform _topOfHead;
    private int _sorted;

    public Bucket(Scope scope, SceneObject kid, SpriteRenderer paint, Transform topOfHead, SortingColour colour) : base(kid, scope, preserveSceneObject: true)
    {
        Paint = paint;
        _topOfHead = topOfHead;
        Colour = colour;
        SetColliders(shouldSetLayer: true);
        ListenForCollisions = true;
    }

    public event Action? Tapped;

    public SortingColour Colour { get; }

    public SpriteRenderer Paint { get; }

    public override object? PrefabKey => null;

    /// <summary>Stacks a thing on the head, in two columns.</summary>
    public void Take(Sortable thing)
    {
        const float side = 2 * SortedScale;
        thing.SetScale(SortedScale);
        thing.GlideTo(_topOfHead.Position + side * new Vector3(_sorted % 2 - 0.5f, _sorted / 2, 0));
        _sorted++;
        Flourish.Bounce(SceneObject);
    }

    public override void OnMouseDown()
    {
        Flourish.Bounce(SceneObject);
        Tapped?.Invoke();
    }
}
