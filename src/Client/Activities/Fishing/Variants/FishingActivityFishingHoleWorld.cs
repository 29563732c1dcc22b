namespace Client.Activities.Fishing;

/// <summary>The fishing hole of the village.</summary>
public sealed class FishingActivityFishingHoleWorld : FishingActivityFishingHole;
