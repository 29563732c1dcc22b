using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>Holds the current AI mode and switches between the modes.</summary>
public sealed class AutoAIManager : ScriptComponent
{
    private AutoActivityManagement _activityManager = null!;

    public static List<Type> AIModes { get; } = [typeof(GWActivityAllChunks), typeof(GWFollowBreadcrumbs)];

    public AutoAIMode? AI { get; private set; }

    public void Setup(AutoActivityManagement activityManagement)
    {
        _activityManager = activityManagement;
        AssignCurrentAIMode(typeof(GWFollowBreadcrumbs));
    }

    /// <summary>Changes the mode. A new mode switches world automation off, and a type that is not in <see cref="AIModes"/> leaves no mode.</summary>
    public void AssignCurrentAIMode(Type? type)
    {
        if (AI?.GetType() == type)
            return;
        DestroyCurrentAI();
        if (type == null || !AIModes.Contains(type))
            return;
        AI = (AutoAIMode)SceneObject.Add(type);
        AI.activityManagement = _activityManager;
        DebugMenuController.SetWorldAutomation(false);
    }

    public void DestroyCurrentAI()
    {
        AI?.Destroy();
        AI = null;
    }
}
