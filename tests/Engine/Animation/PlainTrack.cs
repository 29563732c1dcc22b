using GameEngine;

namespace Tests.Animation;

/// <summary>A track that does nothing itself.</summary>
internal sealed class PlainTrack : TimelineTrack;
