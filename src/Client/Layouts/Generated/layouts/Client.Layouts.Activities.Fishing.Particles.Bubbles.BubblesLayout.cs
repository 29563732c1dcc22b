///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Particles.Bubbles.BubblesLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Particles.Bubbles;

/// <summary>
/// Gives typed access to the particle system on the root of a bubbles effect, read once at
/// construction so callers can start or stop it directly.
/// </summary>
public class BubblesLayout
{
	public BubblesLayout(global::GameEngine.SceneObject root)
	{
		ParticleSystem = root.Get<global::GameEngine.ParticleSystem>()!;
	}
	
	public global::GameEngine.ParticleSystem ParticleSystem { get; private set; }
}
