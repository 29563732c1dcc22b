using System.Collections.Generic;
using EngineWidgets;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>Keeps a press on the debug menu from reaching the game's buttons underneath it.</summary>
public sealed class DebugMenuInputHelper
{
    private const int RevertDelayMs = 1;

    private static DebugMenuInputHelper? _instance;

    /// <summary>Each disabled button, with whether it was enabled before.</summary>
    private readonly List<Pair<Component, bool>> _componentList = [];

    public static DebugMenuInputHelper GetInstance() => _instance ??= new DebugMenuInputHelper();

    /// <summary>Disables all of the game's buttons until the next flow step. Does nothing while they are still disabled.</summary>
    public void DisableAllButtonsTemporary()
    {
        if (_componentList.Count > 0)
            return;
        SceneObject.AllOf<UiButton>().ForEach(Disable);
        SceneObject.AllOf<TeacherDashboardButton>().ForEach(Disable);
        new Timer(RevertDelayMs).Elapsed += RevertAllButtons;
    }

    public void RevertAllButtons()
    {
        foreach (var entry in _componentList)
        {
            if (entry.A.Exists())
                entry.A.Enabled = entry.B;
        }

        _componentList.Clear();
    }

    private void Disable(Component button)
    {
        _componentList.Add(new Pair<Component, bool>(button, button.Enabled));
        button.Enabled = false;
    }
}
