using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>A step of the tutor that follows the state of the monster game.</summary>
public abstract class MonsterBaseTutorial(UITutorialSpots tutorial, MonsterActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    protected MonsterActivity Activity { get; } = activity;

    protected List<MonkeyScriptData> Script { get; private set; } = [];

    public static bool ListenRepeatWord(LearningCategory question, LearningCategory answer) =>
        question == LearningCategory.Speech && answer == LearningCategory.Speech;

    public static bool UnderstandSpeakWord(LearningCategory question, LearningCategory answer) =>
        question is LearningCategory.Reading or LearningCategory.Image && answer == LearningCategory.Speech;

    public static bool ListenUnderstandWord(LearningCategory question, LearningCategory answer) =>
        question == LearningCategory.Speech && answer is LearningCategory.Reading or LearningCategory.Image;

    public static bool SpellingPhonetic(LearningCategory question, LearningCategory answer) => answer == LearningCategory.Phonic;

    public static bool AnswerCategoryIsCompatibleWithSwipeInput(LearningCategory answer) => answer != LearningCategory.Speech;

    protected IEnumerator LoadScript()
    {
        var script = MonkeyScriptData.LoadJSON(Assets.Common.Data.MonsterMonkeyScript);
        yield return script.A;
        Script = script.B;
    }

    /// <inheritdoc cref="MonsterTutorSteps.WaitUntil"/>
    protected IEnumerator WaitUntil(ActivityState state, Action? onReached = null) => Activity.WaitUntil(state, onReached);

    protected IEnumerator WaitWhile(ActivityState state)
    {
        while (Activity.MonsterActivityState == state)
            yield return null;
    }
}
