using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The mole's watering can. Not used at present.</summary>
public sealed class WateringCan(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Mole.WateringCan;
}
