/*
 * Opens the report in its normal and timed-out forms, and resets or fills the session results
 * behind it. The made-up results go through SessionProgressionTracker.OnResultRegistered.
 */
using System.Linq;
using Client.Learning;
using Client.Screens.MiniReport;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using static Client.UIs.DebugMenu.DebugMenuBase;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that shows the end-of-play report and fills it with made-up results.</summary>
public static class DebugMenuMiniReportItems
{
    private const int RandomResultCount = 15;

    public static void DrawMiniReportDebugMenu()
    {
        DrawButton("Show Mini Report", () => ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: false)));
        DrawButton("Show Mini Report  (Timeout)", () => ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: true)));
        DrawButton("Reset Session Progress", SessionProgressionTracker.StartTracking);
        DrawButton("Set Random Progress", SetRandomProgress);
    }

    private static void SetRandomProgress()
    {
        // Made into a list once, so that the repeated random picks do not go through the source
        // again.
        var words = AdaptiveLearning.GetInstance().ElementsByWord.ToList();
        for (var i = 0; i < RandomResultCount; i++)
        {
            // The inner call picks a word and the outer one picks one of its elements. Picks are
            // independent, so the same element can come up more than once, even with different
            // results.
            var element = Rand.RandomItem(Rand.RandomItem(words));
            SessionProgressionTracker.OnResultRegistered(element.CurriculumObject.ID, element.Category, Rand.NextBool(0.5f));
        }
    }
}
