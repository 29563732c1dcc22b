using GameEngine;

namespace Client.TimelineExtensions;

public sealed class TimelineSkipPlayable : ImprovedPlayable
{
    public bool SkipFromAnyFrame;
    public SkipLocation SkipTo = SkipLocation.End;
    public SkipLocation SkipFrom;

    /// <summary>How often it jumps in one playing; 0 is without limit.</summary>
    public int MaxTriggerCount;

    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => CreateBehaviour(graph, new TimelineSkipBehaviour
    {
        SkipFromAnyFrame = SkipFromAnyFrame,
        SkipTo = SkipTo,
        SkipFrom = SkipFrom,
        MaxTriggerCount = MaxTriggerCount,
    });
}
