namespace Client.Activities.Fishing.Variants;

/// <summary>The fishing hole of the village.</summary>
public sealed class FishingActivityFishingHoleWorld : FishingActivityFishingHole;
