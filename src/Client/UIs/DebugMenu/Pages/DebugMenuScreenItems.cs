/*
 * Picks a debug page by looking up the runtime type of the current screen in a table of drawing
 * methods. DrawScreenMenu indexes that table without a check, so it may be called only after
 * CurrentScreenHasDebugMenu has returned true for the same screen.
 */
using System;
using System.Collections.Generic;
using Client.Account;
using Client.Screens.BedroomCustomisation;
using Client.Screens.LearningJourney;
using Tech.Engine;

namespace Client.UIs.DebugMenu;

/// <summary>The debug pages that replace the menu while certain screens are on top.</summary>
public sealed class DebugMenuScreenItems : DebugMenuBase
{
    /// <summary>
    /// The lookup uses GetType(), which matches exactly: a subclass of a listed screen has no page
    /// until it gets its own entry.
    /// </summary>
    private static readonly Dictionary<Type, Action> ScreensWithDebugMenu = new()
    {
        [typeof(BedroomCustomisationScreen)] = DrawBedroomCustomisation,
        [typeof(LearningJourneyScreen)] = DrawLearningJourney,
    };

    public static bool CurrentScreenHasDebugMenu() => ScreenManager.Current is { } screen && ScreensWithDebugMenu.ContainsKey(screen.GetType());

    public static void DrawScreenMenu() => ScreensWithDebugMenu[ScreenManager.Current!.GetType()]();

    private static void DrawBedroomCustomisation() => DrawButton("Exit", ((BedroomCustomisationScreen)ScreenManager.Current!).Quit);

    private static void DrawLearningJourney()
    {
        var journey = ScreenManager.GetScreen<LearningJourneyScreen>()!;
        // The label and the action share this value, so a button labelled "Lock Pages" sets
        // PagesLocked to true.
        var isLocked = journey.PagesLocked;
        DrawButton("Clear Today's Lesson Data", () => Pellora.WorldService!.Account!.SetLearningJourneyComplete());
        DrawButton(isLocked ? "Unlock Pages" : "Lock Pages", () => journey.PagesLocked = !isLocked);
        DrawButton("Set Current Activity Completed", journey.SetCurrentActivityComplete);
        DrawButton("Set All Completed", journey.DebugSetAllActivitiesCompleted);
    }
}
