using Tech.Engine;

namespace Client.Activities.MushroomCollector.Abilities.Physicals;

/// <summary>The bomb as it lies in the bed and swells.</summary>
public sealed class Bomb(MushroomActivity activity) : Physical(activity)
{
    public override object PrefabKey => activity.ActivityVariant.Bomb;
}
