using System;
using Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.VocabText;
using Client.Layouts.Activities.AlphabetPhonics.Physicals.VocabText;
using GameEngine;
using Tech.Engine;
using static Client.Activities.AlphabetPhonics.AlphabetPhonicsActivitySettings;

namespace Client.Activities.AlphabetPhonics;

/// <summary>A word in letters, one of which stands out. It goes when its animation ends.</summary>
public sealed class VocabText(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.AlphabetPhonics.Physicals.VocabText;

    /// <summary>The left, middle and right part of a word; the letter that matters is one of them.</summary>
    public static string[] Parts(string word, int focus)
    {
        var last = word.Length - 1;
        var (from, to) = focus == 0 || focus == last ? (1, Math.Max(1, last)) : (focus, focus + 1);
        return [Coloured(word[..from], focus == 0), Coloured(word[from..to], focus == from && focus < last), Coloured(word[to..], focus == last)];
    }

    /// <summary>Makes a clone that shows a word.</summary>
    public VocabText Show(string word, int focus)
    {
        var text = (VocabText)CloneInstantiate();
        text.SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        var layout = new VocabTextLayout(text.SceneObject);
        var parts = Parts(word, focus);
        layout.LetterLeftTypeset.Text = parts[0];
        layout.LetterMiddleTypeset.Text = parts[1];
        layout.LetterRightTypeset.Text = parts[2];
        layout.FullTypeset.Text = string.Concat(parts);
        var animation = focus > 0 && focus == word.Length - 1 ? VocabTextAnimations.VocabTextRightFocused : VocabTextAnimations.VocabTextLeftFocused;
        var animator = text.SceneObject.Get<Animator>()!;
        AnimationUtility.Play(animator, animation);
        text.SetDependant(AnimationUtility.WaitWhileAnimStateIs(animator, Scope, animation)).Deleted += _ => text.Delete();
        return text;
    }

    private static string Coloured(string letters, bool focused) =>
        letters == "" ? "" : $"<color={(focused ? FocusedLetterColor : NormalLetterColor)}>{letters}</color>";
}
