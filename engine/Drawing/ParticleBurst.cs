namespace GameEngine;

/// <summary>A number of particles that are emitted at once, at a time after the system's start.</summary>
public record struct ParticleBurst(float Time, int Count);
