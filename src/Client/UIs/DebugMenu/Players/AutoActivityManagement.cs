using System;
using System.Collections.Generic;
using Client.Activities;
using Client.Activities.Drawing;
using Client.Activities.Firework;
using Client.Activities.Fishing;
using Client.Activities.Monster;
using Client.Activities.MushroomCollector;
using Client.Activities.RobotTalk;
using Client.Activities.Songs;
using Client.Activities.Storybook;
using Client.Entities.ActivityLauncher;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>Keeps the one activity player that matches the running activity.</summary>
public sealed class AutoActivityManagement : ScriptComponent
{
    /// <summary>The player type for each main loop type. Other activities have no player.</summary>
    private readonly OrderedDictionary<Type, Type> _activityFunctions = new()
    {
        [typeof(StorybookActivity)] = typeof(AutoStorybook),
        [typeof(SongsActivity)] = typeof(AutoSong),
        [typeof(MonsterActivity)] = typeof(AutoMonsters),
        [typeof(MushroomActivity)] = typeof(AutoMushroom),
        [typeof(DrawingActivity)] = typeof(AutoPainting),
        [typeof(FishingActivity)] = typeof(AutoFishing),
        [typeof(FireworkActivity)] = typeof(AutoFireworks),
        [typeof(RobotTalkActivity)] = typeof(AutoRobot),
    };

    public AutoActivity? CurrentActivity { get; private set; }

    /// <returns>The main loop type under which the table lists a player for this main loop; null if there is none.</returns>
    public Type? GetActivityType(ActivityMainLoop mainLoop)
    {
        foreach (var mainLoopType in _activityFunctions.Keys)
        {
            if (mainLoopType.IsInstanceOfType(mainLoop))
                return mainLoopType;
        }

        return null;
    }

    /// <summary>Makes the player of a main loop type the current one, keeping it if it already is.</summary>
    public void AssignCurrentActivityType(Type? mainLoopType)
    {
        var playerType = mainLoopType == null ? null : _activityFunctions.GetValueOrDefault(mainLoopType);
        if (playerType == CurrentActivity?.GetType())
            return;
        DestroyCurrentActivity();
        if (playerType != null)
            CurrentActivity = (AutoActivity)SceneObject.Add(playerType);
    }

    public void SetCurrentActivity(ActivitySequence sequence)
    {
        AssignCurrentActivityType(GetActivityType(sequence.MainLoop));
        CurrentActivity?.Setup(sequence.MainLoop);
    }

    public void DestroyCurrentActivity()
    {
        CurrentActivity?.Destroy();
        CurrentActivity = null;
    }
}
