namespace GameEngine;

/// <summary>The connection between a timeline track and its target.</summary>
public sealed class TimelineOutput(TimelineTrack track)
{
    public TimelineTrack Track { get; } = track;

    /// <summary>The object that the track controls. It may change while the timeline plays.</summary>
    public EngineObject? Target { get; set; }

    /// <summary>Returns the component that a track's target stands for, or null. The target can be its scene object or any component of that object.</summary>
    public static T? ComponentOf<T>(object? target) where T : Component => target switch
    {
        T component => component,
        SceneObject sceneObject => sceneObject.Get<T>(),
        Component other => other.Get<T>(),
        _ => null,
    };
}
