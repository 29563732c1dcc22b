using System;
using Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.VocabText;
using Client.Layouts.Activities.AlphabetPhonics.Physicals.VocabText;
using GameEngine;
using Tech.Engine;
using static Client.Activities.AlphabetPhonics.AlphabetPhonicsActivitySettings;

namespace Client.Activities.AlphabetPhonics;

/// <summary>A written word with one highlighted letter. It deletes itself when its animation ends.</summary>
public sealed class VocabText(Scope scope) : Physical(scope)
{
    private string _word = "";
    private int _focusIndex;

    /// <summary>The part of a word that contains the highlighted letter.</summary>
    public enum FocusPart
    {
        Left = 0,
        Middle = 1,
        Right = 2,
    }

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.Physicals.VocabText;

    public FocusPart Focus
    {
        get
        {
            if (_focusIndex == 0)
                return FocusPart.Left;
            return _focusIndex == _word.Length - 1 ? FocusPart.Right : FocusPart.Middle;
        }
    }

    /// <summary>Splits a word into its left, middle and right part, each with a colour tag.</summary>
    public static string[] Parts(string word, int focusIndex)
    {
        var last = word.Length - 1;
        var isAtEdge = focusIndex == 0 || focusIndex == last;
        var from = isAtEdge ? 1 : focusIndex;
        var to = isAtEdge ? Math.Max(1, last) : focusIndex + 1;
        return
        [
            Coloured(word[..from], focusIndex == 0),
            Coloured(word[from..to], focusIndex == from && focusIndex < last),
            Coloured(word[to..], focusIndex == last),
        ];
    }

    /// <summary>Sets the word and the highlighted letter of the clones that are created from now on.</summary>
    public void SetWord(string word, int focusIndex)
    {
        _word = word;
        _focusIndex = focusIndex;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        var layout = new VocabTextLayout(SceneObject);
        var parts = Parts(_word, _focusIndex);
        layout.LetterLeftTypeset.Text = parts[0];
        layout.LetterMiddleTypeset.Text = parts[1];
        layout.LetterRightTypeset.Text = parts[2];
        layout.FullTypeset.Text = string.Concat(parts);

        var animation = Focus == FocusPart.Right ? VocabTextAnimations.VocabTextRightFocused : VocabTextAnimations.VocabTextLeftFocused;
        var animator = SceneObject.Get<Animator>()!;
        SetDependant(AnimationUtility.NewAnimation(animator, Scope, animation, AnimationUtility.UsualCrossfadeShare)).Deleted += _ => Delete();
    }

    private static string Coloured(string letters, bool isFocused)
    {
        if (letters == "")
            return "";
        var color = isFocused ? FocusedLetterColor : NormalLetterColor;
        return $"<color={color.ToHexString()}>{letters}</color>";
    }
}
