using System;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.StickerBook.Sticker;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.StickerBook;

/// <summary>One sticker that the child can drag about. It says its word when it is picked up.</summary>
public sealed class StickerPhysical(Scope scope) : Physical2D(scope)
{
    private const float SnapBackSeconds = 0.125f;
    private const float LiftedScale = 1.2f;

    private StickerLayout _layout = null!;
    private Action<StickerPhysical> _pickedUp = null!;
    private Action<StickerPhysical> _dropped = null!;
    private Transient? _snapBack;

    public override object PrefabKey => Assets.Screens.StickerBook.Sticker;

    public override bool IgnoreLayerChange => true;

    public StickerDataSource.StickerToCreate StickerToCreate { get; private set; }

    /// <summary>Whether the child has picked it up: only then is its place saved.</summary>
    public bool IsDirty { get; private set; }

    public SceneObject Picture => _layout.Image.SceneObject;

    /// <param name="stickerToCreate">Its material must have been loaded for the scope.</param>
    public void Init(StickerDataSource.StickerToCreate stickerToCreate, Action<StickerPhysical> pickedUp, Action<StickerPhysical> dropped)
    {
        StickerToCreate = stickerToCreate;
        _pickedUp = pickedUp;
        _dropped = dropped;
        SceneObjectName = "Sticker_" + stickerToCreate.StickerId;
        _layout.Image.Texture = _layout.Shadow.Texture = stickerToCreate.Texture;
        _layout.Image.Material = Scope.Assets.Get<Material>(stickerToCreate.MaterialEnum);
    }

    /// <param name="area">A sibling of the sticker's parent, which lies in their common middle.</param>
    public void ClampTo(UiRect area, bool isInstant)
    {
        var from = LocalPosition.AsVector2();
        var to = Vector2.Clamp(from, area.AnchoredPosition - area.Size / 2, area.AnchoredPosition + area.Size / 2);
        if (isInstant)
            SetLocalPosition(to);
        else
            _snapBack = this.NewGlide(SnapBackSeconds, share => SetLocalPosition(Vector2.Lerp(from, to, share)));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StickerLayout(SceneObject);
        SceneObject.Get<EngineComponentListener>()!.PointerDown += PickUp;
    }

    private void PickUp(PointerEvent pointer)
    {
        if (pointer.Button != 0)
            return;
        IsDirty = true;
        _snapBack?.Delete();
        if (StickerToCreate.Audio is { } word)
            FMODEvent.PlayOneShotWithAudioClip(Scope, word);
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_StickerOFF);
        _pickedUp(this);
        Lift(true);
        SpriteDrag.AttachToMouse(this, Drop, GameCanvas.CanvasCamera);
    }

    private void Drop()
    {
        // The drag also ends when the book does.
        if (IsDeleted)
            return;
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_StickerON);
        Lift(false);
        _dropped(this);
        Flourish.Bounce(Picture);
    }

    private void Lift(bool isLifted)
    {
        SetScale(isLifted ? LiftedScale : 1);
        _layout.Shadow.SceneObject.Transform.LocalPosition = new Vector3(1, -2, 0) * (isLifted ? 6 : 2);
    }
}
