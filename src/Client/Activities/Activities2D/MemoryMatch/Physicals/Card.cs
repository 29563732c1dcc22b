using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.MemoryMatch.Card;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Effects = Client.Assets.Activities.MemoryMatch_.Effects;
using Sounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;
using Templates = Client.Assets.Activities.MemoryMatch;
using Tuning = Client.Activities.Activities2D.MemoryMatch.MemoryMatchDevSettings;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>One card of the memory game. It makes one motion at a time: a new one ends the one before.</summary>
public sealed class Card(MemoryMatchActivity activity) : Physical2D(activity)
{
    private CardLayout _layout = null!;
    private AudioClip? _audioClip;
    private Transient? _motion;
    private Transient? _speaking;

    /// <summary>A press on the hidden card has been let go over it.</summary>
    public event Action<Card>? OnFlipCardInteraction;

    public enum CardState
    {
        FaceDown,
        FaceUp,
        FaceDownPressedIn,
    }

    /// <summary>The two cards of a pair share it.</summary>
    public int PairID { get; private set; }

    public CardState CurrentState { get; private set; }

    public bool IsPlayingAudio { get; private set; }

    public override object PrefabKey => Templates.Card;

    public static bool IsPair(Card a, Card b) => a != b && a.PairID == b.PairID;

    /// <param name="picture">Null for a card that shows its word in writing.</param>
    public void InitializeCard(Sprite cardBackIcon, string name, int pairID, AudioClip? audio, Sprite? picture)
    {
        PairID = pairID;
        _audioClip = audio;
        SceneObjectName = "memorymatch_card_" + name;
        _layout.IdentifierIcon.Sprite = cardBackIcon;
        _layout.ContentIcon.Sprite = picture;
        _layout.ContentText.Text = picture == null ? name : "";
        _layout.ContentText.WordWrap = name.Contains(' ');
    }

    /// <summary>Fills a cell, without stretching its corners or its pictures.</summary>
    public void PrepareScale(Vector2 multiplier)
    {
        _layout.Collider.Size *= multiplier;
        _layout.FrontBG.Size = _layout.BackBG.Size *= multiplier;
        _layout.ContentTextRectTransform.SizeDelta *= multiplier;
        var side = MathF.Min(multiplier.X, multiplier.Y);
        _layout.ContentIcon.ShowFitted(_layout.ContentIcon.Sprite, 0.68f * side);
        _layout.IdentifierIcon.ShowFitted(_layout.IdentifierIcon.Sprite, 0.56f * side);
    }

    /// <summary>The largest size at which its word fits.</summary>
    public float GetAutoTextSize()
    {
        _layout.CardFrontParent.Active = true;
        _layout.ContentText.RebuildNow();
        var size = _layout.ContentText.FontSize;
        _layout.CardFrontParent.Active = false;
        return size;
    }

    public void SetMaxTextSize(float size) => _layout.ContentText.MaxSize = size;

    /// <summary>Turns the card, with a sound, unless it lies so already.</summary>
    public Transient Flip(bool faceUp)
    {
        if (faceUp == (CurrentState == CardState.FaceUp))
            return DeletedTransient();
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_CardFlip);
        return StartDisplayCard(faceUp);
    }

    public Transient StartDisplayCard(bool show) => Move(() => DisplayCard(show));

    public Transient GrowPlaySoundThenShrink(bool shouldPlaySound) => Move(() => Grow(shouldPlaySound));

    public Transient Wobble() => Move(WobbleSteps);

    /// <summary>Leaves the table with a puff.</summary>
    public void Burst()
    {
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_CardExplode);
        var effect = Effect.Spawn(Scope, Effects.CardDestroyed, Position, deleteWhenFinished: true);
        ChangeAllLayersTo(effect.SceneObject, InteractLayer);
        effect.SetSortingOrder(this.GetHighestSortingOrder());
        Delete();
    }

    public override void OnMouseDown()
    {
        if (activity.InFocus && CurrentState == CardState.FaceDown)
        {
            CurrentState = CardState.FaceDownPressedIn;
            FMODEvent.PlayOneShot(Scope, Sounds.sfx_CardShrink);
            if (IsNullOrDeleted(_motion))
                Move(() => this.LerpScale(new Vector3(Tuning.ShrinkScaleMultiplier), Tuning.ShrinkTime));
        }
        else if (CurrentState == CardState.FaceUp && !IsPlayingAudio && IsNullOrDeleted(_speaking))
        {
            _speaking = Scope.Say(_audioClip);
        }
    }

    public override void OnMouseUp()
    {
        if (activity.InFocus && CurrentState == CardState.FaceDownPressedIn)
            OnFlipCardInteraction?.Invoke(this);
    }

    // Later, so that a release over the card has had its say.
    public override void OnMouseUpIgnoringRaycast()
    {
        if (!IsDeleted)
            NewScheduleOnce(30, LetGo);
    }

    public override string ToString() => $"Card {SceneObject?.Name}, Pair ID {PairID}";

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new CardLayout(SceneObject);
    }

    private Transient Move(Func<IEnumerator> motion)
    {
        _motion?.Delete();
        IsPlayingAudio = false;
        SetRotation(0);
        return _motion = NewCoroutine(motion);
    }

    private void LetGo()
    {
        if (CurrentState != CardState.FaceDownPressedIn)
            return;
        CurrentState = CardState.FaceDown;
        if (!_layout.CardFrontParent.Active)
            Move(() => this.LerpScale(Vector3.One, Tuning.ShrinkTime));
    }

    private IEnumerator DisplayCard(bool show)
    {
        this.BringToFront();
        CurrentState = show ? CardState.FaceUp : CardState.FaceDown;
        yield return this.LerpScale(new Vector3(0.01f, 1, 1), Tuning.CardFlipDuration);
        _layout.CardFrontParent.Active = show;
        _layout.CardBackParent.Active = !show;
        yield return this.LerpScale(Vector3.One, Tuning.CardFlipDuration);
    }

    private IEnumerator Grow(bool shouldPlaySound)
    {
        this.BringToFront();
        IsPlayingAudio = true;
        yield return this.LerpScale(new Vector3(Tuning.GrowScaleMultiplier), Tuning.ScaleTime);
        if (shouldPlaySound)
        {
            yield return 0.2f;
            yield return Scope.Say(_audioClip);
        }

        yield return this.LerpScale(Vector3.One, Tuning.ScaleTime);
        IsPlayingAudio = false;
    }

    private IEnumerator WobbleSteps()
    {
        LocalScale = Vector3.One;
        yield return this.LerpRotation(Tuning.IncorrectRotation, Tuning.IncorrectRotationTime);
        yield return this.LerpRotation(-Tuning.IncorrectRotation, Tuning.IncorrectRotationTime);
        yield return this.LerpRotation(0, Tuning.IncorrectRotationTime);
    }
}
