namespace Client.Activities.Fishing.Variants;

/// <summary>The fishing hole on the frozen lake.</summary>
public sealed class FishingActivityFishingHoleIceLake : FishingActivityFishingHole;
