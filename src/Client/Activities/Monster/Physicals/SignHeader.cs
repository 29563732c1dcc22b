/*
 * Shows the question of a round on a sign and asks it aloud where its category calls for sound.
 * Prepare stores the question and fills the sign, Enters brings it in and opens it to taps,
 * Activate asks, and Exits takes it away. Prepare needs the layout from PostInstantiate and must
 * come before any asking, which reads the stored question. Activations can overlap, so a counter
 * and a leaving flag decide together when taps count again.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.Activities.Monster.Inputs;
using Client.Layouts.Activities.Monster.Physicals.SignHeader;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.Activities.Monster.Physicals.SignHeaderAC.SignHeaderACAnimations;

namespace Client.Activities.Monster.Physicals;

/// <summary>The sign that presents the word of a round as sound, text or picture, and repeats it when tapped.</summary>
public sealed class SignHeader(MonsterActivity activity) : Physical(activity)
{
    private const int AfterExitMs = 1000;
    private const float WordScaleOnBoard = 0.8f;

    private static readonly Vector2 LoudspeakerBesideWord = new(-150, 5);
    private static readonly Vector2 WordOnBoard = new(44, 8);

    private SignHeaderLayout _layout = null!;
    private Question _question = null!;
    private Transient? _vocalisedGoal;
    /// <summary>
    /// The number of Activate routines that have not ended. If two overlap, the first to end lowers
    /// it from 2 to 1 and the button stays off; the second brings it to 0 and turns the button on.
    /// </summary>
    private int _runningActivations;
    private bool _isLeaving;

    /// <summary>The row of blanks; null unless the child spells the word.</summary>
    public PhonicsHeader? PhonicsHeader { get; private set; }

    /// <summary>
    /// Reading counts as vocal too: its word is both shown as text and heard.
    /// </summary>
    public bool IsVocal => activity.ActivityData.QuestionCategory is LearningCategory.Speech or LearningCategory.SpeechStructure or LearningCategory.Reading;

    public bool IsPhonics => activity.ActivityData.AnswerCategory == LearningCategory.Phonic;

    public override object PrefabKey => activity.ActivityVariant.SignHeader;

    public override bool CanvasObject => true;

    private WordAssets WordAssets => activity.GetWordAssets(_question.CurriculumWord);

    public IEnumerator Prepare(Question question)
    {
        _question = question;
        if (IsPhonics)
            PreparePhonics();

        ShowWord();
        yield break;
    }

    public IEnumerator Enters()
    {
        yield return PlayAnimation(Moves.SignEnter);
        ListenToButton(true);
    }

    /// <summary>A routine that asks the question. Until it ends, the sign ignores taps.</summary>
    /// <param name="fullPhonemeSequence">When spelling: whether all phonemes and the word are heard, or only the next phoneme.</param>
    public IEnumerator Activate(bool fullPhonemeSequence)
    {
        var sound = IsVocal ? PlayAudio(fullPhonemeSequence) : null;
        // A sign without sound passes null here, so only the animation sets the length of the
        // asking.
        var asking = NewBarrier(sound, PlayAnimation(Moves.SignActive));
        _runningActivations++;
        ListenToButton(false);
        yield return asking;

        // A replay that the child started may end while the sign asks again or leaves.
        _runningActivations--;
        ListenToButton(_runningActivations == 0 && !_isLeaving);
    }

    /// <summary>A routine in which the sign leaves.</summary>
    /// <param name="review">Whether it says the word once more first.</param>
    public IEnumerator Exits(bool review)
    {
        // Set before the review, because Activate would otherwise open the sign to taps again when
        // it ends.
        _isLeaving = true;
        if (review)
            yield return Activate(fullPhonemeSequence: true);

        // Without a review the button may still be listening at this point.
        ListenToButton(false);
        yield return PlayAnimation(Moves.SignExit);
        yield return AfterExitMs;
    }

    /// <summary>
    /// When the child spells, a tap repeats only the next phoneme; otherwise it repeats the whole
    /// word. A completed question has nothing left to ask, so the tap is ignored.
    /// </summary>
    public void OnClick()
    {
        if (!_question.Complete)
            NewCoroutine(() => Activate(fullPhonemeSequence: false));
    }

    /// <inheritdoc cref="Activate" path="/param"/>
    public Transient PlayAudio(bool fullPhonemeSequence)
    {
        if (!IsVocal)
            throw new InvalidOperationException($"{this} is not a vocal sign header");

        _vocalisedGoal?.Delete();
        if (!IsPhonics)
            _vocalisedGoal = VocalisedWord.Vocalise(activity, WordAssets.AudioClip!);
        else
            _vocalisedGoal = fullPhonemeSequence ? SpellWord() : SayNextPhoneme();

        // The sign's own last sound was stopped above; this also stops a word that another part of
        // the activity registered. As a dependant, the new sound is tied to the sign.
        activity.Sounds.ReplaceCurrentlyVocalisedWord(SetDependant(_vocalisedGoal));
        return _vocalisedGoal;
    }

    public IEnumerator PlayAnimation(Animation animation)
    {
        yield return _layout.Animator.PlayTimed(animation);
    }

    /// <summary>Shows the letters that have been found so far.</summary>
    public void Refresh() => PhonicsHeader?.RefreshProgressText();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SignHeaderLayout(SceneObject);
    }

    private void PreparePhonics()
    {
        // The row is created once and kept for later questions, which only replace its content.
        PhonicsHeader ??= SetDependant(new PhonicsHeader(activity, _layout.PhonicsContentRectTransform, _layout.PhonicsContentImage));
        PlaceWordOnBoard();
        if (_question.Phonics != null)
            PhonicsHeader.SetQuestion(_question);
        else
            PhonicsHeader.Empty();
    }

    /// <summary>Puts the spelled word beside the loudspeaker. Below the board it would cover the monster's face.</summary>
    private void PlaceWordOnBoard()
    {
        // Positions and scale are set to fixed values, not changed by steps, so preparing several
        // questions does not move or shrink the word further.
        _layout.PictureImage.SceneObject.Get<UiRect>()!.AnchoredPosition = LoudspeakerBesideWord;
        var word = _layout.PhonicsContentRectTransform.Transform.Parent!;
        word.LocalScale = new Vector3(WordScaleOnBoard);
        word.SceneObject.Get<UiRect>()!.AnchoredPosition = WordOnBoard;
    }

    private void ShowWord()
    {
        // Image and Reading each switch off the element that the other one uses, while Speech
        // leaves text and picture as they are.
        switch (activity.ActivityData.QuestionCategory)
        {
            case LearningCategory.Speech:
                break;
            case LearningCategory.Image:
                _layout.PictureImage.Enabled = true;
                _layout.PictureImage.Sprite = new Sprite(WordAssets.Texture!);
                _layout.Text.Enabled = false;
                break;
            case LearningCategory.Reading:
                _layout.Text.SceneObject.Active = true;
                _layout.Text.Enabled = true;
                _layout.Text.Text = _question.CurriculumWord.Text!;
                _layout.PictureImage.Enabled = false;
                break;
            default:
                throw new InvalidOperationException("unsure how to handle goal item: " + _question.CurriculumWord);
        }
    }

    private VocalisedPhonics SpellWord()
    {
        // Needs the question's phonics and the row made by PreparePhonics. The sound does not
        // start at once, so the handlers that make the letters pulse are attached before the first
        // phoneme.
        var phonemes = _question.Phonics!.ConvertAll(activity.GetPhonemeClip);
        var spelling = VocalisedPhonics.Vocalise(
            activity, phonemes, WordAssets.AudioClip!, MonsterActivitySettings.PhonicsInteractInterval, _question.CurriculumWord.Text!, startImmediate: false);
        spelling.PunchPhoneme += PhonicsHeader!.PunchPhoneme;
        spelling.PunchWord += PhonicsHeader.PunchAllPhonemes;
        return spelling;
    }

    private Transient SayNextPhoneme()
    {
        var phonics = _question.Phonics!;
        // Keeps the index inside the word once all phonics are found. With three phonics, a
        // progress of 1 gives index 1, and a progress of 3 gives index 2, so the last phoneme is
        // repeated. The list must not be empty, since Clamp throws when its upper bound is below
        // the lower.
        var index = Math.Clamp(_question.Progress, 0, phonics.Count - 1);
        var sound = VocalisedPhonics.Vocalise(activity, activity.GetPhonemeClip(phonics[index]));
        PhonicsHeader!.PunchPhoneme(index);
        return sound;
    }

    private void ListenToButton(bool listen)
    {
        // Removing first keeps the handler attached at most once, however often this is called
        // with true; otherwise one tap could start several replays. Removing a handler that is not
        // attached does nothing.
        _layout.Button.Clicked -= OnClick;
        if (listen)
            _layout.Button.Clicked += OnClick;
    }
}
