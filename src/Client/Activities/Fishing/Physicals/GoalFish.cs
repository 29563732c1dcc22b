namespace Client.Activities.Fishing.Physicals;

/// <summary>A golden treat for the otter.</summary>
public sealed class GoalFish(FishingActivity activity) : FishBase(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.GoldFish;

    public override bool IsSpecialFish => true;

    protected override string RigName => "goldfish_anim";
}
