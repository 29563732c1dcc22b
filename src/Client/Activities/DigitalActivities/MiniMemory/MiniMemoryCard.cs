using System;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MiniMemory.Physicals.MiniMemoryCard;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.MiniMemory.Physicals;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>A card with a picture on one side and a pattern on the other, which is turned over in 3D.</summary>
public sealed class MiniMemoryCard(Scope scope) : Physical2D(scope)
{
    private const float TurnSeconds = 0.65f;
    private const float PictureSide = 1.32f;
    private const float FaceUp = 0;
    private const float FaceDown = 180;

    private static readonly Color GreyTint = new(0.15f, 0.15f, 0.15f);

    private MiniMemoryCardLayout _layout = null!;

    /// <summary>Called when the card is pressed. The game replaces it in each phase of a round.</summary>
    public Action? OnClick { get; set; }

    public CurriculumWord AssociatedLearningData { get; set; } = null!;

    /// <summary>Whether the card shows its picture, or is turning it up.</summary>
    public bool IsFaceUp { get; private set; }

    public override object PrefabKey => Templates.MiniMemoryCard;

    /// <summary>Gives all sprites the same sorting order, so that the side that is nearer to the camera is drawn in front.</summary>
    public void ResetSortingOrders() => _layout.Background.SortingOrder = _layout.Image.SortingOrder = _layout.BackImage.SortingOrder = 0;

    public void SetCardBackImage(Sprite sprite) => _layout.BackImage.Sprite = sprite;

    public void SetImage(Sprite? sprite) => _layout.Image.ShowFitted(sprite, PictureSide);

    /// <summary>Hides the card's front. Not used at present.</summary>
    public void DisableSprites() => _layout.Image.Enabled = _layout.Background.Enabled = false;

    /// <summary>Darkens the card's front. Not used at present.</summary>
    public void SetGreyTint() => _layout.Image.Color = _layout.Background.Color = GreyTint;

    /// <summary>Turns the card face down without an animation.</summary>
    public void Hide() => _layout.Background.Transform.Euler = AnglesWith(FaceDown);

    public Transient RotateCardToShow() => Turn(FaceUp);

    public Transient RotateCardToHide() => Turn(FaceDown);

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        OnClick?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new MiniMemoryCardLayout(SceneObject);
    }

    private Transient Turn(float yaw)
    {
        IsFaceUp = yaw == FaceUp;
        return Scope.SetDependant(Glidex.RotateTo(_layout.Background.SceneObject, AnglesWith(yaw), TurnSeconds, Glidex.EaseType.easeOutCubic));
    }

    private Vector3 AnglesWith(float yaw) => _layout.Background.Transform.Euler with { Y = yaw };
}
