using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.DigitalActivities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.DigitalActivities.PhonicsCheck.UIs.PhonicFlashCard;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsCheck.UIs;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>A picture, its word and its first letter. A tap sounds them out, and each swells while it is heard.</summary>
/// <param name="emphasisIndex">The sound that is repeated; -1 says all in their order.</param>
public class PhonicFlashCard(Scope scope, CurriculumWord word, WordAssets assets, Narration narration, int emphasisIndex)
    : CanvasPiece(scope, Templates.PhonicFlashCard)
{
    private List<AudioQueueItem> _phonospellAudioQueue = [];
    private List<SceneObject> _texts = [];

    protected PhonicFlashCardLayout Layout { get; private set; } = null!;

    protected List<string> Graphemes { get; } = [.. (word.Phonics ?? []).Select(static phonic => phonic?.Grapheme?.Symbol ?? "")];

    /// <summary>A word in which some letters are bold and black.</summary>
    public static string Emphasise(string word, int start, int length) => start < 0
        ? word
        : $"{word[..start]}<b><#000000>{word.AsSpan(start, length)}</color></b>{word[(start + length)..]}";

    protected override IEnumerator LoadInternal()
    {
        if (Graphemes.Count == 0)
        {
            _phonospellAudioQueue = [new AudioQueueItem(AudioQueueItem.QueuedAudioType.Word, assets.AudioClip!, 0)];
            yield break;
        }

        var queue = word.LoadPhonicAudioQueue(emphasisIndex);
        yield return queue;
        _phonospellAudioQueue = [.. queue.Value];
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new PhonicFlashCardLayout(SceneObject);
        Layout.ElementImage.Texture = assets.Texture;
        Layout.Button.OnClick += () => narration.Start(PlayPhonospell);
        Layout.ExampleText.Text = ExampleText(word.Text!);
        Layout.GrapheneText.SceneObject.Active = Graphemes.Count > 0;
        _texts = [.. Graphemes.Count > 0 ? CreateTexts() : [], Layout.ExampleText.SceneObject];
    }

    /// <summary>The labels of the sounds, in the order in which they are heard.</summary>
    protected virtual List<SceneObject> CreateTexts()
    {
        Layout.GrapheneText.Text = Graphemes[0];
        return [Layout.GrapheneText.SceneObject];
    }

    protected virtual string ExampleText(string text) =>
        Graphemes is [var first, ..] ? Emphasise(text, text.IndexOf(first, StringComparison.OrdinalIgnoreCase), first.Length) : text;

    private IEnumerator PlayPhonospell()
    {
        foreach (var item in _phonospellAudioQueue)
        {
            if (item.Clip == null)
                yield return item.Duration;
            else
                yield return narration.Say(item.TextIndex < 0 ? _texts[^1] : _texts[item.TextIndex % _texts.Count], item.Clip);
        }
    }
}
