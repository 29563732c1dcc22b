/*
 * Inherits its behaviour from Physical and supplies only the prefab key.
 */
using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The cook's spoon.</summary>
public sealed class Spoon(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Bulldog.Spoon;
}
