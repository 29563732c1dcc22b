/*
 * Finds the concrete ActivityConfiguration classes in the assembly by reflection and builds a
 * table from activity kind to configuration. A throwaway instance of each class tells which kind
 * it serves; the kinds list then decides which classes are used and in what order they are added.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Learning;
using static Client.Learning.EngineActivityType;

namespace Client.Entities.ActivityLauncher;

/// <summary>Finds the configurations of the program. A kind without one is offered nowhere.</summary>
public static class ActivityConfigurationsFactory
{
    /// <summary>The order in which the launchers of an area come into being.</summary>
    private static readonly EngineActivityType[] Kinds =
    [
        Mushroom, Fishing, Storybook, Storybook2, Battle, Songs, BalloonPop, CountingSheep, ByeByeSong, MiniMemory, MatchMaster,
        MemoryMatch, MindfulBreathing, NumberMatchUps, GrowthMindset, RobotTalk, NurseryRhyme, SameAndDifferent, ShapeMatch, SortIt,
        LanguageRevision, Patterns, Firework, Drawing, MatchUp, ShadowMatch, LetterMatch, LanguageCheck, LetsCount, RollCall,
        PhonicsRevision, SoundSort, FlashPhonics, AlphabetPhonics, LiveStorybook, LiveVideo, CountThemAll, PhonicsCheck, WordbuildingCheck,
    ];

    public static Dictionary<EngineActivityType, ActivityConfiguration> Create()
    {
        // Two classes that report the same Type make ToDictionary throw, so a kind can have one
        // class at most.
        var classes = typeof(ActivityConfiguration).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(ActivityConfiguration)))
            .ToDictionary(static type => New(type).Type);
        var configurations = new Dictionary<EngineActivityType, ActivityConfiguration>();
        // CountThemAll gets its own instance of the LetsCount class, whose Type still says
        // LetsCount, so the key and Type differ there.
        foreach (var kind in Kinds)
        {
            // One game under two names.
            if (classes.TryGetValue(kind == CountThemAll ? LetsCount : kind, out var type))
                configurations.Add(kind, New(type));
        }

        return configurations;
    }

    /// <summary>
    /// The class needs a public constructor without parameters, or CreateInstance throws.
    /// </summary>
    private static ActivityConfiguration New(Type type) => (ActivityConfiguration)Activator.CreateInstance(type)!;
}
