using System;
using System.Collections.Generic;
using System.Linq;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>An ability that a special mushroom gives a collector for a while. A collector has at most one of each kind.</summary>
/// <remarks>The dependants of an ability, such as its timers and the particles around a collector, have ended when <see cref="Finish"/> runs.</remarks>
public abstract class Ability() : Transient("ability")
{
    private static readonly Dictionary<(Student Student, Type Kind), Ability> Abilities = [];

    /// <summary>The duration in seconds.</summary>
    public virtual float Duration => 1;

    /// <summary>The timer that ends the ability.</summary>
    public Timer Timer { get; private set; } = null!;

    /// <param name="scope">Owns the ability's time, so that it stands still in a pause.</param>
    public static void Add(Scope scope, Student student, Ability ability)
    {
        var key = (student, ability.GetType());
        // An ability that is replaced does not finish, because the new one continues it.
        Get(student, ability.GetType())?.Timer.Delete();
        var timer = scope.NewScheduleOncef(ability.Duration, () => ability.Finish(student));
        timer.Deleted += _ => Abilities.Remove(key);
        timer.SetDependant(ability);
        ability.Timer = timer;
        Abilities[key] = ability;
        ability.Start(student);
    }

    public static Ability? Get(Student student, Type abilityType) => Abilities.GetValueOrDefault((student, abilityType));

    /// <summary>Finishes an ability early.</summary>
    public static void Remove(Student student, Type abilityType)
    {
        if (Get(student, abilityType) is not { } ability)
            return;
        ability.Timer.Delete();
        ability.Finish(student);
    }

    public static void Clear()
    {
        foreach (var (student, kind) in Abilities.Keys.ToList())
            Remove(student, kind);
    }

    /// <summary>A student's abilities that have a base class in common, such as all boosts.</summary>
    protected static IEnumerable<T> AllOf<T>(Student student) where T : Ability =>
        Abilities.Where(pair => pair.Key.Student == student).Select(static pair => pair.Value).OfType<T>();

    protected virtual void Start(Student student)
    {
    }

    /// <summary>Runs at the end, unless another ability of the kind has taken over.</summary>
    protected virtual void Finish(Student student)
    {
    }
}
