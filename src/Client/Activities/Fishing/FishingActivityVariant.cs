using System;
using Client.Entities.ActivityLauncher;
using Keys = Client.Assets.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>The templates with which a fishing hole is played. So far all holes have the same.</summary>
public sealed class FishingActivityVariant : ActivityVariant
{
    public object HUD { get; init; } = Keys.UIs.FishingHUD;

    public object Pelican { get; init; } = Keys.Physicals.Pelican.Pelican;

    public object Rod { get; init; } = Keys.Physicals.Rods.Rod;

    public object Bait { get; init; } = Keys.Physicals.Rods.Bait;

    public object String { get; init; } = Keys.Physicals.Rods.String;

    public object Bubble { get; init; } = Keys.Physicals.Misc.Bubble;

    public object GoldFish { get; init; } = Keys.Physicals.FishSpecial.GoldFish;

    public object EelFish { get; init; } = Keys.Physicals.FishSpecial.EelFish;

    /// <summary>An enumeration with a key for each kind of fish that carries words.</summary>
    public Type GenericFishGroup { get; init; } = typeof(Keys.Physicals.FishRandom);
}
