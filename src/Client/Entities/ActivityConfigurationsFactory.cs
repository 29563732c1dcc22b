/*
 * Builds a table from activity kind to a new configuration object. Create finds the configuration
 * classes of the assembly by reflection, asks an instance of each for its kind, and then goes
 * through Kinds to fill the table in that order. A class whose kind is not in Kinds is left out.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Learning;
using Kind = Client.Learning.EngineActivityType;

namespace Client.Entities.ActivityLauncher;

/// <summary>Finds the configurations of the program. A kind without one is offered nowhere.</summary>
public static class ActivityConfigurationsFactory
{
    /// <summary>The order in which the launchers of an area come into being.</summary>
    private static readonly EngineActivityType[] Kinds =
    [
        Kind.Mushroom, Kind.Fishing, Kind.Storybook, Kind.Storybook2, Kind.Battle, Kind.Songs, Kind.BalloonPop, Kind.CountingSheep,
        Kind.ByeByeSong, Kind.MiniMemory, Kind.MatchMaster, Kind.MemoryMatch, Kind.MindfulBreathing, Kind.NumberMatchUps,
        Kind.GrowthMindset, Kind.RobotTalk, Kind.NurseryRhyme, Kind.SameAndDifferent, Kind.ShapeMatch, Kind.SortIt, Kind.LanguageRevision,
        Kind.Patterns, Kind.Firework, Kind.Drawing, Kind.MatchUp, Kind.ShadowMatch, Kind.LetterMatch, Kind.LanguageCheck, Kind.LetsCount,
        Kind.RollCall, Kind.PhonicsRevision, Kind.SoundSort, Kind.FlashPhonics, Kind.AlphabetPhonics, Kind.LiveStorybook, Kind.LiveVideo,
        Kind.CountThemAll, Kind.PhonicsCheck, Kind.WordbuildingCheck,
    ];

    public static Dictionary<EngineActivityType, ActivityConfiguration> Create()
    {
        // The instances made here serve to read Type and are then dropped. Two classes with the
        // same Type make ToDictionary throw.
        var classes = typeof(ActivityConfiguration).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(ActivityConfiguration)))
            .ToDictionary(static type => New(type).Type);
        var configurations = new Dictionary<EngineActivityType, ActivityConfiguration>();
        // CountThemAll gets its own instance of the class registered for LetsCount, so the two
        // entries do not share an object.
        foreach (var kind in Kinds)
        {
            // One game under two names.
            if (classes.TryGetValue(kind == Kind.CountThemAll ? Kind.LetsCount : kind, out var type))
                configurations.Add(kind, New(type));
        }

        return configurations;
    }

    /// <summary>
    /// The class needs a public constructor without parameters, or CreateInstance throws.
    /// </summary>
    private static ActivityConfiguration New(Type type) => (ActivityConfiguration)Activator.CreateInstance(type)!;
}
