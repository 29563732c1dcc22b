using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The golden mushroom, which makes one run faster.</summary>
public sealed class BoostMushroom(MushroomActivity activity) : PowerUpMushroom(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.MushroomBoost;

    protected override Ability CreateAbility() => new BoostByMushroom(Activity);

    protected override Sounds PickupSound(Student student) => Sounds.CollectMushroomGolden;
}
