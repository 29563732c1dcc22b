using Client.Activities.MushroomCollector.Abilities;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that leaves a bomb full of air where it stood.</summary>
public sealed class BombMushroom(MushroomActivity activity) : PowerUpMushroom(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.MushroomBomb;

    protected override Ability CreateAbility() => new TimeBomb(Activity, OriginalPosition);
}
