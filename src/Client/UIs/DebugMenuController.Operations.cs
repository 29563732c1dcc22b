using System.Linq;
using Client.Activities;
using Client.Activities.Monster;
using Client.Activities.RobotTalk;
using Client.Areas;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.EntrySequence;
using Client.Screens;
using Client.Stories;
using Tech.Engine;

namespace Client.UIs;

// The operations on the game that pages and automatic players share.
public sealed partial class DebugMenuController
{
    /// <summary>Quits the running activity, but counts it as completed. The celebration at its end is skipped.</summary>
    public static void CompleteActivity()
    {
        var sequence = ActivityManager.Instance!.Current!;
        sequence.MainLoop.Completed = true;
        sequence.Quit();
    }

    public static void InsertSpeechAnswer(string text) => CurrentSpeechText = text;

    /// <summary>Sets the debug speech text to the word of the current monster or the sentence for the robot. Does nothing in other activities.</summary>
    public static void InsertSpeechAnswer()
    {
        var answer = ActivityManager.Instance?.Current?.MainLoop switch
        {
            MonsterActivity monsters => monsters.ActiveEncounter?.CurriculumWord.Text,
            RobotTalkActivity { IsRunning: true } robotTalk => robotTalk.CurrentSentence,
            _ => null,
        };
        if (answer != null)
            InsertSpeechAnswer(answer);
    }

    /// <summary>Takes the player to the area of a trigger, leaving the intro if that is showing.</summary>
    /// <param name="spawnPoint">The trigger at which the player arrives.</param>
    /// <param name="transitionType">The transition, except for the music room, which always opens with a circle fade.</param>
    public static void EnterArea(RuntimeObjectTrigger spawnPoint, TransitionType transitionType)
    {
        if (CurrentScreen is IntroSequence intro)
            ScreenManager.Back(intro);
        AreaManager.EnterArea(spawnPoint, spawnPoint.Area == AreaNames.MusicRoom ? TransitionType.CircleFade : transitionType);
    }

    /// <summary>Advances the first active story thread that is waiting at an action point. Not used at present.</summary>
    public static void AdvanceActiveQuest() =>
        StoryThread.GetActiveStoryThreads().Select(thread => thread.CurrentStoryPoint).OfType<ActionPoint>().FirstOrDefault()?.Advance(1);

    /// <summary>Restarts the program and logs out. Not used at present.</summary>
    public static void GoToParentDashboard() => new RestartApplication().Perform(logout: true);
}
