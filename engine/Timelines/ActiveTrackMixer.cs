using System.Collections.Generic;

namespace GameEngine;

/// <summary>Activates and deactivates the target of an <see cref="ActiveTrack"/>.</summary>
internal sealed class ActiveTrackMixer(IReadOnlyList<TimelineClip> clips) : TimelineBehaviour
{
    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if ((playerData as SceneObject ?? (playerData as Component)?.SceneObject) is not { } target)
            return;
        var time = playable.Graph.Root.Time;
        var duration = playable.Graph.Director.Timeline!.Duration;
        var isActive = false;
        // After a clip that ends with the timeline, the target stays active.
        for (var i = 0; i < clips.Count; i++)
            isActive |= clips[i].Start <= time && (time < clips[i].End || clips[i].End >= duration);
        target.Active = isActive;
    }
}
