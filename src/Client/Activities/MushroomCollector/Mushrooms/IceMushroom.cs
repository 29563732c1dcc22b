using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that freezes the other collectors.</summary>
public sealed class IceMushroom(MushroomActivity activity) : PowerUpMushroom(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.MushroomIce;

    protected override Ability CreateAbility() => new FrozenIce(Activity);

    protected override Sounds PickupSound(Student student) => Sounds.IceMushroom_Collect;
}
