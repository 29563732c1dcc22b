/*
 * Draws the controls that suit the state and type of the current activity. DrawActiviesMenu takes
 * the sequence from the ActivityManager, and DrawElementsOf picks the elements by the class of its
 * main loop. Manual answers and automatic play both go through Automation.DoCurrentActivity, so
 * Automation.Instance must exist by then. The cheats are read as the values in force, so active
 * automation can override what the menu has set.
 */
using System;
using System.Linq;
using Client.Activities;
using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Drawing;
using Client.Activities.Firework;
using Client.Activities.Fishing;
using Client.Activities.MushroomCollector;
using Client.Activities.Songs;
using Client.Activities.Storybook;
using Client.Areas;
using Client.Screens.Common;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that replaces the menu while an activity runs, and the page that chooses the area of activities.</summary>
public sealed class DebugMenuActivityItems : DebugMenuBase
{
    /// <summary>
    /// Labels the fishing button while there is no pelican to answer.
    /// </summary>
    private const string NoQuestion = "???";

    public static bool ActivityIsRunning() => GameManager.PlayerIsInActivity();

    public static void DrawActiviesMenu()
    {
        if (ActivityManager.Instance?.Current is not { } sequence)
            return;
        // A completed sequence has nothing left to answer or quit, so only the speed of its
        // closing part is offered.
        if (sequence.Completed)
        {
            DrawToggle("Speed up GM", DebugCheat.FastGM);
            return;
        }

        DrawElementsOf(sequence.MainLoop);
        // Footer column 0 belongs to the Debug button, so these start at 1.
        DrawFooterButton(1, "Quit Activity", sequence.Quit);
        DrawFooterButton(2, "'Complete' Activity", DebugMenuController.CompleteActivity);
        // Rounds the count up to a full group: after three elements the next index is 9, so the
        // controls below open the second group.
        drawer.NextPage();
        DrawButton("Toggle Effort Meter", EffortMeter.ToggleEffortMeter);
        DrawSpeechSelect();
    }

    public static void DrawActivityAreaSelect()
    {
        // The toggles act as one choice. Pressing one stores its area whatever the new value is,
        // so pressing the chosen area again doesn't clear it.
        foreach (var area in Enum.GetValues<AreaNames>())
            DrawToggle(area.ToString(), area == ActivityMainLoopCustomArea.DebugArea, _ => ActivityMainLoopCustomArea.DebugArea = area);
    }

    private static void DrawElementsOf(ActivityMainLoop mainLoop)
    {
        // An activity without a case here gets no elements of its own, but the shared controls
        // still follow.
        switch (mainLoop)
        {
            case StorybookActivity:
                DrawStorybook();
                break;
            case SongsActivity:
                DrawSong();
                break;
            case MushroomActivity:
                DrawMushrooms();
                break;
            case DrawingActivity artClass:
                DrawArtClass(artClass);
                break;
            case FishingActivity fishing:
                DrawFishing(fishing);
                break;
            // Matches only once the game exists and while fireworks aren't automated; otherwise no
            // button is drawn. The button can be pressed only while the game waits for clozes.
            case FireworkActivity { Game: { } game } when !cheats[DebugCheat.FireAuto]:
                DrawButton("Choose a firework", () => Answer(true), game.State == FireworkGame.GameState.WaitingForClozes);
                break;
            case MemoryMatchActivity memoryMatch:
                DrawButton("Preview all cards", memoryMatch.PreviewCheat);
                break;
        }
    }

    private static void DrawStorybook()
    {
        DrawToggle("Automate story", DebugCheat.StoryAuto);
        DrawToggle(
            "Force Enable Left Page Turns",
            DebugMenuController.ForceEnableStorybookLeftPageTurn,
            value => DebugMenuController.ForceEnableStorybookLeftPageTurn = value);
        // Only sets a flag, and does so after the drawing, when the controller runs the stored
        // action.
        DrawButton("Next Page", () => DebugMenuController.SkipStorybookAnims = true);
        // The page is drawn in every frame, so the activity is played while the page is open.
        if (cheats[DebugCheat.StoryAuto])
            Automation.Instance!.DoCurrentActivity();
    }

    private static void DrawSong()
    {
        DrawToggle("Automate song", DebugCheat.SongAuto);
        // The page is drawn in every frame, so the activity is played while the page is open.
        if (cheats[DebugCheat.SongAuto])
            Automation.Instance!.DoCurrentActivity();
    }

    private static void DrawMushrooms()
    {
        DrawToggle("Autograb Mushrooms", DebugCheat.MushroomGrabAll);
        DrawToggle("Mushroom autoplay", DebugCheat.MushroomAuto);
        DrawButton($"Spawn only:\n{GardenBed.OverrideSpecialMushroom?.Name ?? "DISABLED"}", ToggleMushroom);
    }

    private static void DrawArtClass(DrawingActivity artClass)
    {
        // Both buttons need manual play and a correct button that is active in the scene. If the
        // painter or layout is null, the comparison with true yields false and they are disabled.
        var canAnswer = !cheats[DebugCheat.PaintingAuto] && artClass.CurrentPainter?.Easel.Layout?.CorrectButton.SceneObject.ActiveInScene == true;
        DrawButton("get correct", () => Answer(true), canAnswer);
        DrawButton("get incorrect", () => Answer(false), canAnswer);
    }

    private static void DrawFishing(FishingActivity fishing)
    {
        // The pelican counts only while the bait has control. A missing fishing control or bait
        // fails the pattern and gives null, which disables the button.
        var pelican = fishing.FishingControl is { Bait.HaveControl: true } ? fishing.PelicanManager.CurrentPelican : null;
        DrawButton(pelican?.Data.QuestionType.ToString() ?? NoQuestion, () => Answer(true), pelican != null && !cheats[DebugCheat.FishAuto]);
    }

    private static void Answer(bool isCorrect) => Automation.Instance!.DoCurrentActivity(isCorrect);

    /// <summary>Steps the forced special mushroom from none through all types back to none.</summary>
    private static void ToggleMushroom()
    {
        var types = GardenBed.SpecialMushroomTypes;
        // With three types the index goes from none to 0, 1, 2 and then 3, which is past the end
        // and yields the default, none. A forced type that isn't in the list has index -1, so the
        // next is 0, the first type.
        var next = GardenBed.OverrideSpecialMushroom is { } forced ? types.IndexOf(forced) + 1 : 0;
        GardenBed.OverrideSpecialMushroom = types.ElementAtOrDefault(next);
    }
}
