using System.Collections.Generic;
using EngineWidgets;
using GameEngine;
using Tech.Flow;

namespace Client.UIs.DebugMenu;

/// <summary>Keeps a press on the debug menu from reaching the game's buttons underneath it.</summary>
public sealed class DebugMenuInputHelper
{
    private const int RevertDelayMs = 1;

    private static DebugMenuInputHelper? _instance;

    private readonly List<(Component Button, bool WasEnabled)> _disabledButtons = [];

    public static DebugMenuInputHelper GetInstance() => _instance ??= new DebugMenuInputHelper();

    /// <summary>Disables all of the game's buttons until the next flow step. Does nothing while they are still disabled.</summary>
    public void DisableAllButtonsTemporary()
    {
        if (_disabledButtons.Count > 0)
            return;
        SceneObject.AllOf<UiButton>().ForEach(Disable);
        SceneObject.AllOf<TeacherDashboardButton>().ForEach(Disable);
        new Timer(RevertDelayMs).Elapsed += RevertAllButtons;
    }

    public void RevertAllButtons()
    {
        foreach (var (button, wasEnabled) in _disabledButtons)
        {
            if (button.Exists())
                button.Enabled = wasEnabled;
        }

        _disabledButtons.Clear();
    }

    private void Disable(Component button)
    {
        _disabledButtons.Add((button, button.Enabled));
        button.Enabled = false;
    }
}
