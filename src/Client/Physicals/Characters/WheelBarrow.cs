using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The mole's wheelbarrow. Not used at present.</summary>
public sealed class WheelBarrow(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Mole.Wheelbarrow;
}
