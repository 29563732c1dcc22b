using System.Collections;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.DigitalActivities.SoundSort.UIs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>A slot in a row: the letter at its start, a place for a card with the letter's sound, or nothing visible if the row has too few cards.</summary>
public sealed class PhonemeSlot(Scope scope) : Physical2D(scope)
{
    /// <summary>The number of times that a tap on the letter plays its sound.</summary>
    public const int HintSoundTime = 3;

    private const float HintPauseSeconds = 0.3f;

    private PhonemeSlotLayout _layout = null!;
    private List<PhonemeElement>? _acceptablePhonemeElementList;
    private AudioClip? _phonemeAudio;
    private Transient? _hint;

    /// <summary>
    /// A transient that ends when the slot receives its card. Null for a letter and for a filled slot; it never ends in a slot for which the row has
    /// no card.
    /// </summary>
    public Transient? Incomplete { get; private set; }

    /// <summary>Whether pressing the letter plays its sound.</summary>
    public bool Audible { get; set; } = true;

    /// <summary>The slot's rectangle. Not used at present.</summary>
    public UiRect RectTransform => _layout.PhonemeSlotRectTransform;

    public override object PrefabKey => Templates.PhonemeSlot;

    /// <summary>Makes this slot the letter at the start of a row.</summary>
    public void SetPhonemeLetter(string phonemeLetter, AudioClip? phonemeAudio, Color? color)
    {
        _layout.Text.Text = LearningDataUtility.FormatLetter(phonemeLetter);
        _layout.Text.Color = color ?? _layout.Text.Color;
        _layout.TextSceneObject.Active = true;
        _layout.YellowBGRendererSceneObject.Active = true;
        _layout.BrownBGRendererSceneObject.Active = false;
        _phonemeAudio = phonemeAudio;
    }

    /// <summary>Makes this slot a place for a card.</summary>
    /// <param name="phonemeElementList">The unplaced cards of the row, a list that all its slots share; null if the row has no card for this slot.</param>
    public void SetAcceptablePhonemeElementList(List<PhonemeElement>? phonemeElementList)
    {
        _layout.TextSceneObject.Active = false;
        _layout.YellowBGRendererSceneObject.Active = false;
        _layout.BrownBGRendererSceneObject.Active = phonemeElementList != null;
        _acceptablePhonemeElementList = phonemeElementList;
        Incomplete = NewTransient();
    }

    /// <summary>Whether the slot is free and the card belongs in it.</summary>
    public bool Accepts(PhonemeElement phonemeElement) => IsNotNullAndNotDeleted(Incomplete) && Find(phonemeElement) != null;

    /// <summary>Accepts a card if the slot is free and the card belongs in it. Returns whether it was accepted.</summary>
    public bool Determine(PhonemeElement phonemeElement)
    {
        if (!Accepts(phonemeElement))
            return false;
        Incomplete!.Delete();
        Incomplete = null;
        _acceptablePhonemeElementList!.Remove(Find(phonemeElement)!);
        return true;
    }

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (Audible && _phonemeAudio != null && IsNullOrDeleted(_hint))
            _hint = NewCoroutine(PlayHint);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new PhonemeSlotLayout(SceneObject);
        SetPhonemeLetter("", null, null);
    }

    /// <summary>Finds the card in the row, or else an unplaced card with the same picture, since the class can't tell them apart.</summary>
    private PhonemeElement? Find(PhonemeElement card) => _acceptablePhonemeElementList?.Find(other => other == card)
        ?? _acceptablePhonemeElementList?.Find(other => card.Sprite != null && other.Sprite?.Texture == card.Sprite.Texture);

    private IEnumerator PlayHint()
    {
        for (var i = 0; i < HintSoundTime; i++)
        {
            Flourish.Bounce(SceneObject);
            yield return Scope.Say(_phonemeAudio);
            yield return HintPauseSeconds;
        }
    }
}
