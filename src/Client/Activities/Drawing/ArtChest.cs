using System;
using System.Collections;
using System.Collections.Generic;
using Client.Assets.Activities.Common.Content;
using Client.Layouts.Activities.Drawing.Physicals.ArtChest;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using ChestMoves = Client.Animations.Activities.Drawing.Physicals.Internals.Animation.ArtBoxAnims.ArtBoxAnimsAnimations;
using Effects = Client.Assets.Activities.Drawing.Effects;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;
using Templates = Client.Assets.Activities.Drawing.Physicals;

namespace Client.Activities.Drawing;

/// <summary>The chest of paints and brushes in the garden, which is open during the art class.</summary>
public sealed class ArtChest : Physical
{
    private const string LidIsOpenEvent = "open";
    private const int BlockingDelayMs = 2150;
    private const int SettleMs = 1558;

    private static readonly Props[] Contents =
    [
        Props.YellowPaintBucket, Props.RedPaintBucket, Props.BluePaintBucket, Props.ArtPalette,
        Props.PaintTube, Props.PaintTube, Props.PaintBrush, Props.PaintBrush2,
    ];

    private readonly ArtChestItem[] _items;
    private ArtChestLayout _layout = null!;
    private Effect? _paintBoxEffect;
    private FMODEvent? _openingSound;

    /// <summary>The scope of the art class, while the chest is open.</summary>
    private Scope? _activityScope;

    public ArtChest(Scope scope) : base(scope)
    {
        Effect.Initialize(scope, Effects.ArtBoxOpeningParticle);
        _items = Array.ConvertAll(Contents, prop => new ArtChestItem(scope, prop));
    }

    /// <summary>The chest of the garden that is loaded.</summary>
    public static ArtChest? Instance { get; private set; }

    /// <summary>The joints that hold the things in the chest.</summary>
    public IReadOnlyList<Transform> PropBones { get; private set; } = [];

    public override object PrefabKey => Templates.ArtChest;

    /// <summary>Opens the chest. It closes when the activity is deleted.</summary>
    public IEnumerator OpenChest(Scope activityScope)
    {
        activityScope.Deleted += _ => CloseChest();
        _activityScope = activityScope;
        AnimationUtility.Play(_layout.ArtChestAnimator, ChestMoves.Open);
        _openingSound = FMODEvent.PlayOneShot(activityScope, Sounds.ArtBoxOpen);
        yield return BlockingDelayMs;
        SetSidesBlocking(true);
        yield return SettleMs;
    }

    public void CloseChest()
    {
        if (IsDeleted)
            return;
        AnimationUtility.Play(_layout.ArtChestAnimator, ChestMoves.Idle);
        SetSidesBlocking(false);
        RestartSFX();
        _paintBoxEffect?.Delete();
        _activityScope = null;
    }

    /// <summary>Stops the opening sound, which would otherwise play on after the chest has closed.</summary>
    public void RestartSFX()
    {
        _openingSound?.Delete();
        _openingSound = null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Instance = this;
        Deleted += static _ => Instance = null;
        _layout = new ArtChestLayout(SceneObject);
        _layout.AnimationEventTrigger.AddEventTriggerListener(LidIsOpenEvent, _ => Sparkle());
        PropBones =
        [
            _layout.SkinProp1JntTransform, _layout.SkinProp2JntTransform, _layout.SkinProp3JntTransform, _layout.SkinProp4JntTransform,
            _layout.SkinProp5JntTransform, _layout.SkinProp6JntTransform, _layout.SkinProp7JntTransform, _layout.SkinProp8JntTransform,
        ];
        for (var i = 0; i < _items.Length; i++)
        {
            _items[i].Instantiate();
            _items[i].AttachToPropBone(PropBones[i]);
        }
    }

    private void Sparkle()
    {
        _paintBoxEffect?.Delete();
        _paintBoxEffect = Effect.Spawn(Scope, Effects.ArtBoxOpeningParticle, Position, Rotations.FromEuler(270, 0, 0), deleteWhenFinished: true);
        // As a dependant, the effect is suspended together with the activity.
        _paintBoxEffect.DependsOn(_activityScope!);
    }

    /// <summary>Sets whether the chest blocks the pointer, and keeps characters a little farther away than when it is closed.</summary>
    private void SetSidesBlocking(bool blocking)
    {
        _layout.BoxColliderSides.Enabled = blocking;
        _layout.NavMeshObstacleSiders.Enabled = blocking;
    }
}
