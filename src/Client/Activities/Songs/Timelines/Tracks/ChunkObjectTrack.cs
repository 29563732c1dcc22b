using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A track without clips that is bound to the scene object of the chosen song, such as its backdrop.</summary>
public sealed class ChunkObjectTrack : TimelineTrack;
