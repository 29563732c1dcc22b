using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A mixer for <see cref="SongPartLayoutTrack"/> that adds nothing to the default one. Not used at present.</summary>
public sealed class SongPartLayoutMixer : TimelineBehaviour;
