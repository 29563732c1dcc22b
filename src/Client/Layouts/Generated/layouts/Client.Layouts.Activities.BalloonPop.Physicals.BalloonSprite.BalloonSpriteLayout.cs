///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.BalloonPop.Physicals.BalloonSprite.BalloonSpriteLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.BalloonPop.Physicals.BalloonSprite;

/// <summary>
/// Binds the parts of a balloon object when constructed: string, body, knot, burst particles and
/// the plus-one sprite. They all lie below BalloonAnimationContainer, so renaming that child breaks
/// every lookup here.
/// </summary>
public class BalloonSpriteLayout
{
	public BalloonSpriteLayout(global::GameEngine.SceneObject root)
	{
		StringSceneObject = root.Require("BalloonAnimationContainer/String");
		// The body is kept both as an object and, through the next line, as its sprite renderer.
		BalloonBodySceneObject = root.Require("BalloonAnimationContainer/BalloonBody");
		BalloonBodySpriteRenderer = root.Require("BalloonAnimationContainer/BalloonBody").Get<global::GameEngine.SpriteRenderer>()!;
		// The placeholder is a child of the body and not of the container, so its path is one
		// level deeper than the others.
		LearningObjectPlaceholderSceneObject = root.Require("BalloonAnimationContainer/BalloonBody/LearningObjectPlaceholder");
		KnotSceneObject = root.Require("BalloonAnimationContainer/Knot");
		// Despite the property's name, the component fetched and exposed is the ParticleSystem,
		// not a renderer.
		BalloonBurstParticleSystemRenderer = root.Require("BalloonAnimationContainer/BalloonBurst").Get<global::GameEngine.ParticleSystem>()!;
		// As with the body, the object and its sprite renderer are exposed separately, from the
		// same path.
		PlusOneSceneObject = root.Require("BalloonAnimationContainer/PlusOne");
		PlusOneSpriteRenderer = root.Require("BalloonAnimationContainer/PlusOne").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SceneObject StringSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BalloonBodySceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer BalloonBodySpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject LearningObjectPlaceholderSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject KnotSceneObject { get; private set; }
	
	public global::GameEngine.ParticleSystem BalloonBurstParticleSystemRenderer { get; private set; }
	
	public global::GameEngine.SceneObject PlusOneSceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer PlusOneSpriteRenderer { get; private set; }
}
