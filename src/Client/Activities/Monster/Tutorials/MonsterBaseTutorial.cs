/*
 * Connects the general tutorial sequence to the monster game's state and decides from the question
 * and answer categories which introduction fits a run. The category tests are public and static
 * because the introductions to spoken answers, which have a different base class, call them as
 * well.
 */
using System;
using System.Collections;
using Client.Activities.Common.UITutorial;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Base of the steps of the monster game's tutorial, except the introductions to spoken answers.</summary>
public abstract class MonsterBaseTutorial(UITutorialSpots tutorial, MonsterActivity activity)
    : TutorialActivitySequence<MonsterActivity, ActivityState>(tutorial, activity)
{
    protected override ActivityState CurrentActivityState => Activity.MonsterActivityState;

    public static bool ListenRepeatWord(LearningCategory question, LearningCategory answer) =>
        question == LearningCategory.Speech && answer == LearningCategory.Speech;

    /// <summary>
    /// The pattern "is Reading or Image" binds as a whole before &amp;&amp;, so an Image question
    /// with a Reading answer gives false.
    /// </summary>
    public static bool UnderstandSpeakWord(LearningCategory question, LearningCategory answer) =>
        answer == LearningCategory.Speech && question is LearningCategory.Reading or LearningCategory.Image;

    /// <summary>
    /// Mirrors the test above: Speech with Image gives true, Image with Image gives false.
    /// </summary>
    public static bool ListenUnderstandWord(LearningCategory question, LearningCategory answer) =>
        question == LearningCategory.Speech && answer is LearningCategory.Reading or LearningCategory.Image;

    /// <param name="question">Not used: only the answers are spelt.</param>
    public static bool SpellingPhonetic(LearningCategory question, LearningCategory answer) => answer == LearningCategory.Phonic;

    /// <summary>
    /// Broader than the tests for the throwing introductions, since the question does not matter
    /// here.
    /// </summary>
    public static bool AnswerCategoryIsCompatibleWithSwipeInput(LearningCategory answer) => answer != LearningCategory.Speech;

    protected IEnumerator LoadScript() => LoadScript(Assets.Common.Data.MonsterMonkeyScript);

    /// <inheritdoc cref="MonsterTutorSteps.WaitUntil"/>
    protected IEnumerator WaitUntil(ActivityState state, Action onReached) => Activity.WaitUntil(state, onReached);
}
