using System;
using GameEngine;

namespace Client.Activities.Fishing.Physicals;

/// <summary>One of the usual kinds of fish, which carry answers.</summary>
public sealed class GenericFish(FishingActivity activity, object key) : FishLearningObject(activity)
{
    private const string Body = "_anim/RIG_GROUP/skin_joints_group/skin_body_jnt";
    private const string Anchor = "/skin_head_jnt/LineAnchor";

    public override object PrefabKey => key;

    protected override void BindLayoutObjects()
    {
        Animator = SceneObject.Get<Animator>()!;

        // Some templates name the rig after the kind of fish.
        var kind = key.ToString()!.Replace("Fish", "", StringComparison.Ordinal).ToLowerInvariant();
        SkinBodyJnt = (SceneObject.Find("fish" + Body) ?? SceneObject.Find(kind + Body))!;
        LineAnchor = (SceneObject.Find("fish" + Body + Anchor) ?? SceneObject.Find(kind + Body + Anchor))!;
    }
}
