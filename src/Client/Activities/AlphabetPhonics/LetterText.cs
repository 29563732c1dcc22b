/*
 * Shows one letter and plays its intro or outro, each a narration paired with an animation. Both
 * narrations are chosen at construction and their loading is awaited in LoadInternal;
 * PostInstantiate then finds the animator and writes the two cases. Intro, Outro and Reset use
 * that animator, so they must come after instantiation.
 */
using System.Collections;
using Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.LetterAnimator;
using Client.Layouts.Activities.AlphabetPhonics.Physicals.Letter;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using NarrationUk = Client.FMOD.Banks.FoundationPhonics_UK.vo.Activities.FoundationPhonics_UK;
using NarrationUs = Client.FMOD.Banks.FoundationPhonics_US.vo.Activities.FoundationPhonics_US;

namespace Client.Activities.AlphabetPhonics;

/// <summary>A letter in upper and lower case, with its narration.</summary>
public sealed class LetterText(Scope scope) : Physical(scope)
{
    /// <summary>
    /// The key is read once, here, so a later change of teaching culture doesn't affect this
    /// object. An unsupported culture makes the construction throw.
    /// </summary>
    private readonly FMODEvent _intro = new(FmodKeyLetterIntro, scope, fadeOutOnStop: true);
    private readonly FMODEvent _outro = new(FmodKeyLetterOutro, scope, fadeOutOnStop: true);
    private Animator _letters = null!;

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.Physicals.Letter;

    /// <summary>The letter to show. Set it before instantiation.</summary>
    public char Letter { get; set; }

    private static object FmodKeyLetterIntro => AlphabetPhonicsHelper.InTeachingCulture(NarrationUk.LetterIntro, NarrationUs.LetterIntro);

    private static object FmodKeyLetterOutro => AlphabetPhonicsHelper.InTeachingCulture(NarrationUk.LetterOutro, NarrationUs.LetterOutro);

    public IEnumerator Intro() => Present(_intro, LetterAnimatorAnimations.Intro);

    public IEnumerator Outro() => Present(_outro, LetterAnimatorAnimations.Outro);

    /// <summary>Hides the letter and stops its narration.</summary>
    public void Reset()
    {
        // Either narration may be playing, so both are stopped.
        _intro.StopEvent();
        _outro.StopEvent();
        AnimationUtility.Play(_letters, LetterAnimatorAnimations.Hidden);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return NewBarrier(_intro.Loading, _outro.Loading);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        _letters = SceneObject.Get<Animator>()!;
        var layout = new LetterLayout(SceneObject);
        // The text is written only here, whereas Present reads Letter on each call. A later change
        // would alter the narration but not the picture.
        layout.UpperTypeset.Text = char.ToUpperInvariant(Letter).ToString();
        layout.LowerTypeset.Text = char.ToLowerInvariant(Letter).ToString();
    }

    private IEnumerator Present(FMODEvent narration, Animation animation)
    {
        // The parameter is the letter's zero-based place in the alphabet, whatever its case: 'c'
        // gives 2. It is set before Play so that the narration starts with the right letter.
        narration.SetFloat(AlphabetPhonicsHelper.LetterParameter, AlphabetPhonicsHelper.GetAlphabetParamValue(Letter));
        narration.Play();
        if (!AnimationUtility.CurrentStateIs(_letters, animation))
            AnimationUtility.Play(_letters, animation);
        // The routine's end depends on the animation, not on the narration's length.
        yield return AnimationUtility.WaitWhileAnimStateIs(_letters, Scope, animation);
    }
}
