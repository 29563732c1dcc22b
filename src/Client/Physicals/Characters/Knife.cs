/*
 * Names the prefab of the knife and leaves everything else to Physical.
 */
using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The cook's knife.</summary>
public sealed class Knife(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.World.Physicals.Actors_.Bulldog.Knife;
}
