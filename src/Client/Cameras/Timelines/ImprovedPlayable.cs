using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A base class for clip assets, which gives their behaviours access to the clip.</summary>
public abstract class ImprovedPlayable : ClipAsset
{
    /// <summary>Set by the track before the clip's playable is created.</summary>
    public TimelineClip? Clip { get; set; }

    public void AssignData(ImprovedTimelineBehaviour behaviour) => behaviour.Clip = Clip;

    /// <summary>Creates a playable for a new behaviour and registers it with <see cref="TimelineEventListener"/>. Not used at present.</summary>
    protected Playable CreateBehaviour<tBehaviour>(TimelineGraph graph, int inputCount = 0) where tBehaviour : ImprovedTimelineBehaviour, new() =>
        CreateBehaviour(graph, new tBehaviour(), inputCount);

    /// <summary>Creates a playable from a copy of a template behaviour, and registers the copy with <see cref="TimelineEventListener"/>.</summary>
    protected Playable CreateBehaviour<tBehaviour>(TimelineGraph graph, tBehaviour template, int inputCount = 0) where tBehaviour : ImprovedTimelineBehaviour
    {
        var playable = Playable.Create(graph, template, inputCount);
        var behaviour = (tBehaviour)playable.Behaviour;
        AssignData(behaviour);
        TimelineEventListener.Add(graph, behaviour);
        return playable;
    }
}
