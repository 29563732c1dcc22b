using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Drawing;
using Client.Activities.Firework;
using Client.Activities.Fishing;
using Client.Activities.Monster;
using Client.Activities.MushroomCollector;
using Client.Activities.RobotTalk;
using Client.Activities.Storybook;
using Client.Areas;
using Client.Dialogue;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Sections.PlayLessons;
using Tech.Engine;

namespace Tests.Support;

/// <summary>The position of an autoplay run. A run counts as hanging if its position stays the same for too long.</summary>
/// <param name="Screen">The top screen.</param>
/// <param name="Area">The current area.</param>
/// <param name="Activity">The main loop of the running activity.</param>
/// <param name="Round">The activity's progress, such as its round or page; null for activities without any.</param>
/// <param name="Section">The open section of the classroom.</param>
/// <param name="LessonButton">The selected button of the running lesson.</param>
/// <param name="Dialogue">The running dialogue.</param>
internal readonly record struct RunPosition(
    Screen? Screen, AreaNames? Area, ActivityMainLoop? Activity, object? Round, Section? Section, PlayLessonActivityItem? LessonButton,
    DialogueSequence? Dialogue)
{
    public static RunPosition Now()
    {
        var activity = ActivityManager.Instance?.Current?.MainLoop;
        return new RunPosition(
            ScreenManager.Current,
            AreaManager.Instance?.Current?.AreaName,
            activity,
            activity is { IsRunning: true } ? RoundOf(activity) : null,
            TeacherPlatform.Instance?.Navigation?.CurrentSection,
            PlayLessonsSection.ActivityPlayerInstance?.CurrentlySelectedBtn,
            DialogueManager.Instance?.Current);
    }

    public override string ToString()
    {
        var text = $"screen {Screen?.ToString() ?? "none"}, area {Area?.ToString() ?? "none"}, activity {Activity?.ActivitySequence.Type.ToString() ?? "none"}";
        if (Round != null)
            text += $", round {Round}";
        if (Activity?.ActivitySequence.Tutorial?.SequenceCurrent is { } step)
            text += $", tutorial {step.GetType().Name} ({step.State})";
        if (Section != null)
            text += $", section {Section}";
        if (LessonButton != null)
            text += $", lesson button \"{LessonButton.Activity?.Name ?? LessonButton.Type.ToString()}\"";
        if (Dialogue != null)
            text += $", dialogue {Dialogue}";
        return text;
    }

    private static object? RoundOf(ActivityMainLoop activity) => activity switch
    {
        MushroomActivity mushrooms => mushrooms.RoundNumber,
        FishingActivity fishing => fishing.GameRound,
        DrawingActivity artClass => artClass.Painters.Count - artClass.NumPaintingsLeftToView,
        FireworkActivity fireworks => fireworks.Game.CurrentRound,
        RobotTalkActivity robotTalk => robotTalk.CurrentSentence,
        MemoryMatchActivity memoryMatch => memoryMatch.Grid?.RemainingCards,
        StorybookActivity storybook => storybook.CurrentPage?.PageNumber,
        MonsterActivity monsters => monsters.ActiveEncounter?.CurriculumWord.Text,
        _ => null,
    };
}
