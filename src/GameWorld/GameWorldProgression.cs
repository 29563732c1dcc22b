/*
 * Wraps a list of levels in a ProgressionSystem and keeps one shared instance for callers of
 * GetInstance, which Initialise must have set first.
 */
using System;
using System.Collections.Generic;
using GameWorld.Progression.Core;
using GameWorld.Quests.Core;

namespace GameWorld.Core;

/// <summary>Holds the player's level progression while the World edition runs.</summary>
public sealed class GameWorldProgression
{
    private static GameWorldProgression? _instance;

    private GameWorldProgression(List<ProgressionLevel> levels) => Progression = new ProgressionSystem(levels);

    public ProgressionSystem Progression { get; }

    /// <summary>Not used at present.</summary>
    public QuestManager Quests { get; } = new();

    /// <summary>
    /// Replaces any earlier instance, so references obtained before the call keep the old
    /// progression.
    /// </summary>
    public static GameWorldProgression Initialise(List<ProgressionLevel> allLevels) => _instance = Create(allLevels);

    /// <summary>
    /// Makes a separate progression and leaves the shared instance unchanged.
    /// </summary>
    public static GameWorldProgression Create(List<ProgressionLevel> allLevels) => new(allLevels);

    /// <summary>Not used at present.</summary>
    public static bool IsInitialised() => _instance != null;

    public static GameWorldProgression GetInstance() =>
        _instance ?? throw new InvalidOperationException("The GameWorldProgression instance has not been initalized, please do so!");
}
