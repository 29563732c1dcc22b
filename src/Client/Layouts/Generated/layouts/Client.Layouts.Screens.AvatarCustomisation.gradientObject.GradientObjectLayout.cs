///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.gradientObject.GradientObjectLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.gradientObject;

/// <summary>
/// Holds the two SpriteRenderers found on the gradientSkin and gradientRainbow children of root.
/// Both are resolved once in the constructor; the class does not read the sprites or sample colours
/// from them, which is up to the code that uses it.
/// </summary>
public class GradientObjectLayout
{
	public GradientObjectLayout(global::GameEngine.SceneObject root)
	{
		GradientSkinSpriteRenderer = root.Require("gradientSkin").Get<global::GameEngine.SpriteRenderer>()!;
		GradientRainbowSpriteRenderer = root.Require("gradientRainbow").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SpriteRenderer GradientSkinSpriteRenderer { get; private set; }
	
	public global::GameEngine.SpriteRenderer GradientRainbowSpriteRenderer { get; private set; }
}
