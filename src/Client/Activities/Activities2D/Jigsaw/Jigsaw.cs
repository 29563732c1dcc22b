using System;
using Client.Layouts.Activities.Jigsaw.PuzzlePiece;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.Jigsaw;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>One piece of a puzzle.</summary>
public sealed class Jigsaw(Scope scope) : Physical2D(scope)
{
    public event Action<Jigsaw>? OnReleaseHold;

    public PuzzleCoordinate TargetCoordinate { get; private set; }

    /// <summary>Null while it lies beside the board.</summary>
    public PuzzleCoordinate? CurrentCoordinate { get; set; }

    public bool InPosition => CurrentCoordinate == TargetCoordinate;

    public override object PrefabKey => Templates.PuzzlePiece;

    public void InitializeJigsaw(Sprite sprite, PuzzleCoordinate coord)
    {
        var layout = new PuzzlePieceLayout(SceneObject);
        layout.PuzzlePieceSpriteRenderer.Sprite = sprite;
        layout.Collider.Size = sprite.Size;
        TargetCoordinate = coord;
        ListenForCollisions = true;
    }

    public override void OnMouseDown()
    {
        this.BringToFront();
        this.Carry(() => OnReleaseHold?.Invoke(this));
    }
}
