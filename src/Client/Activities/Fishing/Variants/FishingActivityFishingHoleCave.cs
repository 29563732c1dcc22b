namespace Client.Activities.Fishing;

/// <summary>The fishing hole in the cave.</summary>
public sealed class FishingActivityFishingHoleCave : FishingActivityFishingHole;
