/*
 * Adds only the prefab key to what it inherits from Physical.
 */
using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The cook's pan.</summary>
public sealed class Pan(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Bulldog.Cookingpan;
}
