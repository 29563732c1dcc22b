using GameEngine;

namespace Tests.Animation;

/// <summary>A timeline track without behaviour of its own, to hold clips and markers.</summary>
internal sealed class PlainTrack : TimelineTrack;
