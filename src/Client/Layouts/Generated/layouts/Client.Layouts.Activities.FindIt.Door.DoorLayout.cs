///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.FindIt.Door.DoorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.FindIt.Door;

/// <summary>
/// Exposes a door and the things it can reveal: a sprite or a text, plus the anchor and the door's
/// own sprite. The root is kept too, so code holding this layout can act on the door as a whole.
/// </summary>
public class DoorLayout
{
	public DoorLayout(global::GameEngine.SceneObject root)
	{
		Root = root;
		// For both the sprite and the text, the scene object and the component on it are stored,
		// so callers can toggle the object and set its content separately.
		RevealableSpriteSceneObject = root.Require("RevealableSprite");
		RevealableSpriteRenderer = root.Require("RevealableSprite").Get<global::GameEngine.SpriteRenderer>()!;
		RevealableTextSceneObject = root.Require("RevealableText");
		RevealableText = root.Require("RevealableText").Get<global::GameEngine.WorldText>()!;
		DoorAnchorTransform = root.Require("DoorAnchor").Transform;
		// DoorSprite lies beneath DoorAnchor, while the revealable objects are siblings of the
		// anchor and so are not part of what it carries.
		DoorSpriteRenderer = root.Require("DoorAnchor/DoorSprite").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SceneObject Root { get; private set; }
	
	public global::GameEngine.SceneObject RevealableSpriteSceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer RevealableSpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject RevealableTextSceneObject { get; private set; }
	
	public global::GameEngine.WorldText RevealableText { get; private set; }
	
	public global::GameEngine.Transform DoorAnchorTransform { get; private set; }
	
	public global::GameEngine.SpriteRenderer DoorSpriteRenderer { get; private set; }
}
