using System;
using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Activities.DigitalActivities.PhonicsCheck;
using Client.Layouts.Activities.PhonicsCheck.PhonicsCheckCard;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.PhonicsRevision;

namespace Client.Activities.DigitalActivities.PhonicsRevision;

/// <summary>A picture, its word and one of its letters. A tap says the sound three times, before the word or, where it ends it, after it.</summary>
public sealed class PhonicsRevisionCard(Scope scope, Narration narration) : CanvasPiece(scope, Templates.PhonicsRevisionCard)
{
    private const int Repeats = 3;

    private PhonicsRevisionCardLayout _layout = null!;
    private AudioClip? _letterAudio;
    private AudioClip? _wordAudio;
    private bool _soundEndsWord;

    public void SetAsElement(string word, string letters, WordAssets wordAssets, PhonemeAssets? phoneme)
    {
        _letterAudio = phoneme?.AudioClip;
        _wordAudio = wordAssets.AudioClip;
        SceneObjectName = "PhonicsCheckCard_" + word;
        var place = word.IndexOf(letters, StringComparison.InvariantCultureIgnoreCase);
        _soundEndsWord = place > 0 && place + letters.Length == word.Length;
        _layout = new PhonicsRevisionCardLayout(SceneObject);
        _layout.Image.Sprite = wordAssets.Picture();
        _layout.Grapheme.Text = letters.ToLowerInvariant();
        _layout.Word.Text = PhonicFlashCard.Emphasise(word, place, letters.Length).Replace(' ', '\n');
        _layout.Button.OnClick += () => narration.Start(PlayAudio);
    }

    private IEnumerator PlayAudio()
    {
        if (!_soundEndsWord)
            yield return PlayPhonemeAudio();
        yield return narration.Say(_layout.Word.SceneObject, _wordAudio);
        if (_soundEndsWord)
            yield return PlayPhonemeAudio();
    }

    private IEnumerator PlayPhonemeAudio()
    {
        for (var i = 0; i < Repeats; i++)
        {
            yield return narration.Say(_layout.Grapheme.SceneObject, _letterAudio);
            yield return 250;
        }
    }
}
