/*
 * Maps an actor to the class that describes its animator, and reads that class by reflection. A
 * caller passes the result of FromActor to GetAnimations or GetParameters; their generic forms
 * serve a class known at compile time. FromActor covers people by a numeric range, so the order of
 * ActorNames matters: a new person belongs between Player and Mel. Alien and Fox have no case and
 * raise ArgumentOutOfRangeException.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Animations.Activities.Monster.Physicals.GremlinAC;
using Client.Animations.World.Physicals.Actors.Bat.BatController;
using Client.Animations.World.Physicals.Actors.Bulldog.BulldogController;
using Client.Animations.World.Physicals.Actors.Mole.MoleController;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.Animations.World.Physicals.Actors.Otter.OtterController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Animations.World.Physicals.Actors.Robot.RobotAnimController;
using Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController;
using Client.Animations.World.Physicals.Actors.Stork.StorkController;
using Tech.General;

namespace Client.Stories;

/// <summary>Lists the animator states and parameters of an actor, for authoring dialogues. Not used at present.</summary>
public static class ActorAnimationRetriever
{
    /// <summary>Returns the class that lists the actor's animator states.</summary>
    public static Type FromActor(ActorNames actor) => actor switch
    {
        ActorNames.Mole => typeof(MoleControllerAnimations),
        ActorNames.Squirrel => typeof(SquirrelControllerAnimations),
        ActorNames.Bulldog => typeof(BulldogControllerAnimations),
        ActorNames.Robot => typeof(RobotAnimControllerAnimations),
        ActorNames.Otter => typeof(OtterControllerAnimations),
        ActorNames.Gremlin => typeof(GremlinACAnimations),
        ActorNames.Bat => typeof(BatControllerAnimations),
        ActorNames.Stork => typeof(StorkControllerAnimations),
        ActorNames.Monkey => typeof(MonkeyControllerAnimations),
        // The player and all actors that the enumeration lists after it are people.
        >= ActorNames.Player and <= ActorNames.Mel => typeof(StudentAnimControllerAnimations),
        _ => throw new ArgumentOutOfRangeException(nameof(actor), actor, null),
    };

    /// <summary>
    /// The values are copied into a new list, which the caller may change freely.
    /// </summary>
    public static List<Animation> GetAnimations(Type actorAnimationsType) => [.. AssemblyUtil.GetStaticPropertiesOf<Animation>(actorAnimationsType).Values];

    /// <summary>
    /// C# does not accept a static class as T; such a class has to go through the overload that
    /// takes a Type.
    /// </summary>
    public static List<Animation> GetAnimations<T>() => GetAnimations(typeof(T));

    public static List<string> GetParameters(Type actorAnimationType)
    {
        // BaseType looks just one level up, so the public nested class must derive directly from
        // ActorAnimations.Parameters. If there is none, First throws InvalidOperationException.
        var parameters = actorAnimationType.GetNestedTypes().First(static nested => nested.BaseType == typeof(ActorAnimations.Parameters));
        return [.. AssemblyUtil.GetStaticPropertiesOf<string>(parameters).Values];
    }

    public static List<string> GetParameters<T>() => GetParameters(typeof(T));
}
