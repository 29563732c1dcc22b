namespace Client.Activities.Fishing;

/// <summary>The fishing hole at the beach.</summary>
public sealed class FishingActivityFishingHoleBeach : FishingActivityFishingHole;
