using GameEngine;

namespace Gallery;

/// <summary>A track whose clips control the timeline itself.</summary>
internal sealed class ControlTrack : TimelineTrack;
