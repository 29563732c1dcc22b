using System;
using System.Collections;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UITutorial;
using static Client.Activities.Monster.MonsterActivity;

namespace Client.Activities.Monster.Tutorials;

/// <summary>Base of the introductions to spoken answers, whose tutor also asks a grown-up whether the child spoke well.</summary>
public abstract class MonsterBaseTutorialWithMonkey(UITutorialSpots tutorial, MonsterActivity activity) : MonkeyAsks(tutorial, activity, null)
{
    protected MonsterActivity Activity { get; } = activity;

    /// <inheritdoc cref="MonsterTutorSteps.WaitUntil"/>
    protected IEnumerator WaitUntil(ActivityState state, Action? onReached = null) => Activity.WaitUntil(state, onReached);

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntil(ActivityState.MonsterEntered, SuspendActivity);
    }

    /// <summary>A routine in which the tutor comes in, speaks, and highlights the monster and the creatures.</summary>
    protected IEnumerator IntroduceMonster(int line)
    {
        yield return LoadScript(Assets.Common.Data.MonsterMonkeyScript);
        yield return PlayMonkeyTutorials(Script, [line], fadeBackground: true, monkeyExits: false);
        Tutorial.SpotMonsterAndCreatures(Activity);
        yield return MonsterTutorSteps.LookMs;
    }

    /// <summary>A routine in which the tutor tells the child to speak after the question, and stays until the round is decided.</summary>
    protected IEnumerator GuideSpeaking(int line)
    {
        Tutorial.RemoveAllSpots();
        ResumeActivity();

        // In the next frame the recording would begin, which mutes the tutor.
        yield return WaitUntil(ActivityState.QuestionAsked, SuspendActivity);
        yield return MonkeySpeaks(Script, line);
        ResumeActivity();

        int? closingLine = null;
        while (closingLine == null)
        {
            yield return WaitUntil(ActivityState.QuestionAsked);
            yield return WaitUntil(ActivityState.AnswerAnswered, JudgeAttempt);
        }

        yield return MonkeySpeaks(Script, closingLine.Value);
        ResumeActivity();
        yield return MonkeyExits(fadeBackground: true);

        void JudgeAttempt()
        {
            closingLine = Activity.GetClosingLine();
            if (closingLine != null)
                SuspendActivity();
        }
    }
}
