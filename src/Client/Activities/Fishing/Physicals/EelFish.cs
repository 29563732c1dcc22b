/*
 * Supplies the eel's prefab and, when the prefab has been instantiated, hands its animator, body
 * joint and line anchor to the properties that the shared fish code uses.
 */
using Client.Layouts.Activities.Fishing.Physicals.FishSpecial.EelFish;

namespace Client.Activities.Fishing.Physicals;

/// <summary>An eel, which the child catches for the otter.</summary>
public sealed class EelFish(FishingActivity activity) : SpecialFish(activity)
{
    public override object PrefabKey => Variant.EelFish;

    protected override void BindLayoutObjects()
    {
        var layout = new EelFishLayout(SceneObject);
        Animator = layout.Animator;
        SkinBodyJnt = layout.SkinBodyJnt;
        LineAnchor = layout.LineAnchor;
    }
}
