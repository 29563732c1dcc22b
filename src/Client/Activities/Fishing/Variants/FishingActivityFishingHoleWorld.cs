namespace Client.Activities.Fishing.Variants;

/// <summary>The fishing hole at the lake.</summary>
public sealed class FishingActivityFishingHoleWorld : FishingActivityFishingHole;
