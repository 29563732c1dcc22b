using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Gallery;

/// <summary>The letters of a word, grouped by phonemes. A tap on a group sounds the word out with the emphasis on this phoneme.</summary>
internal sealed class SpellingRow(InterfaceStage stage, float y)
{
    private const int NoEmphasis = -1;
    private const float Spacing = 90;
    private const float HighlightScale = 1.4f;

    private readonly List<UiText> _letters = [];
    private Scope _owner = null!;
    private CurriculumWord _word = null!;
    private Coroutine? _playing;

    /// <param name="owner">The scope that owns the sounds. The row must show another word before the scope is deleted.</param>
    public void Show(CurriculumWord word, Scope owner)
    {
        _playing?.Delete();
        _owner = owner;
        _word = word;
        foreach (var letters in _letters)
            letters.SceneObject.Destroy();
        _letters.Clear();
        var phonemes = word.Phonics!;
        foreach (var (index, phoneme) in phonemes.Index())
        {
            var x = (index - (phonemes.Count - 1) / 2f) * Spacing;
            var letters = stage.AddText(phoneme!.Grapheme!.Symbol!, x, y, Spacing, Spacing, 60);
            letters.TakesPointer = true;
            letters.SceneObject.Add<UiButton>().Clicked += () => SoundOut(index);
            _letters.Add(letters);
        }
    }

    /// <summary>Plays the phonemes of the word, and the word itself. Does nothing before a word is shown.</summary>
    public void SoundOut(int emphasis = NoEmphasis)
    {
        if (_letters.Count == 0)
            return;
        _playing?.Delete();
        Highlight([]);
        _playing = _owner.NewCoroutine(() => Play(_word.LoadPhonicAudioQueue(emphasis), emphasis));
    }

    private IEnumerator Play(Future<Queue<AudioQueueItem>> loading, int emphasis)
    {
        yield return loading;
        // With the emphasis on the first or last phoneme, the queue contains no others.
        var isAlone = PhonoSpellingExtensions.FindEmphasisType(_word, emphasis)
            is PhonoSpellingExtensions.EmphasisType.InitialSound or PhonoSpellingExtensions.EmphasisType.FinalSound;
        foreach (var item in loading.Value)
        {
            Highlight(item.Type switch
            {
                AudioQueueItem.QueuedAudioType.Word => _letters,
                AudioQueueItem.QueuedAudioType.Phoneme => [_letters[isAlone ? emphasis : item.TextIndex]],
                _ => [],
            });
            yield return item.Play(_owner);
        }

        Highlight([]);
    }

    private void Highlight(IReadOnlyCollection<UiText> highlighted)
    {
        foreach (var letters in _letters)
            letters.Transform.LocalScale = new Vector3(highlighted.Contains(letters) ? HighlightScale : 1);
    }
}
