using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.UIs.FormattedText;

/// <summary>A target word or phrase of the displayed line, with its picture, its sound and the boxes in which it can be tapped.</summary>
public sealed class TargetWordInfo(FormattedWordData data)
{
    private bool _isDestroyed;

    public FormattedWordData Data { get; } = data;

    public TargetWordImage? TargetImage { get; private set; }

    public FMODEvent? TargetSpeech { get; private set; }

    public List<WorldRect> BoundingBoxes { get; } = [];

    /// <summary>The single words of the phrase.</summary>
    internal string[] Parts { get; } = data.Word.Split(' ');

    /// <summary>Loads the picture and the sound if the line contains the phrase.</summary>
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
        TargetImage = masterImage.Clone();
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

    /// <summary>Returns whether the line contains the phrase. Only the first occurrence of the phrase's first word is checked.</summary>
    private bool IsAmong(List<string> allWords)
    {
        var words = allWords.ConvertAll(FormattedTextDisplay.TrimLastMark);
        var start = words.FindIndex(word => word.Equals(Parts[0], StringComparison.OrdinalIgnoreCase));
        return start >= 0 && StandsAt(words, start);
    }
}
