/*
 * Holds fixed groups of ActorNames values as shared arrays, and turns text into one such value.
 * The readonly fields protect the reference but not the elements, so sorting or shuffling one in
 * place changes it for every user; NpcStudentNames builds a new array on each read instead.
 * NameFromString also takes numbers: "0" gives Mole, while "99" parses but fails the IsDefined
 * check and throws.
 */
using System;

namespace Client.Stories;

/// <summary>Groups of characters.</summary>
public static class Actors
{
    /// <summary>Not used at present.</summary>
    public static readonly ActorNames[] NonHumanNames =
    [
        ActorNames.Mole, ActorNames.Squirrel, ActorNames.Bulldog, ActorNames.Robot, ActorNames.Otter, ActorNames.Gremlin,
        ActorNames.Alien, ActorNames.Fox, ActorNames.Bat, ActorNames.Stork, ActorNames.Monkey,
    ];

    /// <summary>Not used at present.</summary>
    public static readonly ActorNames[] NpcNames =
    [
        ActorNames.Headmaster, ActorNames.Gardener, ActorNames.MathTeacher, ActorNames.PuzzleMaster, ActorNames.Mole, ActorNames.Squirrel,
        ActorNames.Bulldog, ActorNames.Robot, ActorNames.Otter, ActorNames.Bat, ActorNames.Stork, ActorNames.Monkey,
    ];

    /// <summary>
    /// These nine fill indexes 0 to 8 of NpcStudentNames, and the eight girls fill 9 to 16. Ted and
    /// Mel are in neither list.
    /// </summary>
    public static readonly ActorNames[] NpcStudentMaleNames =
    [
        ActorNames.Alex, ActorNames.Dan, ActorNames.Tom, ActorNames.Nick, ActorNames.Tony, ActorNames.Ben, ActorNames.Sam,
        ActorNames.Bill, ActorNames.Kim,
    ];

    public static readonly ActorNames[] NpcStudentFemaleNames =
        [ActorNames.Pat, ActorNames.May, ActorNames.Ann, ActorNames.Grace, ActorNames.Anna, ActorNames.Lucy, ActorNames.Sue, ActorNames.Jill];

    /// <summary>
    /// Each of the six is also in one of the lists above: Tom, Sam, Kim and Dan in the first, Ann
    /// and Jill in the second.
    /// </summary>
    public static readonly ActorNames[] NamedStudentNames =
        [ActorNames.Tom, ActorNames.Ann, ActorNames.Sam, ActorNames.Kim, ActorNames.Dan, ActorNames.Jill];

    /// <summary>A new array with the names of the boys, followed by those of the girls.</summary>
    public static ActorNames[] NpcStudentNames => [.. NpcStudentMaleNames, .. NpcStudentFemaleNames];

    /// <summary>Not used at present.</summary>
    public static ActorNames NameFromString(string name) =>
        Enum.TryParse<ActorNames>(name, ignoreCase: true, out var actor) && Enum.IsDefined(actor)
            ? actor
            : throw new InvalidOperationException($"{name} does not exist!");
}
