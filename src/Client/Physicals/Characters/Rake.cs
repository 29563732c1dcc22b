using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The mole's rake. Not used at present.</summary>
public sealed class Rake(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Mole.Rake;
}
