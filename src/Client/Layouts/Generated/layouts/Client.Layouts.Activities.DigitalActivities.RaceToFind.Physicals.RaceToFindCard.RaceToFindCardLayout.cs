///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.RaceToFind.Physicals.RaceToFindCard.RaceToFindCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.RaceToFind.Physicals.RaceToFindCard;

/// <summary>
/// Resolves the background and image renderers of a race card from its root object, once, at
/// construction.
/// </summary>
public class RaceToFindCardLayout
{
	public RaceToFindCardLayout(global::GameEngine.SceneObject root)
	{
		// Both objects are looked up directly from the root, so nesting one inside the other would
		// change its path here.
		Background = root.Require("CardBackground").Get<global::GameEngine.SpriteRenderer>()!;
		Image = root.Require("CardImage").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SpriteRenderer Background { get; private set; }
	
	public global::GameEngine.SpriteRenderer Image { get; private set; }
}
