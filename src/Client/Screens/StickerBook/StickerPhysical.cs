using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.StickerBook.Sticker;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.StickerBook;

/// <summary>A sticker that can be dragged between the book and the tray. It speaks its word when it is picked up.</summary>
public sealed class StickerPhysical(Scope scope) : Physical2D(scope)
{
    private const float SnapBackSeconds = 0.125f;
    private const float LiftedScale = 1.2f;

    /// <summary>The share of the sticker's width by which <see cref="ShadowDirection"/> is multiplied to place the shadow.</summary>
    private const float ShadowDistance = 0.02f;

    private const float LiftedShadowDistance = 0.06f;

    private static readonly Vector3 ShadowDirection = new(0.8f, -1.6f, 0);

    private StickerLayout _layout = null!;
    private AudioClip? _audioClip;
    private UiRect _safeArea = null!;
    private StickerTray _tray = null!;
    private Transform _originalParent = null!;
    private Action<StickerPhysical> _sentToBook = null!;
    private Action<StickerPhysical, int> _sentToTray = null!;
    private Action<StickerPhysical> _removedFromTray = null!;
    private Coroutine? _snapBackCoro;

    /// <summary>The parts of a sticker that are visible.</summary>
    [Flags]
    public enum DisplayType
    {
        None = 0,
        Image = 1,
        Shadow = 2,
        Both = Image | Shadow,
    }

    public override object PrefabKey => Assets.Screens.StickerBook.Sticker;

    public override bool IgnoreLayerChange => true;

    public StickerDataSource.StickerToCreate StickerToCreate { get; private set; }

    public bool IsOnTray { get; private set; }

    /// <summary>Whether the sticker has been picked up, so that its position must be saved.</summary>
    public bool IsDirty { get; private set; }

    public SceneObject Picture => _layout.Image.SceneObject;

    /// <summary>Sets up the sticker.</summary>
    /// <param name="stickerToCreate">The sticker's data. Its material must have been loaded for the scope.</param>
    /// <param name="bookSafeArea">The part of the page in which stickers stay. It has the same centre as the stickers' parent.</param>
    /// <param name="sentToBook">Called when the sticker has been dropped on the page.</param>
    /// <param name="sentToTray">Called when the sticker has moved to the tray, with its index there or -1.</param>
    /// <param name="removedFromTray">Called when the sticker has been picked up from the tray.</param>
    public void Init(
        StickerDataSource.StickerToCreate stickerToCreate, UiRect bookSafeArea, StickerTray tray, Action<StickerPhysical> sentToBook,
        Action<StickerPhysical, int> sentToTray, Action<StickerPhysical> removedFromTray)
    {
        StickerToCreate = stickerToCreate;
        _safeArea = bookSafeArea;
        _tray = tray;
        _sentToBook = sentToBook;
        _sentToTray = sentToTray;
        _removedFromTray = removedFromTray;
        SceneObjectName = "Sticker_" + stickerToCreate.StickerId;
        _layout.Image.Texture = stickerToCreate.Texture;
        _layout.Shadow.Texture = stickerToCreate.Texture;
        _layout.Image.Material = Scope.Assets.Get<Material>(stickerToCreate.MaterialEnum);
        SetImageActive(DisplayType.Both);
        SetAudioClip(stickerToCreate.Audio);
    }

    public void SetImageActive(DisplayType displayType)
    {
        _layout.Image.SceneObject.Active = displayType.HasFlag(DisplayType.Image);
        _layout.Shadow.SceneObject.Active = displayType.HasFlag(DisplayType.Shadow);
    }

    public void SetAudioClip(AudioClip? audioClip) => _audioClip = audioClip;

    public Vector2 GetSpriteSize() => _layout.Image.UiRect.Size;

    /// <summary>Places the sticker on the page.</summary>
    public void SendToBook(Vector2 position)
    {
        SetLocalPosition(position);
        ClampToSafeArea(isInstant: true);
    }

    /// <summary>Moves the sticker to the tray.</summary>
    /// <param name="updateSiblingIndex">Whether to insert it at its current position, instead of at the end.</param>
    public void SendToTray(bool updateSiblingIndex)
    {
        var index = updateSiblingIndex ? _tray.FindTargetIndex(this) : -1;
        _originalParent = Transform.Parent!;
        SetParentAndReset(_tray.ContentParent);
        if (index != -1)
            Transform.SiblingIndex = index;
        IsOnTray = true;
        _sentToTray(this, index);
    }

    public void ClampToSafeArea(bool isInstant)
    {
        var halfSize = _safeArea.Size / 2;
        var position = LocalPosition.AsVector2();
        var target = Vector2.Clamp(position, _safeArea.AnchoredPosition - halfSize, _safeArea.AnchoredPosition + halfSize);
        if (target == position)
            return;
        if (isInstant)
            SetLocalPosition(target);
        else
            _snapBackCoro = NewCoroutine(() => MoveToPosition(target));
    }

    /// <summary>A routine that moves the sticker smoothly to a position.</summary>
    public IEnumerator MoveToPosition(Vector2 target)
    {
        var start = LocalPosition.AsVector2();
        var progress = 0f;
        while (progress < 1)
        {
            progress += DeltaTimeSeconds / SnapBackSeconds;
            SetLocalPosition(Vector2.Lerp(start, target, MathF.Min(progress, 1)));
            yield return null;
        }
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
        _snapBackCoro?.Delete();
        if (_audioClip != null)
            FMODEvent.PlayOneShotWithAudioClip(Scope, _audioClip);
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_StickerOFF);
        if (IsOnTray)
        {
            Transform.SetParent(_originalParent);
            IsOnTray = false;
            _removedFromTray(this);
        }

        Transform.MoveToLast();
        Lift(true);
        SpriteDrag.AttachToMouse(this, Drop, GameCanvas.CanvasCamera);
    }

    private void Drop()
    {
        // Closing the book also ends the drag.
        if (IsDeleted)
            return;
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_StickerON);
        Lift(false);
        if (_tray.ContainsPosition(this))
        {
            SendToTray(updateSiblingIndex: true);
        }
        else
        {
            _sentToBook(this);
            ClampToSafeArea(isInstant: false);
        }

        Flourish.Bounce(Picture);
    }

    private void Lift(bool isLifted)
    {
        SetScale(isLifted ? LiftedScale : 1);
        var distance = GetSpriteSize().X * (isLifted ? LiftedShadowDistance : ShadowDistance);
        _layout.Shadow.SceneObject.Transform.LocalPosition = ShadowDirection * distance;
    }
}
