using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The mixer type of <see cref="SongPartLayoutTrack"/>, which adds nothing to the default mixer.</summary>
public sealed class SongPartLayoutMixer : TimelineBehaviour;
