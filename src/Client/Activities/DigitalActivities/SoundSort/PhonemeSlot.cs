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

/// <summary>A place in a row: the letter that begins it, room for one card with that sound, or nothing.</summary>
public sealed class PhonemeSlot(Scope scope) : Physical2D(scope)
{
    /// <summary>How often a tap on the letter plays its sound.</summary>
    public const int HintSoundTime = 3;

    private const int HintPauseMs = 300;

    private PhonemeSlotLayout _layout = null!;
    private List<PhonemeElement>? _acceptablePhonemeElementList;
    private AudioClip? _phonemeAudio;
    private Transient? _hint;

    /// <summary>Lives for as long as the slot waits for its card.</summary>
    public Transient? Incomplete { get; private set; }

    /// <summary>Whether a letter plays its sound when it is pressed.</summary>
    public bool Audible { get; set; } = true;

    public UiRect RectTransform => _layout.PhonemeSlotRectTransform;

    public override object PrefabKey => Templates.PhonemeSlot;

    /// <summary>Makes this the letter of a row.</summary>
    public void SetPhonemeLetter(string phonemeLetter, AudioClip? phonemeAudio, Color? color)
    {
        _layout.Text.Text = LearningDataUtility.FormatLetter(phonemeLetter);
        _layout.Text.Color = color ?? _layout.Text.Color;
        _layout.TextSceneObject.Active = _layout.YellowBGRendererSceneObject.Active = true;
        _layout.BrownBGRendererSceneObject.Active = false;
        _phonemeAudio = phonemeAudio;
    }

    /// <summary>Makes this a place for a card.</summary>
    /// <param name="phonemeElementList">The row's cards that are not placed yet, which its slots share; null for a place that stays empty.</param>
    public void SetAcceptablePhonemeElementList(List<PhonemeElement>? phonemeElementList)
    {
        _layout.TextSceneObject.Active = _layout.YellowBGRendererSceneObject.Active = false;
        _layout.BrownBGRendererSceneObject.Active = phonemeElementList != null;
        _acceptablePhonemeElementList = phonemeElementList;
        Incomplete = NewTransient();
    }

    /// <summary>Whether a card belongs here and there is room for it.</summary>
    public bool Accepts(PhonemeElement phonemeElement) => IsNotNullAndNotDeleted(Incomplete) && Find(phonemeElement) != null;

    /// <summary>Takes a card, if it belongs here and there is room.</summary>
    public bool Determine(PhonemeElement phonemeElement)
    {
        if (IsNullOrDeleted(Incomplete) || Find(phonemeElement) is not { } found)
            return false;
        Incomplete!.Delete();
        Incomplete = null;
        _acceptablePhonemeElementList!.Remove(found);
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

    /// <summary>The card itself, or an unplaced one with the same picture, which nobody could tell from it.</summary>
    private PhonemeElement? Find(PhonemeElement card) => _acceptablePhonemeElementList?.Find(other => other == card)
        ?? _acceptablePhonemeElementList?.Find(other => other.Sprite?.Texture == card.Sprite?.Texture);

    private IEnumerator PlayHint()
    {
        for (var i = 0; i < HintSoundTime; i++)
        {
            Flourish.Bounce(SceneObject);
            yield return Scope.Say(_phonemeAudio);
            yield return HintPauseMs;
        }
    }
}
