using System;
using Client.Assets.Activities.Fishing.Physicals;
using GameEngine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A fish of one of the ordinary kinds, which carry answers.</summary>
/// <param name="key">The kind of fish, as the asset key of its template, such as <see cref="FishRandom.ClownFish"/>.</param>
public sealed class GenericFish(FishingActivity activity, object key) : FishLearningObject(activity)
{
    private const string BodyPath = "_anim/RIG_GROUP/skin_joints_group/skin_body_jnt";
    private const string AnchorPath = "skin_head_jnt/LineAnchor";

    public override object PrefabKey => key;

    protected override void BindLayoutObjects()
    {
        Animator = SceneObject.Get<Animator>()!;

        // A template may also name the rig after the kind of fish, such as "carp_anim". None does at present.
        var kind = key.ToString()!.Replace("Fish", "", StringComparison.Ordinal).ToLowerInvariant();
        SkinBodyJnt = SceneObject.Find("fish" + BodyPath) ?? SceneObject.Require(kind + BodyPath);
        LineAnchor = SkinBodyJnt.Require(AnchorPath);
    }
}
