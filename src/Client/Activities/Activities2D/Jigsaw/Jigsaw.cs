/*
 * Lets a puzzle piece be dragged, and remembers the cell it occupies and the one it belongs to.
 * InitializeJigsaw gives the piece its picture and target; a press then carries it, and its
 * release is reported through OnReleaseHold. The piece doesn't work out its cell itself: the
 * listener sets CurrentCoordinate, on which InPosition depends, and may call MoveTo to slide it
 * into place.
 */
using System;
using System.Numerics;
using Client.Layouts.Activities.Jigsaw.PuzzlePiece;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.Jigsaw;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>One piece of a jigsaw puzzle. Not used at present.</summary>
public sealed class Jigsaw(Scope scope) : Physical2D(scope)
{
    private PuzzlePieceLayout _layout = null!;
    private Transient? _movement;

    public event Action<Jigsaw>? OnReleaseHold;

    public PuzzleCoordinate TargetCoordinate { get; private set; }

    public PuzzleCoordinate CurrentCoordinate { get; set; } = PuzzleCoordinate.OffTheBoard;

    public bool InPosition => CurrentCoordinate == TargetCoordinate;

    public override object PrefabKey => Templates.PuzzlePiece;

    public void InitializeJigsaw(Sprite sprite, PuzzleCoordinate coord)
    {
        _layout.PuzzlePieceSpriteRenderer.Sprite = sprite;
        // Fits the collider to the picture, so that the whole piece can be grabbed.
        _layout.Collider.Size = sprite.Size;
        TargetCoordinate = coord;
        CurrentCoordinate = PuzzleCoordinate.OffTheBoard;
    }

    /// <summary>Moves the piece in a straight line, until it arrives or is picked up.</summary>
    public void MoveTo(Vector3 place, float seconds)
    {
        _movement?.Delete();
        _movement = this.LerpPosition(place, seconds);
    }

    public override void OnMouseDown()
    {
        // Ends a glide that is still running, which would otherwise compete with the pointer for
        // the piece's position.
        _movement?.Delete();
        this.BringToFront();
        this.Carry(() => OnReleaseHold?.Invoke(this));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PuzzlePieceLayout(SceneObject);
        ListenForCollisions = true;
    }
}
