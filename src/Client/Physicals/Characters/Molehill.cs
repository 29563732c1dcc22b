using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>Shows where the mole lives while he is under the ground.</summary>
public sealed class Molehill(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Mole.Molehill;
}
