///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.GrowthMindset.Physicals.Background.GM_background.GMBackgroundLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.GrowthMindset.Physicals.Background.GM_background;

/// <summary>
/// Binds the animator and two particle systems of the growth mindset background to typed
/// properties, so callers can drive them without knowing the hierarchy.
/// </summary>
public class GMBackgroundLayout
{
	public GMBackgroundLayout(global::GameEngine.SceneObject root)
	{
		GMBackgroundAnimator = root.Get<global::GameEngine.Animator>()!;
		// The glow sits one level deeper than the stars, under rainbow_background, so both names
		// in the path must match the scene.
		GMBackgroundRainbowGlowParticleSystem = root.Require("rainbow_background/GM_RainbowGlow").Get<global::GameEngine.ParticleSystem>()!;
		GMBackgroundStarsParticleSystem = root.Require("GM_background_stars").Get<global::GameEngine.ParticleSystem>()!;
	}
	
	public global::GameEngine.Animator GMBackgroundAnimator { get; private set; }
	
	public global::GameEngine.ParticleSystem GMBackgroundRainbowGlowParticleSystem { get; private set; }
	
	public global::GameEngine.ParticleSystem GMBackgroundStarsParticleSystem { get; private set; }
}
