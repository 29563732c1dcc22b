namespace Client.Activities.Fishing.Variants;

/// <summary>The templates of the fishing hole at the beach, which are those that all fishing holes have in common.</summary>
public sealed class FishingActivityFishingHoleBeach : FishingActivityFishingHole;
