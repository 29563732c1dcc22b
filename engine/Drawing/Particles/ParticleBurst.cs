namespace GameEngine;

/// <summary>A number of particles that are emitted at once.</summary>
/// <param name="Time">The time after the start of the system, or of its current loop, in seconds.</param>
/// <param name="Count">The number of particles.</param>
public readonly record struct ParticleBurst(float Time, int Count);
