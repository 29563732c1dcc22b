using System.Collections;
using Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.LetterAnimator;
using Client.Layouts.Activities.AlphabetPhonics.Physicals.Letter;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Narration = Client.FMOD.Banks.FoundationPhonics_UK.vo.Activities.FoundationPhonics_UK;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The big and the small form of a letter, with what the narrator says of them.</summary>
public sealed class LetterText(Scope scope) : Physical(scope)
{
    private readonly FMODEvent _intro = new(AlphabetPhonicsHelper.InTeachingCulture(Narration.LetterIntro), scope, fadeOutOnStop: true);
    private readonly FMODEvent _outro = new(AlphabetPhonicsHelper.InTeachingCulture(Narration.LetterOutro), scope, fadeOutOnStop: true);
    private Animator _letters = null!;

    public override object PrefabKey => Assets.Activities.AlphabetPhonics.Physicals.Letter;

    public char Letter { get; private set; }

    public void Show(char letter)
    {
        Letter = letter;
        Instantiate();
        SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        _letters = SceneObject.Get<Animator>()!;
        var layout = new LetterLayout(SceneObject);
        layout.UpperTypeset.Text = char.ToUpperInvariant(letter).ToString();
        layout.LowerTypeset.Text = char.ToLowerInvariant(letter).ToString();
    }

    public IEnumerator Intro() => Present(_intro, LetterAnimatorAnimations.Intro);

    public IEnumerator Outro() => Present(_outro, LetterAnimatorAnimations.Outro);

    public void Reset()
    {
        _intro.StopEvent();
        _outro.StopEvent();
        AnimationUtility.Play(_letters, LetterAnimatorAnimations.Hidden);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return NewBarrier(_intro.Loading, _outro.Loading);
    }

    private IEnumerator Present(FMODEvent narration, Animation animation)
    {
        narration.SetFloat(AlphabetPhonicsHelper.LetterParameter, AlphabetPhonicsHelper.GetAlphabetParamValue(Letter));
        narration.Play(force: true);
        AnimationUtility.Play(_letters, animation);
        yield return AnimationUtility.WaitWhileAnimStateIs(_letters, Scope, animation);
    }
}
