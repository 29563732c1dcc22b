namespace GameEngine;

/// <summary>Switches the target of an <see cref="ActiveTrack"/>.</summary>
internal sealed class ActiveTrackMixer : TimelineBehaviour
{
    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if ((playerData as SceneObject ?? (playerData as Component)?.SceneObject) is not { } target)
            return;
        // At the very end the last frame stays: a clip that ends there is not over yet.
        if (playable.Graph.Root.Time >= playable.Graph.Director.Timeline!.Duration)
            return;
        var isShown = false;
        for (var i = 0; i < playable.InputCount; i++)
            isShown |= playable.InputWeight(i) > 0;
        target.Active = isShown;
    }
}
