///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButton.LetsCountButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButton;

/// <summary>
/// Resolves the parts of a counting button from its root object: the number circle, the text inside
/// it and the sprite. The lookups run once, in the constructor.
/// </summary>
public class LetsCountButtonLayout
{
	public LetsCountButtonLayout(global::GameEngine.SceneObject root)
	{
		NumberCircleSceneObject = root.Require("NumberCircle");
		// The path passes through "NumberCircle", so the text must remain nested under the circle;
		// moving or renaming either level breaks this lookup.
		NumberText = root.Require("NumberCircle/Number").Get<global::GameEngine.WorldText>()!;
		SpriteRenderer = root.Require("Sprite").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SceneObject NumberCircleSceneObject { get; private set; }
	
	public global::GameEngine.WorldText NumberText { get; private set; }
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
}
