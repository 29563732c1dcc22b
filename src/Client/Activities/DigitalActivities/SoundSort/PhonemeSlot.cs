using System.Collections;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.SoundSort.UIs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>A place in a row: the letter that begins it, or room for one card with that sound.</summary>
public sealed class PhonemeSlot(Scope scope) : Physical2D(scope)
{
    private const int HintSoundTime = 3;

    private PhonemeSlotLayout _layout = null!;
    private List<CurriculumWord>? _acceptable;
    private AudioClip? _phonemeAudio;
    private Transient? _hint;

    /// <summary>Whether it still waits for a card.</summary>
    public bool Incomplete => _acceptable != null;

    public override object PrefabKey => Templates.PhonemeSlot;

    public void SetPhonemeLetter(string phonemeLetter, AudioClip? phonemeAudio, Color color)
    {
        _layout.Text.Text = LearningDataUtility.FormatLetter(phonemeLetter);
        _layout.Text.Color = color;
        _phonemeAudio = phonemeAudio;
        _layout.TextSceneObject.Active = _layout.YellowBGRendererSceneObject.Active = true;
    }

    /// <param name="words">Those of the row that are not placed yet; its slots share the list.</param>
    public void SetAcceptableWords(List<CurriculumWord> words)
    {
        _acceptable = words;
        _layout.BrownBGRendererSceneObject.Active = true;
    }

    public bool Accepts(PhonemeElement card) => _acceptable?.Contains(card.Word) == true;

    /// <summary>Takes a card, if it belongs here and there is room.</summary>
    public bool Determine(PhonemeElement card)
    {
        if (_acceptable?.Remove(card.Word) != true)
            return false;
        _acceptable = null;
        return true;
    }

    public override void OnMouseDown()
    {
        if (_phonemeAudio != null && IsNullOrDeleted(_hint))
            _hint = NewCoroutine(PlayHint);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new PhonemeSlotLayout(SceneObject);
    }

    private IEnumerator PlayHint()
    {
        for (var i = 0; i < HintSoundTime; i++)
        {
            Flourish.Bounce(SceneObject);
            yield return Scope.Say(_phonemeAudio);
            yield return 300;
        }
    }
}
