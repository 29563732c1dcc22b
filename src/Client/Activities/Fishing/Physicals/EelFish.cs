namespace Client.Activities.Fishing.Physicals;

/// <summary>A long treat for the otter.</summary>
public sealed class EelFish(FishingActivity activity) : FishBase(activity)
{
    public override object PrefabKey => Activity.ActivityVariant.EelFish;

    public override bool IsSpecialFish => true;

    protected override string RigName => "eel_anim";
}
