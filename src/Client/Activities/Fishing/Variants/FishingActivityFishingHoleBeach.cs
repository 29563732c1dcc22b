namespace Client.Activities.Fishing.Variants;

/// <summary>The fishing hole at the beach.</summary>
public sealed class FishingActivityFishingHoleBeach : FishingActivityFishingHole;
