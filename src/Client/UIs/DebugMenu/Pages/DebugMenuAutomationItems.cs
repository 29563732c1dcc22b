/*
 * Lists the AI modes and lets one be inspected, configured and started. Opening a mode on the root
 * page stores its type in _selectedType and moves _state to the configuration page, which
 * DebugMenuItems then draws through DrawAIMenu. Selecting a mode does not start it: that takes the
 * switch button, which passes the stored type to the AI manager.
 */
using System;

namespace Client.UIs.DebugMenu;

/// <summary>The debug pages that choose and configure the AI mode.</summary>
public sealed class DebugMenuAutomationItems : DebugMenuBase
{
    /// <summary>
    /// Null until Open runs, and kept when the page is left.
    /// </summary>
    private static Type? _selectedType;

    /// <summary>
    /// Compares exact types, so a subclass of the selected mode does not count. With nothing
    /// selected and no mode running, both sides are null and the result is true.
    /// </summary>
    internal static bool SelectedModeIsCurrent => _selectedType == CurrentMode?.GetType();

    private static AutoAIMode? CurrentMode => Automation.Instance!.myAI;

    public static void DrawAIRootMenu()
    {
        var currentType = CurrentMode?.GetType();
        DrawButton(currentType?.Name ?? "", DoNothing, enabled: false);
        DrawToggle("Draw Debug input", Automation.DrawDebugInput, value => Automation.DrawDebugInput = value);
        DrawToggle("Show intelligence slider", MenuDrawer.ShowIntelligenceSlider, value => MenuDrawer.ShowIntelligenceSlider = value);
        foreach (var type in AutoAIManager.AIModes)
            DrawButton(type == currentType ? $"-->{type.Name}<--" : type.Name, () => Open(type));
    }

    /// <param name="current">Whether the selected mode is the running one.</param>
    public static void DrawAIMenu(bool current)
    {
        DrawButton("Switch to this mode", () => Automation.Instance!.AIManager.AssignCurrentAIMode(_selectedType), enabled: !current);
        // This setting is static and can be changed before the mode runs. Those of
        // GWActivityAllChunks belong to an instance, so they need the running one.
        if (_selectedType == typeof(GWFollowBreadcrumbs))
            DrawToggle("Teleport directly to activity", GWFollowBreadcrumbs.SkipWorldNavigation, value => GWFollowBreadcrumbs.SkipWorldNavigation = value);
        else if (current && CurrentMode is GWActivityAllChunks mode)
            DrawSettings(mode);
        else
            DrawUnavailableSettings();
    }

    private static void Open(Type mode)
    {
        _selectedType = mode;
        _state = MenuState.AutomationConfigAIMode;
    }

    private static void DrawSettings(GWActivityAllChunks mode)
    {
        DrawButton($"Target Activity:\n{mode.targetActivity}", () => mode.targetActivity = GetNextTargetActivity(mode.targetActivity));
        DrawButton($"Loop only once:\n{mode.loopOnlyOnce}", () => mode.loopOnlyOnce = !mode.loopOnlyOnce);
    }

    private static void DrawUnavailableSettings()
    {
        DrawButton("Target Activity:\n---", DoNothing, enabled: false);
        DrawButton("Start from current chunk\n---", DoNothing, enabled: false);
        DrawButton("Loop only once:\n---", DoNothing, enabled: false);
    }
}
