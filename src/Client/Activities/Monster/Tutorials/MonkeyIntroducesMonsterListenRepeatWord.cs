/*
 * Introduces the monster and then guides the child through speaking, for runs in which both
 * question and answer are speech. The inherited Await suspends the game when the monster has
 * entered, Begin plays the script, and End records that the child has seen it.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.Monster.Tutorials;

/// <summary>The step in which the tutor explains a first round in which the child repeats the word that it hears.</summary>
public sealed class MonkeyIntroducesMonsterListenRepeatWord(UITutorialSpots tutorial, MonsterActivity activity)
    : MonsterBaseTutorialWithMonkey(tutorial, activity)
{
    /// <summary>Not used at present.</summary>
    public const string TutorialKey = nameof(InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterListenRepeatWord);

    private const InGameFlags Seen = InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterListenRepeatWord;
    /// <summary>
    /// These numbers index the script that the other introductions load too; 4 and 5 are the praise
    /// and comfort lines in MonsterTutorSteps.
    /// </summary>
    private const int OpeningLine = 1;
    private const int MonsterLine = 2;
    private const int SpeakLine = 3;

    public static bool Eligible => IsUnseen(Seen);

    public static bool TryAdd(UITutorialSpots tutorial, MonsterActivity activity)
    {
        var fits = MonsterBaseTutorial.ListenRepeatWord(activity.ActivityData.QuestionCategory, activity.ActivityData.AnswerCategory);
        return tutorial.AddIf(fits && ApplyTutorialForceSetting(Eligible), () => new MonkeyIntroducesMonsterListenRepeatWord(tutorial, activity));
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return IntroduceMonster(OpeningLine);
        // Spoken while the highlights from IntroduceMonster are still on; GuideSpeaking removes
        // them and resumes the game.
        yield return MonkeySpeaks(Script, MonsterLine);
        yield return GuideSpeaking(SpeakLine);
    }

    protected override IEnumerator End()
    {
        MarkSeen(Seen);
        yield return base.End();
    }
}
