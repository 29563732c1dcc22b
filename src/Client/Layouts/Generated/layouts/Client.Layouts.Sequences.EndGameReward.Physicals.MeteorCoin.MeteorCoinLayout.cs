///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.EndGameReward.Physicals.MeteorCoin.MeteorCoinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.EndGameReward.Physicals.MeteorCoin;

/// <summary>
/// Binds the meteor coin's animator, mesh, particle effect and shadow to typed properties when
/// constructed from the coin's root object.
/// </summary>
public class MeteorCoinLayout
{
	public MeteorCoinLayout(global::GameEngine.SceneObject root)
	{
		// The animator is expected on the root, while the renderers and the particle system come
		// from descendants.
		MeteorCoinAnimator = root.Get<global::GameEngine.Animator>()!;
		CoinRenderer = root.Require("CoinModel").Get<global::GameEngine.MeshRenderer>()!;
		// The effect is nested under CoinModel, so this path depends on that node's name as well.
		SpawnParticle = root.Require("CoinModel/CoinCollectGlowEffect").Get<global::GameEngine.ParticleSystem>()!;
		ShadowRenderer = root.Require("Shadow Sprite").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.Animator MeteorCoinAnimator { get; private set; }
	
	public global::GameEngine.MeshRenderer CoinRenderer { get; private set; }
	
	public global::GameEngine.ParticleSystem SpawnParticle { get; private set; }
	
	public global::GameEngine.SpriteRenderer ShadowRenderer { get; private set; }
}
