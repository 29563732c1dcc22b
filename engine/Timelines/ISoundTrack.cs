namespace GameEngine;

/// <summary>Marks timeline tracks that play sound, so that other code can find the start of a song.</summary>
public interface ISoundTrack;
