///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Intro.IntroCam.GenderSwapEffect.GenderSwapEffectLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Intro.IntroCam.GenderSwapEffect;

/// <summary>
/// Binds the four particle systems of the effect, one on root and three on named children, and also
/// gathers them in a list for handling together.
/// </summary>
public class GenderSwapEffectLayout
{
	public GenderSwapEffectLayout(global::GameEngine.SceneObject root)
	{
		RootParticleSystem = root.Get<global::GameEngine.ParticleSystem>()!;
		HeadParticleSystem = root.Require("Head").Get<global::GameEngine.ParticleSystem>()!;
		ShortsParticleSystem = root.Require("Shorts").Get<global::GameEngine.ParticleSystem>()!;
		LegsParticleSystem = root.Require("Legs").Get<global::GameEngine.ParticleSystem>()!;
		// Must follow the four assignments, since the list copies the references as they are at
		// this point. Its order is head, legs, root, shorts, which differs from the order of the
		// lookups.
		ParticleSystems = [HeadParticleSystem, LegsParticleSystem, RootParticleSystem, ShortsParticleSystem];
	}
	
	public global::GameEngine.ParticleSystem RootParticleSystem { get; private set; }
	
	public global::GameEngine.ParticleSystem HeadParticleSystem { get; private set; }
	
	public global::GameEngine.ParticleSystem ShortsParticleSystem { get; private set; }
	
	public global::GameEngine.ParticleSystem LegsParticleSystem { get; private set; }
	
	/// <summary>
	/// The private setter protects the reference only; callers can still add or remove entries,
	/// which leaves the four separate properties unchanged.
	/// </summary>
	public global::System.Collections.Generic.List<global::GameEngine.ParticleSystem> ParticleSystems { get; private set; }
}
