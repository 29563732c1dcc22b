using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that makes the others come by themselves. It counts twice.</summary>
public sealed class MagnetMushroom(MushroomActivity activity) : PowerUpMushroom(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.MushroomMagnet;

    public override int Value => Settings.MagnetScore;

    protected override Ability CreateAbility() => new Magnet(Activity);

    protected override Sounds PickupSound(Student student) => Sounds.MagnetMushroom_Collect;
}
