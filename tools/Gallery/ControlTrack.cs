using GameEngine;

namespace Gallery;

/// <summary>A track whose clips steer the timeline itself.</summary>
internal sealed class ControlTrack : TimelineTrack;
