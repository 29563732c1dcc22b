namespace GameEngine;

/// <summary>Shows its target during the clips and hides it otherwise.</summary>
public sealed class ActiveTrack : TimelineTrack
{
}
