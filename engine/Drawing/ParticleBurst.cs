namespace GameEngine;

/// <summary>Particles that come all at once, so many seconds after the system's start.</summary>
public record struct ParticleBurst(float Time, int Count);
