namespace Client.Activities.Fishing.Variants;

/// <summary>The fishing hole in the cave.</summary>
public sealed class FishingActivityFishingHoleCave : FishingActivityFishingHole;
