///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Interactives.Coin.CoinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Interactives.Coin;

/// <summary>
/// Gathers a coin's sphere collider and its two particle effects from the coin's root at
/// construction.
/// </summary>
public class CoinLayout
{
	public CoinLayout(global::GameEngine.SceneObject root)
	{
		// The collider is on the root, while each effect has a child object of its own.
		SphereCollider = root.Get<global::GameEngine.SphereCollider>()!;
		SpawnEffectParticleSystem = root.Require("SpawnEffect").Get<global::GameEngine.ParticleSystem>()!;
		// The value is the particle system itself, not a renderer component, whatever the
		// property's name suggests.
		GlintParticleSystemRenderer = root.Require("Glint").Get<global::GameEngine.ParticleSystem>()!;
	}
	
	public global::GameEngine.SphereCollider SphereCollider { get; private set; }
	
	public global::GameEngine.ParticleSystem SpawnEffectParticleSystem { get; private set; }
	
	public global::GameEngine.ParticleSystem GlintParticleSystemRenderer { get; private set; }
}
