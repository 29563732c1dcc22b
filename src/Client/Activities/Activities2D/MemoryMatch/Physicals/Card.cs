using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.MemoryMatch.Card;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using GridCoordinates = Client.Activities.Activities2D.MemoryMatch.MemoryMatchGrid.GridCoordinates;
using Sounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;
using Templates = Client.Assets.Activities.MemoryMatch;
using Tuning = Client.Activities.MemoryMatch.MemoryMatchDevSettings;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>A card of the memory game. Turning it over ends any other animation of its size or angle.</summary>
public sealed class Card(Scope scope) : Physical2D(scope)
{
    /// <summary>The share of the largest fitting font size that is used, so that the text keeps a distance from the border.</summary>
    private const float TextFill = 0.925f;

    /// <summary>The time after a release in which the card can still be turned. Afterwards it is no longer pressed in.</summary>
    private const float ReleaseSeconds = 0.03f;

    // The longer sides of the pictures on the front and on the back, as shares of the card's shorter side.
    private const float ContentIconShare = 0.78f;
    private const float IdentifierIconShare = 0.72f;

    /// <summary>The horizontal scale of the card when it is seen from its edge, in the middle of a turn.</summary>
    private const float EdgeWidth = 0.01f;

    private const float BeforeWordSeconds = 0.2f;

    private static readonly GridCoordinates NotOnTheGrid = new(-1, -1);

    private MemoryMatchActivity _activity = null!;
    private CardLayout _layout = null!;
    private FMODEvent _flipSound = null!;
    private FMODEvent _destroySound = null!;
    private FMODEvent _shrinkSound = null!;
    private string _cardName = "";
    private AudioClip? _audioClip;
    private Vector3 _originalCardScale = Vector3.One;
    private Transient? _motion;

    /// <summary>The routine that shrinks a pressed card. It ends with the next motion.</summary>
    private Transient? _scaling;

    private Transient? _rotation;
    private Transient? _speech;

    /// <summary>Raised when a press on the hidden card is released over it.</summary>
    public event Action<Card>? OnFlipCardInteraction;

    public enum CardState
    {
        FaceDown,
        FaceUp,
        FaceDownPressedIn,
    }

    /// <summary>The number that the two cards of a pair share.</summary>
    public int PairID { get; private set; }

    /// <summary>The unique identity of this card.</summary>
    public Guid Guid { get; private set; }

    public GridCoordinates Coordinates { get; private set; } = NotOnTheGrid;

    public CardState CurrentState { get; private set; }

    /// <summary>Whether the card is enlarged for a moment, with or without its word.</summary>
    public bool IsPlayingAudio { get; private set; }

    public override object PrefabKey => Templates.Card;

    public static bool IsPair(Card a, Card b) => a.Guid != b.Guid && a.PairID == b.PairID;

    /// <param name="activity">The game that the card belongs to.</param>
    /// <param name="cardBackIcon">The character on the card's back.</param>
    /// <param name="name">The text on its front; empty for a card with a picture.</param>
    /// <param name="pairID">The number that it shares with its pair.</param>
    /// <param name="audio">The sound of its word.</param>
    /// <param name="frontSprite">The picture on its front; null for a card with a text.</param>
    /// <param name="cardBackBG">The pattern of its back; null keeps that of the template.</param>
    /// <param name="fontSize">The largest size of the text; -1 keeps that of the template.</param>
    public void InitializeCard(
        MemoryMatchActivity activity, Sprite cardBackIcon, string name, int pairID, AudioClip? audio, Sprite? frontSprite, Sprite? cardBackBG,
        float fontSize)
    {
        _activity = activity;
        _cardName = name;
        _audioClip = audio;
        PairID = pairID;
        Guid = Guid.NewGuid();
        Coordinates = NotOnTheGrid;
        CurrentState = CardState.FaceDown;
        _layout.IdentifierIcon.Sprite = cardBackIcon;
        _layout.ContentIcon.Sprite = frontSprite;
        _layout.ContentText.Text = name;
        _layout.ContentText.WordWrap = name.Contains(' ');
        if (fontSize >= 0)
            _layout.ContentText.MaxSize = fontSize;
        if (cardBackBG != null)
            _layout.BackBG.Sprite = cardBackBG;
    }

    public void SetGridValues(GridCoordinates coordinates) => Coordinates = coordinates;

    /// <summary>Enlarges the card to fill a cell, without stretching its corners or its pictures.</summary>
    public void PrepareScale(Vector2 multiplier)
    {
        _originalCardScale = LocalScale;
        _layout.Collider.Size *= multiplier;
        _layout.FrontBG.Size *= multiplier;
        _layout.BackBG.Size *= multiplier;
        _layout.ContentTextRectTransform.SizeDelta *= multiplier;
        var side = MathF.Min(_layout.FrontBG.Size.X, _layout.FrontBG.Size.Y);
        _layout.ContentIcon.ShowFitted(_layout.ContentIcon.Sprite, ContentIconShare * side);
        _layout.IdentifierIcon.ShowFitted(_layout.IdentifierIcon.Sprite, IdentifierIconShare * side);
    }

    /// <summary>The size at which the card's text fills its box well.</summary>
    public float GetAutoTextSize() => _layout.ContentText.FontSize * TextFill;

