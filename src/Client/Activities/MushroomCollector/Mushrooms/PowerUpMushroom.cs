using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Tech.General;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>A special mushroom, which gives an ability to whoever picks it.</summary>
public abstract class PowerUpMushroom(MushroomActivity activity) : Mushroom(activity)
{
    /// <summary>Raised with the kind of each one that comes up.</summary>
    public static event Action<Type>? Spawned;

    /// <summary>In a full bed, a plain mushroom before it must not take the tap.</summary>
    public override int ColliderPriority => base.ColliderPriority + 1;

    static PowerUpMushroom() => StaticState.Register(static () => Spawned = null);

    protected abstract Ability CreateAbility();

    protected override void Appear()
    {
        base.Appear();
        Spawned?.Invoke(GetType());
    }

    protected override void PickedUp(Student student)
    {
        base.PickedUp(student);
        Ability.Add(Activity, student, CreateAbility());
    }
}
