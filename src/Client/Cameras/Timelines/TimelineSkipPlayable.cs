using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A clip at which the timeline jumps. Not used at present.</summary>
public sealed class TimelineSkipPlayable : ImprovedPlayable
{
    public bool SkipFromAnyFrame;
    public SkipLocation SkipTo = SkipLocation.End;
    public SkipLocation SkipFrom;

    /// <summary>The number of jumps that the clip may cause in one playback; 0 for no limit.</summary>
    public int MaxTriggerCount;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => CreateBehaviour(graph, new TimelineSkipBehaviour
    {
        SkipFromAnyFrame = SkipFromAnyFrame,
        SkipTo = SkipTo,
        SkipFrom = SkipFrom,
        MaxTriggerCount = MaxTriggerCount,
    });
}