    /// <summary>A routine that turns the card face up, unless it lies so already.</summary>
    public IEnumerator FlipCard()
    {
        if (CurrentState == CardState.FaceUp)
            yield break;
        _flipSound.Play(force: true);
        yield return StartDisplayCard(true);
    }

    /// <summary>A routine that turns the card face down, unless it lies so already.</summary>
    public IEnumerator UnFlipCard()
    {
        IsPlayingAudio = false;
        if (CurrentState == CardState.FaceDown)
            yield break;
        _flipSound.Play(force: true);
        yield return StartDisplayCard(false);
    }

    /// <summary>A routine that turns the card, however it lies.</summary>
    public IEnumerator DisplayCard(bool show)
    {
        this.BringToFront();
        CurrentState = show ? CardState.FaceUp : CardState.FaceDown;
        yield return this.LerpScale(_originalCardScale with { X = EdgeWidth }, Tuning.CardFlipDuration);
        _layout.CardFrontParent.Active = show;
        _layout.CardBackParent.Active = !show;
        yield return this.LerpScale(_originalCardScale, Tuning.CardFlipDuration);
    }

    public Transient StartDisplayCard(bool show)
    {
        // An abandoned comparison leaves the card at an angle.
        _rotation?.Delete();
        SetRotation(0);
        return Move(() => DisplayCard(show));
    }

    /// <summary>A routine that makes the card larger for a moment, in which it can say its word.</summary>
    public IEnumerator GrowPlaySoundThenShrink(bool shouldPlaySound)
    {
        if (!IsPlayingAudio)
            yield return Move(() => Grow(shouldPlaySound));
    }

    /// <param name="zRotation">In degrees.</param>
    /// <param name="duration">In seconds.</param>
    public Transient RotateTo(float zRotation, float duration) => _rotation = NewCoroutine(() => this.LerpRotation(zRotation, duration));

    /// <summary>Says the card's word.</summary>
    /// <returns>A transient that ends with the recording.</returns>
    public Transient PlaySound() => Scope.Say(_audioClip);

    /// <summary>Deletes the card with a sound and an effect.</summary>
    public void Explode()
    {
        _destroySound.Play(force: true);
        _activity.SpawnDeathEffect(this);
        Delete();
    }

    public override void OnMouseDown()
    {
        if (_activity.InFocus && CurrentState == CardState.FaceDown)
        {
            CurrentState = CardState.FaceDownPressedIn;
            _shrinkSound.Play(force: true);
            if (IsNullOrDeleted(_motion) && IsNullOrDeleted(_scaling))
                _scaling = NewCoroutine(() => this.LerpScale(_originalCardScale * Tuning.ShrinkScaleMultiplier, Tuning.ShrinkTime));
        }
        else if (CurrentState == CardState.FaceUp && !IsPlayingAudio)
        {
            Scope.SayIfSilent(_audioClip, ref _speech);
        }
    }

    public override void OnMouseUp()
    {
        if (!_activity.InFocus || CurrentState != CardState.FaceDownPressedIn || OnFlipCardInteraction == null)
            return;
        StopPressShrink();
        OnFlipCardInteraction(this);
    }

    // Waits, because a release over the card also calls OnMouseUp, which turns the card if it is still pressed in.
    public override void OnMouseUpIgnoringRaycast()
    {
        if (!IsDeleted)
            NewScheduleOncef(ReleaseSeconds, EndPress);
    }

    public override string ToString() => $"Card {_cardName}, Pair ID {PairID}";

    protected override IEnumerator LoadInternal()
    {
        _flipSound = new FMODEvent(Sounds.sfx_CardFlip, Scope, fadeOutOnStop: true);
        _destroySound = new FMODEvent(Sounds.sfx_CardExplode, Scope, fadeOutOnStop: true);
        _shrinkSound = new FMODEvent(Sounds.sfx_CardShrink, Scope, fadeOutOnStop: true);
        yield return NewBarrier(_flipSound.Loading, _destroySound.Loading, _shrinkSound.Loading);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new CardLayout(SceneObject);
        _layout.CardFrontParent.Active = false;
        _layout.CardBackParent.Active = true;
    }

    private Transient Move(Func<IEnumerator> motion)
    {
        _scaling?.Delete();
        _motion?.Delete();
        IsPlayingAudio = false;
        _motion = NewCoroutine(motion);
        return _motion;
    }

    private void EndPress()
    {
        if (CurrentState != CardState.FaceDownPressedIn)
            return;
        CurrentState = CardState.FaceDown;
        StopPressShrink();
    }

    private void StopPressShrink()
    {
        _scaling?.Delete();
        if (IsNullOrDeleted(_motion))
            LocalScale = _originalCardScale;
    }

    private IEnumerator Grow(bool shouldPlaySound)
    {
        this.BringToFront();
        IsPlayingAudio = true;
        yield return this.LerpScale(_originalCardScale * Tuning.GrowScaleMultiplier, Tuning.ScaleTime);
        if (shouldPlaySound)
        {
            yield return BeforeWordSeconds;
            yield return PlaySound();
        }

        yield return this.LerpScale(_originalCardScale, Tuning.ScaleTime);
        IsPlayingAudio = false;
    }
}
