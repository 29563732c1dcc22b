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

/// <summary>A card with two real sides: which one is seen depends on how it is turned.</summary>
public sealed class MiniMemoryCard(Scope scope) : Physical2D(scope)
{
    private const float CardRotateTime = 0.65f;
    private const float PictureSide = 1.12f;

    private MiniMemoryCardLayout _layout = null!;

    public event Action? OnClick;

    public CurriculumWord AssociatedLearningData { get; private set; } = null!;

    public override object PrefabKey => Templates.MiniMemoryCard;

    /// <summary>Takes its pictures, and lies face down.</summary>
    public void Deal(CurriculumWord word, Sprite? picture, Sprite back)
    {
        AssociatedLearningData = word;
        _layout.Image.ShowFitted(picture, PictureSide);
        _layout.BackImage.Sprite = back;

        // Among equal orders the nearest is in front.
        _layout.Background.SortingOrder = _layout.Image.SortingOrder = _layout.BackImage.SortingOrder = 0;
        _layout.Background.Transform.Euler = new Vector3(0, 180, 0);
    }

    public Transient RotateCardToShow() => Turn(0);

    public Transient RotateCardToHide() => Turn(180);

    public override void OnMouseDown() => OnClick?.Invoke();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new MiniMemoryCardLayout(SceneObject);
    }

    private Transient Turn(float yaw) =>
        SetDependant(Glidex.RotateTo(_layout.Background.SceneObject, new Vector3(0, yaw, 0), CardRotateTime, Glidex.EaseType.easeOutCubic));
}
