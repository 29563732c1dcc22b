/*
 * Runs the swiping side of a round, from laying out spells in the slots to reporting the result.
 * Present fills the slots, and HandleInput turns a press into a grab and a release into a throw or
 * a return. A throw only predicts whether the answer fits; on collision SpellHitMonster lets the
 * Question judge it, then ends the attempt or, within an unfinished word, refills the slot.
 * SwipeAnswers, _flyingTransients and Question.Progress together tell which phonic comes next. A
 * missed spelling attempt leaves its spells in _missedAnswers for the next Present.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Monster.Physicals;
using Client.EditorWorldData;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Monster.Inputs.Swipe.UI;

/// <summary>The input that offers a row of spells, of which the child drags one towards the monster to throw it.</summary>
public sealed class SwipeInput : IInput
{
    private const int BeforeNextPhonicMs = 1000;

    private readonly SwipeAnswer _swipeAnswerMaster;
    /// <summary>
    /// Null unless the answers are phonics; kept so that LoadInternal can load it.
    /// </summary>
    private readonly PhonicsItem? _phonicsItemMaster;
    private readonly PhonicsBlank? _phonicsBlankMaster;
    private List<Transient> _flyingTransients = [];
    /// <summary>
    /// The spells of a failed throw with their slots, from which SpawnPhonics rebuilds the same
    /// row.
    /// </summary>
    private List<(int Slot, PhonemeAnswer? Phoneme)> _missedAnswers = [];
    private Transient? _pendingCorrectResult;

    /// <summary>The answer that the pointer holds.</summary>
    private SwipeAnswer? _grabbedAnswer;

    public SwipeInput(MonsterActivity activity) : base(activity)
    {
        _swipeAnswerMaster = new SwipeAnswer(activity);
        // Reads Activity.ActivityData, which must therefore be set before the input is
        // constructed.
        if (!IsPhonics)
            return;

        _phonicsItemMaster = new PhonicsItem(activity);
        _phonicsBlankMaster = new PhonicsBlank(activity);
    }

    public event Action? OnInputGrabbed;

    /// <summary>The answers that have not been thrown yet, including the one that the pointer holds.</summary>
    public List<SwipeAnswer> SwipeAnswers { get; private set; } = [];

    /// <summary>The only answers that can be grabbed. If the list is empty, all can.</summary>
    public List<SwipeAnswer> SpecificGrabableAnswers { get; private set; } = [];

    /// <summary>
    /// False blocks new grabs only; an answer that is already held can still be released and
    /// thrown.
    /// </summary>
    public bool Grabable { get; set; } = true;

    public override object? PrefabKey => null;

    public override bool CanvasObject => true;

    /// <summary>
    /// The same clone has to serve the next attempt, because _missedAnswers lives in it.
    /// </summary>
    public override bool RespawnEachRound => false;

    private bool IsPhonics => Activity.ActivityData.AnswerCategory == LearningCategory.Phonic;

    private RuntimeObject[] Slots => Activity.AreaDetail.Answers.Objects!;

    /// <summary>
    /// One spell at a time: the next grab has to wait until the flight of the last throw is
    /// deleted.
    /// </summary>
    private bool IsReadyToGrab => Grabable && _grabbedAnswer == null && _flyingTransients.Count == 0;

    public override Transient Present(int monsterStopPoint)
    {
        if (IsPhonics)
            SpawnPhonics();
        else
            SpawnLearningItems();

        return base.Present(monsterStopPoint);
    }

    /// <summary>
    /// Has nothing to wait for: SpellHitMonster has already cleared the row when it ends an
    /// attempt.
    /// </summary>
    public override Transient Cleanup() => DeletedTransient();

    public override void HandleInput()
    {
        HandlePress();
        HandleRelease();
    }

    public void SpellHitMonster(Answer answer, Vector3 impactPoint, Vector3 impactNormal)
    {
        var question = Encounter.Question;
        // Advances Question.Progress, so it must precede the sign's refresh and FillNewPhonic,
        // which count on the new value.
        var correct = question.Answer(answer);
        Activity.SignHeader!.Refresh();
        answer.Explode();
        // Cancels the wait of an earlier hit, so that its correct result is not registered as
        // well.
        _pendingCorrectResult?.Delete();

        if (question.Complete)
        {
            var victory = NewBarrier(QuestionComplete(impactPoint, impactNormal));
            _pendingCorrectResult = After(victory, () => RegisterCorrectResult(victory));
        }
        else if (!correct)
        {
            After(NewBarrier(Encounter.Monster.Dodge(impactNormal)), () => RegisterInputResult(InputResultType.Incorrect));
        }
        else
        {
            // The word goes on, so the other spells stay: the return skips the clearing below,
            // while the sign's next prompt and the refill run side by side.
            NewCoroutine(QuestionIncomplete_RightAnswer);
            NewCoroutine(() => FillNewPhonic((SwipeAnswer)answer));
            return;
        }

        ClearTheRestOfAnswers();
    }

    /// <param name="hit">The barrier that waited for the monster's defeat, which is not used.</param>
    public void RegisterCorrectResult(Transient hit)
    {
        RegisterInputResult(InputResultType.Correct);
        PlayerReactsYay();
    }

    public void HideTheRestOfAnswers()
    {
        foreach (var answer in SwipeAnswers)
        {
            answer.SetActive(false);
            answer.Hint.PhonicsText?.SetActive(false);
        }
    }

    public void ClearTheRestOfAnswers()
    {
        foreach (var answer in SwipeAnswers)
        {
            // The held answer is spared the explosion but still leaves the list.
            if (answer != _grabbedAnswer)
                answer.Explode();
        }

        SwipeAnswers.Clear();
    }

    /// <summary>A routine in which the sign repeats the word and leaves, and the monster is defeated. A spelled word is repeated first.</summary>
    public IEnumerator QuestionComplete(Vector3 impactPoint, Vector3 impactNormal)
    {
        var sign = Activity.SignHeader!;
        if (IsPhonics)
        {
            // A spelled word finishes in sequence: the last letter's pulse, the review, then star
            // and defeat. For other answers the barrier below runs all its parts together.
            yield return sign.PhonicsHeader?.Refreshing;
            yield return sign.Exits(review: true);
        }

        yield return NewBarrier(IsPhonics ? null : sign.Exits(review: true), AwardStar(), Encounter.Monster.Defeat(impactPoint, impactNormal));
    }

    /// <summary>A routine in which the sign asks for the next phonic after a correct one.</summary>
    public IEnumerator QuestionIncomplete_RightAnswer()
    {
        var sign = Activity.SignHeader!;
        yield return sign.PhonicsHeader?.Refreshing;
        yield return BeforeNextPhonicMs;

        // Meanwhile a quick child may have finished the word or failed the attempt.
        var isStillAsking = !Encounter.Question.Complete && Encounter.CombatResult == MonsterEncounter.CombatResultType.Undefined;
        if (isStillAsking)
            yield return sign.NewCoroutine(() => sign.Activate(fullPhonemeSequence: false));
    }

    /// <summary>Puts the next phonic that has not been offered yet into the slot that has become free.</summary>
    public IEnumerator FillNewPhonic(SwipeAnswer hitAnswer)
    {
        var phonics = Encounter.Phonics!;
        // The spells on offer or in flight cover the phonics directly after Progress, so the sum
        // is the first index not yet offered. With 5 phonics and 3 slots, the first hit gives 1 +
        // 2 + 0 = 3, the fourth phonic. After the third hit it gives 3 + 2 = 5, and the slot stays
        // empty.
        var next = Encounter.Question.Progress + SwipeAnswers.Count + _flyingTransients.Count;
        if (next < phonics.Count)
            Offer(hitAnswer.Index, Encounter.CurriculumWord, new PhonemeAnswer(phonics[next]));

        yield break;
    }

    /// <summary>Grabs an answer for an automatic player, if a child could grab it too.</summary>
    internal void GrabIfAllowed(SwipeAnswer answer)
    {
        // Records the grab only; unlike HandlePress, it neither starts the dragging motion nor
        // speaks the answer.
        if (IsReadyToGrab && IsGrabable(answer))
            Grab(answer);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        yield return _swipeAnswerMaster.Load();
        yield return _phonicsItemMaster?.Load();
        yield return _phonicsBlankMaster?.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();

        // A clone would otherwise share its master's lists.
        SwipeAnswers = [];
        SpecificGrabableAnswers = [];
        _flyingTransients = [];
        _missedAnswers = [];
    }

    /// <summary>Returns the hint under the pointer, or null if there is none or another collider of its layer lies in front of it.</summary>
    private static SpellHint? FindHintUnderPointer()
    {
        var ray = GameCamera.VirtualCameraRender.RayThrough(VelmontInput.mousePosition);
        return Scope.Raycast(ray, float.PositiveInfinity, 1 << InteractLayer).Physical as SpellHint;
    }

    private void SpawnLearningItems()
    {
        var pool = Activity.LearningItems.CurriculumWords.OfType<CurriculumWord>().ToList();
        var count = Math.Min(Slots.Length, pool.Count);
        List<CurriculumWord> words = [Encounter.CurriculumWord];
        pool.Remove(Encounter.CurriculumWord);
        // Each candidate leaves the pool even when rejected as too similar, so the loop ends,
        // perhaps with free slots. With 3 slots and 3 candidates besides the right word, two
        // rejections leave 2 words on offer.
        while (words.Count < count && pool.Count > 0)
        {
            var word = Rand.PopRandom(pool);
            if (!words.Exists(offered => SimilarWords.AreSimilar(offered, word)))
                words.Add(word);
        }

        // The right word was put in first, so without shuffling it would always be in slot 0.
        Rand.RandomizeOrder(words);
        for (var slot = 0; slot < words.Count; slot++)
            Offer(slot, words[slot], null);
    }

    private void SpawnPhonics()
    {
        if (_missedAnswers.Count > 0)
        {
            foreach (var (slot, phoneme) in _missedAnswers)
                Offer(slot, Encounter.CurriculumWord, phoneme);

            _missedAnswers.Clear();
            return;
        }

        var phonics = Encounter.Phonics!.Take(Slots.Length).Skip(Encounter.Question.Progress).ToList();
        Rand.RandomizeOrder(phonics);
        for (var slot = 0; slot < phonics.Count; slot++)
            Offer(slot, Encounter.CurriculumWord, new PhonemeAnswer(phonics[slot]));
    }

    /// <summary>
    /// The slot must be a valid index into Slots. The answer keeps it as Index, by which a refill
    /// or a retry finds the place again.
    /// </summary>
    private void Offer(int slot, CurriculumWord word, PhonemeAnswer? phoneme)
    {
        var answer = SwipeAnswer.Spawn(Activity, word, Activity.GetWordAssets(word), phoneme, this, Activity.ActivityData.AnswerCategory);
        answer.SetDefaultPosition(slot, Slots[slot].Position, Activity.AreaDetail.Monster2.Position);
        SwipeAnswers.Add(answer);
    }

    private void HandlePress()
    {
        // The button counts as down only at the moment of the press, so a press that comes too
        // early is dropped, not kept for later.
        if (!VelmontInput.GetMouseButtonDown(0) || !IsReadyToGrab)
            return;
        if (FindHintUnderPointer()?.Owner is not SwipeAnswer answer || !IsGrabable(answer))
            return;

        answer.FollowMouse();
        answer.Interact(GameWorldRuntime.Player);
        Grab(answer);
    }

    private bool IsGrabable(SwipeAnswer answer) =>
        SwipeAnswers.Contains(answer) && (SpecificGrabableAnswers.Count == 0 || SpecificGrabableAnswers.Contains(answer));

    private void Grab(SwipeAnswer answer)
    {
        _grabbedAnswer = answer;
        OnInputGrabbed?.Invoke();
    }

    private void HandleRelease()
    {
        // Checks the button's state rather than the moment of release, so a release between two
        // calls is still noticed.
        if (_grabbedAnswer is not { } answer || VelmontInput.GetMouseButton(0))
            return;

        // Any net approach is enough: from a slot 4 units from the aim, a release at 3.9 throws,
        // and one at 4 returns.
        if (answer.IsCloserToAim)
        {
            Throw(answer);
        }
        else
        {
            PlayerBackToIdle();
            answer.ReturnToStartBox();
        }

        _grabbedAnswer = null;
    }

    private void Throw(SwipeAnswer answer)
    {
        SwipeAnswers.Remove(answer);
        // One throw decides a word or picture round, whereas the remaining phonics are still
        // needed.
        if (!IsPhonics)
            ClearTheRestOfAnswers();

        var question = Encounter.Question;
        // A prediction that leaves Progress unchanged; it picks the player's animation and the
        // target of the flight.
        var correct = question.IsCorrect(answer, question.Progress + _flyingTransients.Count);
        if (!correct)
        {
            // Copied now, because the impact empties SwipeAnswers. If slot 1 of three is thrown
            // wrongly, the list holds slots 1, 0 and 2, and the next Present refills all three.
            _missedAnswers = [.. SwipeAnswers.Prepend(answer).Select(static missed => (missed.Index, missed.PhonemeAnswer))];
            HideTheRestOfAnswers();
        }

        var flight = answer.Launch(Encounter, correct, () => PlayerThrowsSpell(correct), SpellHitMonster);
        _flyingTransients.Add(flight);
        flight.Deleted += _ => _flyingTransients.Remove(flight);
    }
}
