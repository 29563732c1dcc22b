namespace GameEngine;

/// <summary>Activates and deactivates the target of an <see cref="ActiveTrack"/>.</summary>
internal sealed class ActiveTrackMixer : TimelineBehaviour
{
    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if ((playerData as SceneObject ?? (playerData as Component)?.SceneObject) is not { } target)
            return;
        // A clip that ends with the timeline stays active.
        if (playable.Graph.Root.Time >= playable.Graph.Director.Timeline!.Duration)
            return;
        var isActive = false;
        for (var i = 0; i < playable.InputCount; i++)
            isActive |= playable.InputWeight(i) > 0;
        target.Active = isActive;
    }
}
