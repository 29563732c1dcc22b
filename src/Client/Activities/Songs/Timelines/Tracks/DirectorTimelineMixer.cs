using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The mixer of a <see cref="DirectorTimelineTrack"/>, which has nothing to mix: each clip makes the director jump by itself.</summary>
public sealed class DirectorTimelineMixer : TimelineBehaviour;
