/*
 * Supplies only the template and rig parts of a fish; flight, eating and the ignored answer come
 * from its base classes.
 */
using Client.Layouts.Activities.Fishing.Physicals.FishSpecial.GoldFish;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A golden fish, which the child catches for the otter.</summary>
public sealed class GoalFish(FishingActivity activity) : SpecialFish(activity)
{
    public override object PrefabKey => Variant.GoldFish;

    /// <summary>
    /// Fills the same three members as GenericFish, but from a layout instead of joint paths.
    /// </summary>
    protected override void BindLayoutObjects()
    {
        var layout = new GoldFishLayout(SceneObject);
        Animator = layout.Animator;
        SkinBodyJnt = layout.SkinBodyJnt;
        LineAnchor = layout.LineAnchor;
    }
}
