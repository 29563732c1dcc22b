namespace GameEngine;

/// <summary>Marks tracks that carry sound, by which others find the beginning of a song.</summary>
public interface ISoundTrack;
