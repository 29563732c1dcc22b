/*
 * Introduces the monster, then the sign, and then guides the child through speaking, for runs in
 * which a written or pictured word is answered by speech. The game is suspended and resumed around
 * each explanation, so that it advances only between them. End records that the child has seen the
 * introduction.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The step in which the tutor explains a first round in which the child says the word that the sign shows.</summary>
public sealed class MonkeyIntroducesMonsterUnderstandSpeakWord(UITutorialSpots tutorial, MonsterActivity activity)
    : MonsterBaseTutorialWithMonkey(tutorial, activity)
{
    /// <summary>Not used at present.</summary>
    public const string TutorialKey = nameof(InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterUnderstandSpeakWord);

    private const InGameFlags Seen = InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterUnderstandSpeakWord;
    private const int OpeningLine = 6;
    private const int SignLine = 7;
    private const int SpeakLine = 8;

    public static bool Eligible => IsUnseen(Seen);

    public static bool TryAdd(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var fits = MonsterBaseTutorial.UnderstandSpeakWord(activity.ActivityData.QuestionCategory, activity.ActivityData.AnswerCategory);
        return tutorial.AddIf(fits && ApplyTutorialForceSetting(Eligible), () => new MonkeyIntroducesMonsterUnderstandSpeakWord(tutorial, activity));
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return IntroduceMonster(OpeningLine);
        Tutorial.RemoveAllSpots();
        // The wait below can end only if the game runs on until the sign comes in.
        ResumeActivity();

        // Suspends through the callback, because the game might already have moved on by the time
        // this routine continues.
        yield return WaitUntil(MonsterActivity.ActivityState.SignEntered, SuspendActivity);
        Tutorial.AddSpot2D(Activity.SignHeader!.SceneObject);
        yield return MonkeySpeaks(Script, SignLine);
        yield return MonsterTutorSteps.LookMs;
        // Clears the spot on the sign and resumes the game itself, so neither is done here.
        yield return GuideSpeaking(SpeakLine);
    }

    protected override IEnumerator End()
    {
        MarkSeen(Seen);
        yield return base.End();
    }
}
