using System;
using System.Collections.Generic;
using System.Linq;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>What a special mushroom lets a collector do for a while. A collector has one of each kind at most.</summary>
/// <remarks>What an ability shows or starts depends on it, and it finishes however it ends.</remarks>
public abstract class Ability() : Transient("ability")
{
    private static readonly Dictionary<(Student Student, Type Kind), Ability> Abilities = [];

    /// <summary>In seconds.</summary>
    public abstract float Duration { get; }

    /// <param name="scope">Owns the ability, so that its time stands still in a pause.</param>
    public static void Add(Scope scope, Student student, Ability ability)
    {
        var key = (student, ability.GetType());
        Remove(student, ability.GetType());
        Abilities[key] = scope.SetDependant(ability);
        ability.NewScheduleOncef(ability.Duration, ability.Delete);
        ability.Deleted += _ =>
        {
            Abilities.Remove(key);
            ability.Finish(student);
        };
        ability.Start(student);
    }

    public static Ability? Get(Student student, Type abilityType) => Abilities.GetValueOrDefault((student, abilityType));

    public static void Remove(Student student, Type abilityType) => Get(student, abilityType)?.Delete();

    public static void Clear() => Abilities.Values.ToList().ForEach(static ability => ability.Delete());

    static Ability() => StaticState.Register(static () => Abilities.Clear());

    protected abstract void Start(Student student);

    protected virtual void Finish(Student student)
    {
    }
}
