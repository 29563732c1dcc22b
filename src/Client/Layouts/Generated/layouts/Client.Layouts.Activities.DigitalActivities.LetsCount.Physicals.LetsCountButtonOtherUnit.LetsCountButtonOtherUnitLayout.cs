///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButtonOtherUnit.LetsCountButtonOtherUnitLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButtonOtherUnit;

/// <summary>
/// Resolves the parts of the counting button variant that carries a separate unit image. The
/// constructor reads everything from the given root, and the number text is reached through the
/// unit image rather than directly from the root.
/// </summary>
public class LetsCountButtonOtherUnitLayout
{
	public LetsCountButtonOtherUnitLayout(global::GameEngine.SceneObject root)
	{
		SpriteRenderer = root.Require("Sprite").Get<global::GameEngine.SpriteRenderer>()!;
		UnitImageSceneObject = root.Require("UnitImage");
		// Same object as UnitImageSceneObject: one property gives the object, this one its
		// renderer. It is distinct from SpriteRenderer, which belongs to "Sprite".
		UnitImageSpriteRenderer = root.Require("UnitImage").Get<global::GameEngine.SpriteRenderer>()!;
		// Three levels deep, so a change to any of the three names affects this lookup.
		NumberText = root.Require("UnitImage/NumberCircle/Number").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject UnitImageSceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer UnitImageSpriteRenderer { get; private set; }
	
	public global::GameEngine.WorldText NumberText { get; private set; }
}
