using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The behaviour of a <see cref="SongStateClip"/>, which has no settings. Not used at present.</summary>
public sealed class SongStateData : TimelineBehaviour;
