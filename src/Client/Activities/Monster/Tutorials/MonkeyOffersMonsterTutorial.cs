/*
 * Pauses a newly started game to offer the explanation again when the Struggling flag is set.
 * FindIntroduction picks the step that fits the question and answer categories, and Begin queues
 * it through the callback given to MonkeyOffersTutorial. End clears the flag and resumes the game.
 */
using System;
using System.Collections;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The step in which the tutor asks a child who has struggled whether it wants to hear the explanation again.</summary>
public sealed class MonkeyOffersMonsterTutorial(UITutorialSpots tutorial, MonsterActivity activity) : MonsterBaseTutorial(tutorial, activity)
{
    public static bool TryAdd(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var isStruggling = IsStruggling(MonsterTutorSteps.Struggling);
        // MonsterTutorial tries the introductions first, so one that is already queued rules out
        // this offer.
        var isDue = FindIntroduction(tutorial, activity) != null && !tutorial.SequenceAny() && isStruggling;
        return tutorial.AddIf(isDue, () => new MonkeyOffersMonsterTutorial(tutorial, activity));
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitWhile(MonsterActivity.ActivityState.NotStarted);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        // Not null, because TryAdd queues this step only if an introduction fits. The factory
        // bypasses that introduction's own TryAdd, so its seen flag does not prevent a repeat.
        var createIntroduction = FindIntroduction(Tutorial, Activity)!;
        yield return MonkeyOffersTutorial(() => Tutorial.AddSequence(createIntroduction()));
    }

    protected override IEnumerator End()
    {
        // Cleared whatever the child replied, so the offer returns only after
        // MonkeyEncouragesTrying sets the flag again.
        SetStruggling(MonsterTutorSteps.Struggling, false);
        ResumeActivity();
        yield return base.End();
    }

    /// <summary>Returns a factory for the introduction to this kind of run, or null if it has none.</summary>
    private static Func<TutorialSequence>? FindIntroduction(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var question = activity.ActivityData.QuestionCategory;
        var answer = activity.ActivityData.AnswerCategory;
        if (ListenRepeatWord(question, answer))
            return () => new MonkeyIntroducesMonsterListenRepeatWord(tutorial, activity);

        if (UnderstandSpeakWord(question, answer))
            return () => new MonkeyIntroducesMonsterUnderstandSpeakWord(tutorial, activity);

        if (ListenUnderstandWord(question, answer))
            return () => new MonkeyIntroducesMonsterListenUnderstandWord(tutorial, activity);

        // The four conditions exclude one another, so their order is free. A Reading question with
        // an Image answer meets none and gives null.
        return SpellingPhonetic(question, answer) ? () => new MonkeyIntroducesMonsterSpellingPhonetic(tutorial, activity) : null;
    }
}
