/*
 * Sets which World activity goes into each slot of a learning journey, and can reset its saved
 * progress. The Home page lists the slots, and EditSlot remembers one and opens the second page.
 * Choices are written directly into the array LearningJourneyScreen.DebugCheatGWActivities, where
 * null means that no activity is chosen.
 */
using Client.Screens.LearningJourney;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that chooses the World activities of the next learning journey.</summary>
public sealed class DebugMenuLearningJourney : DebugMenuBase
{
    /// <summary>
    /// Separate from the shared _state, so the menu's own back button does not reset it, and
    /// reopening the menu shows the page last used.
    /// </summary>
    private static Page _page;
    private static int _gwActivityIndex;

    /// <summary>The pages of this menu.</summary>
    private enum Page
    {
        Home,
        SpecifyActivity,
    }

    public static void Draw()
    {
        if (_page == Page.Home)
            DrawHome();
        else
            DrawSpecifyActivity();
    }

    private static void DrawHome()
    {
        DrawButton("Delete LJ save", DeleteSave);
        var slots = LearningJourneyScreen.DebugCheatGWActivities;
        for (var i = 0; i < slots.Length; i++)
        {
            // A copy for the callback. A for loop has a single i, so with three slots every button
            // would otherwise open index 3, outside the array.
            var slot = i;
            DrawButton($"Debug GW Activity {slot + 1}: {slots[slot]?.ToString() ?? "None"}", () => EditSlot(slot));
        }
    }

    private static void DrawSpecifyActivity()
    {
        DrawTextEntry("Usage: Stay in Welcome screen, delete LJ save, select activity, and enter LJ");
        DrawButton("Back to LJ Home menu", () => _page = Page.Home);

        var slots = LearningJourneyScreen.DebugCheatGWActivities;
        var chosen = slots[_gwActivityIndex];
        DrawButton(chosen == null ? "None ✓" : "None", () => slots[_gwActivityIndex] = null);
        foreach (var type in LearningJourneyScreen.GWActivityTypes)
            DrawButton(type == chosen ? $"{type} ✓" : type.ToString(), () => slots[_gwActivityIndex] = type);
    }

    private static void DeleteSave()
    {
        // Initialize follows the deletion, so that the save is set up anew at once.
        LearningJourneyProgressionSave.DeleteSave();
        LearningJourneyProgressionSave.Initialize();
    }

    private static void EditSlot(int slot)
    {
        _gwActivityIndex = slot;
        _page = Page.SpecifyActivity;
    }
}
