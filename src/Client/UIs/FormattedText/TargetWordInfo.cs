using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.UIs.FormattedText;

/// <summary>A target word in the line that is shown: its picture, its sound and where it can be tapped.</summary>
public sealed class TargetWordInfo(FormattedWordData data)
{
    private bool _isDestroyed;

    public FormattedWordData Data { get; } = data;

    public TargetWordImage? TargetImage { get; private set; }

    public FMODEvent? TargetSpeech { get; private set; }

    public List<WorldRect> BoundingBoxes { get; } = [];

    /// <summary>The words that it consists of.</summary>
    internal string[] Parts { get; } = data.Word.Split(' ');

    /// <summary>Loads picture and sound, if the word is among those of the line.</summary>
    public IEnumerator Initialise(Scope scope, List<string> allWords, TargetWordImage masterImage, FormattedTextLayout layout)
    {
        if (!IsAmong(allWords))
            yield break;
        if (Data.Picture != null)
            addNewTargetImage(Data, masterImage, layout);
        if (Data.Audio == null)
            yield break;
        var clip = Asset.LoadAsync<AudioClip>(Data.Audio, scope);
        yield return clip;
        var speech = FMODEvent.LoadProgrammerSound(scope, clip.Value, null, isOneShot: false);
        yield return speech;
        TargetSpeech = speech.Available ? speech.Value : null;
        if (_isDestroyed)
            Destroy();
    }

    public void addNewTargetImage(FormattedWordData word, TargetWordImage masterImage, FormattedTextLayout layout)
    {
        TargetImage = (TargetWordImage)masterImage.CloneInstantiate();
        TargetImage.Initialise(word.Picture!);
        TargetImage.SetParent(layout.DialogueImagesContainerGO, worldPositionStays: false);
    }

    public void Destroy()
    {
        _isDestroyed = true;
        TargetImage?.Delete();
        TargetSpeech?.Delete();
        TargetImage = null;
        TargetSpeech = null;
    }

    internal bool StandsAt(List<string> words, int start)
    {
        for (var i = 0; i < Parts.Length; i++)
        {
            if (start + i >= words.Count || !Parts[i].Equals(words[start + i], StringComparison.OrdinalIgnoreCase))
                return false;
        }

        return true;
    }

    /// <summary>A phrase counts only if it begins at the first place where its first word stands.</summary>
    private bool IsAmong(List<string> allWords)
    {
        var words = allWords.ConvertAll(FormattedTextDisplay.TrimLastMark);
        var start = words.FindIndex(word => word.Equals(Parts[0], StringComparison.OrdinalIgnoreCase));
        return start >= 0 && StandsAt(words, start);
    }
}
