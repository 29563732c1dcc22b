/*
 * Runs a phonics lesson as a list of steps, each with a coroutine that presents something and an
 * action that removes it. The letter comes from the activity data or, failing that, from the
 * selection screen, and PopulateContentForAlphabet turns it into steps. RunActivityInternal then
 * presents the step at the navigation's index until the index reaches the end of the list. When
 * the child moves to another step, LeaveStep clears the current one and deletes its coroutine,
 * which lets the loop go on with the new index.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Entities.ActivityLauncher;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using static Client.Activities.AlphabetPhonics.AlphabetPhonicsHelper;
using NarrationUk = Client.FMOD.Banks.FoundationPhonics_UK.vo.Activities.FoundationPhonics_UK;
using NarrationUs = Client.FMOD.Banks.FoundationPhonics_US.vo.Activities.FoundationPhonics_US;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Presents a letter, three words with it, and the letter again. Two buttons go to the previous and the next step.</summary>
public sealed class AlphabetPhonicsActivity : ActivityMainLoop2D<AlphabetPhonicsScene, PhonicsLevelActivityData>
{
    private const string WordKeyPrefix = "AlphabetPhonics";
    /// <summary>
    /// PresentVocab yields these numbers directly as pauses, here two seconds with the picture and
    /// the word before the narration starts.
    /// </summary>
    private const int MillisecondsToLook = 2000;
    private const int MillisecondsBetweenWords = 1000;

    private readonly FMODEvent _wordNarration;
    private readonly bool _isDataSupplied;
    private readonly char _preselectedLetter;

    /// <summary>The steps of the chosen letter, in order.</summary>
    private readonly List<PresentationStep> _steps = [];

    private AlphabetSelectionUI _selection = null!;
    private LetterText _letterText = null!;
    private VocabText _vocabText = null!;
    private NavigationUI _navigation = null!;
    /// <summary>
    /// Kept apart from the run's own coroutine, so that LeaveStep can end one step while the run
    /// goes on.
    /// </summary>
    private Coroutine? _step;
    private Physical? _figure;
    private Physical? _word;

    public AlphabetPhonicsActivity(PhonicsLevelActivityData data, ActivitySequence sequence) : base(data, sequence)
    {
        _isDataSupplied = data != PhonicsLevelActivityData.DefaultPhonicsLevel;
        // Takes the first character of the level's name, so a level "ai" would give 'A'.
        // RunActivityInternal falls back to the selection if it is not a letter.
        if (_isDataSupplied)
            _preselectedLetter = data.PhonicsLevel.ToString().ToUpperInvariant()[0];
        _wordNarration = new FMODEvent(FmodKeyVocabItems, this);
    }

    /// <summary>
    /// Read once, in the constructor, so a later change of teaching culture does not reach this
    /// instance.
    /// </summary>
    private static object FmodKeyVocabItems => InTeachingCulture(NarrationUk.VocabItems, NarrationUs.VocabItems);

    /// <summary>Returns the keys of random words of a letter. A letter with too few words repeats them.</summary>
    public static List<object> MakeVocabList(char letter)
    {
        var keys = Enum.GetValues(AlphabetPhonicsStaticData.MakeAlphabetFolderFactory()[char.ToUpperInvariant(letter)]).Cast<object>().ToList();
        return PadVocabList([.. Rand.ToRandomizedOrder(keys).Take(AlphabetPhonicsActivitySettings.NumberOfVocabs)]);
    }

    /// <summary>Returns the word of an asset key, and the index of a letter's first occurrence in it.</summary>
    public static Pair<string, int> FindVocabAndFocusedIndex(object wordKey, char letter)
    {
        // For example, "AlphabetPhonicsFox2" with the letter 'x' gives "Fox" and 2. The index is
        // -1 if the word lacks the letter.
        var word = string.Concat(wordKey.ToString()!.Replace(WordKeyPrefix, "").Where(static sign => !char.IsAsciiDigit(sign) && sign != '-'));
        return new(word, word.ToLowerInvariant().IndexOf(char.ToLowerInvariant(letter), StringComparison.Ordinal));
    }

    /// <summary>Prepares the steps that present a letter.</summary>
    public void PopulateContentForAlphabet(char letter)
    {
        _letterText.Letter = letter;
        _steps.Clear();
        _steps.Add(new(_letterText.Intro, _letterText.Reset));
        // The words are drawn once here, so going back to a step shows the same word again. With
        // three words, the intro is step 0, the words are 1 to 3 and the outro is 4.
        foreach (var wordKey in MakeVocabList(letter))
            _steps.Add(new(() => PresentVocab(wordKey), ResetVocab));
        _steps.Add(new(_letterText.Outro, _letterText.Reset));
        _navigation.SetLength(_steps.Count, 0);
    }

    public override void StopActivity()
    {
        base.StopActivity();
        // Otherwise the step would continue in a scene that no longer exists.
        _step?.Delete();
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _selection = new AlphabetSelectionUI(this);
        _letterText = new LetterText(this);
        _vocabText = new VocabText(this);
        _navigation = new NavigationUI(this);
        _navigation.IndexIntervened += LeaveStep;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        if (_isDataSupplied && IsAlphabet(_preselectedLetter))
        {
            PopulateContentForAlphabet(_preselectedLetter);
        }
        else
        {
            // The handler must be attached before the question is asked, because it fills the
            // steps. With an empty list the loop below would end at once.
            _selection.Selected += PopulateContentForAlphabet;
            yield return _selection.Ask();
        }

        _navigation.Instantiate();
        _letterText.Instantiate();
        while (_navigation.Index < _steps.Count)
        {
            _step = NewCoroutine(_steps[_navigation.Index].Present);
            yield return _step;
            _navigation.EndStep();
        }
    }

    /// <summary>Repeats the words of a short list, never one directly after itself unless it is the only one.</summary>
    private static List<object> PadVocabList(List<object> words)
    {
        // Decided before the list grows, because afterwards a single word could no longer be told
        // apart by the count. For a target of three, [A] becomes A, A, A, and [A, B] becomes A, B,
        // A.
        var isSingle = words.Count == 1;
        while (words.Count < AlphabetPhonicsActivitySettings.NumberOfVocabs)
            words.Add(isSingle ? words[0] : Rand.RandomItem(words.FindAll(word => !word.Equals(words[^1]))));
        return words;
    }

    /// <summary>
    /// The new index is not needed here, since the loop reads it from the navigation.
    /// </summary>
    private void LeaveStep(int previousIndex, int newIndex)
    {
        _steps[previousIndex].Reset();
        _step?.Delete();
    }

    private IEnumerator PresentVocab(object wordKey)
    {
        var place = ActivityScene.SceneLayout.KidPositionTransform;
        // The result must be awaited before its value is read. A null value means that there is no
        // kid for this word, and a VocabPhysical takes its place.
        var kid = VocabKid.TryCreate(this, wordKey, place);
        yield return kid;
        _figure = kid.Value ?? (Physical)new VocabPhysical(this, wordKey);
        // The field is already set while the figure loads, so ResetVocab can delete it if the
        // child leaves the step now.
        yield return _figure.Load();
        _figure.Instantiate(place);
        var word = FindVocabAndFocusedIndex(wordKey, _letterText.Letter);
        _vocabText.SetWord(word.A.ToLowerInvariant(), word.B);
        // Only the clone is deleted after a word, so _vocabText can serve the next one.
        _word = _vocabText.Clone();
        yield return MillisecondsToLook;

        // One event serves all words, so both parameters must be set before it plays.
        _wordNarration.SetFloat(LetterParameter, GetAlphabetParamValue(_letterText.Letter));
        _wordNarration.SetFloat(WordParameter, GetVocabParamValue(wordKey.ToString()!));
        _wordNarration.Play();
        _word.SetDependant(_figure);
        yield return _word;
        _wordNarration.StopEvent();
        yield return MillisecondsBetweenWords;
    }

    /// <summary>
    /// Repeats the stop from PresentVocab, because a deleted coroutine never gets that far. The
    /// fields are still null if the first word is left early.
    /// </summary>
    private void ResetVocab()
    {
        _wordNarration.StopEvent();
        _figure?.Delete();
        _word?.Delete();
    }

    /// <summary>A routine that presents a letter or a word, and an action that removes it.</summary>
    private sealed record PresentationStep(Func<IEnumerator> Present, Action Reset);
}
