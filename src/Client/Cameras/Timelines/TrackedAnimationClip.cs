using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A clip that plays an animation on the track's object. Not used at present.</summary>
public sealed class TrackedAnimationClip : ImprovedPlayable
{
    public TrackedAnimationBehaviour Template = new();

    public override double Length => Template.AnimationClip?.Length ?? 0;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner)
    {
        var playable = CreateBehaviour(graph, Template);
        ((TrackedAnimationBehaviour)playable.Behaviour).AnimationClip ??= Clip?.AnimationClip;
        return playable;
    }
}
