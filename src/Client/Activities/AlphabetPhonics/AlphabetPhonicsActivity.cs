using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Entities.ActivityLauncher;
using Tech.Flow;
using Tech.FMOD;
using Narration = Client.FMOD.Banks.FoundationPhonics_UK.vo.Activities.FoundationPhonics_UK;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Presents a letter, three words with it, and the letter again. Two buttons lead from step to step.</summary>
public sealed class AlphabetPhonicsActivity : ActivityMainLoop2D<AlphabetPhonicsScene, PhonicsLevelActivityData>
{
    private const int MillisecondsToLook = 2000;
    private const int MillisecondsBetweenWords = 1000;

    private readonly FMODEvent _wordNarration;
    private AlphabetSelectionUI _selection = null!;
    private LetterText _letterText = null!;
    private VocabText _vocabText = null!;
    private NavigationUI _navigation = null!;
    private Transient? _step;

    public AlphabetPhonicsActivity(PhonicsLevelActivityData data, ActivitySequence sequence) : base(data, sequence) =>
        _wordNarration = new FMODEvent(AlphabetPhonicsHelper.InTeachingCulture(Narration.VocabItems), this);

    protected override void CreatePhysicals()
    {
        _selection = new AlphabetSelectionUI(this);
        _letterText = new LetterText(this);
        _vocabText = new VocabText(this);
        _navigation = new NavigationUI(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var letter = ActivityData.PhonicsLevel.ToString()[0];
        if (ActivityData == PhonicsLevelActivityData.DefaultPhonicsLevel || !AlphabetPhonicsHelper.IsAlphabet(letter))
        {
            _selection.Selected += chosen => letter = chosen;
            yield return _selection.Ask();
        }

        _navigation.Instantiate();
        _letterText.Show(letter);
        var words = AlphabetPhonicsHelper.MakeVocabList(letter).Select(word => (Func<IEnumerator>)(() => PresentVocab(word, letter)));
        yield return RunSteps([_letterText.Intro, .. words, _letterText.Outro]);
    }

    private IEnumerator RunSteps(List<Func<IEnumerator>> steps)
    {
        _navigation.SetLength(steps.Count, 0);
        _navigation.IndexIntervened += (_, _) => _step?.Delete();
        while (_navigation.Index < steps.Count)
        {
            var index = _navigation.Index;

            // All that a step shows belongs to it, and so goes when somebody moves on.
            _step = NewTransient();
            _step.NewCoroutine(steps[index]).Deleted += _ => _step.Delete();
            yield return _step;
            _letterText.Reset();
            _wordNarration.StopEvent();
            if (_navigation.Index == index)
                _navigation.SetLength(steps.Count, index + 1);
        }
    }

    private IEnumerator PresentVocab(object wordKey, char letter)
    {
        var figure = _step!.SetDependant(new VocabPhysical(this, wordKey));
        yield return figure.Load();
        figure.Instantiate(ActivityScene.SceneLayout.KidPositionTransform);
        var (word, focus) = AlphabetPhonicsHelper.FindVocabAndFocusedIndex(wordKey, letter);
        var text = _step.SetDependant(_vocabText.Show(word, focus));
        text.SetDependant(figure);
        yield return MillisecondsToLook;

        _wordNarration.SetFloat(AlphabetPhonicsHelper.LetterParameter, AlphabetPhonicsHelper.GetAlphabetParamValue(letter));
        _wordNarration.SetFloat(AlphabetPhonicsHelper.WordParameter, AlphabetPhonicsHelper.GetVocabParamValue(wordKey.ToString()!));
        _wordNarration.Play();
        Flourish.Bounce(figure.SceneObject);
        yield return text;
        yield return MillisecondsBetweenWords;
    }
}
