using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The mixer of a <see cref="SongStateTrack"/>, which adds nothing to the default mixer. Not used at present.</summary>
public sealed class SongStateMixer : TimelineBehaviour;
