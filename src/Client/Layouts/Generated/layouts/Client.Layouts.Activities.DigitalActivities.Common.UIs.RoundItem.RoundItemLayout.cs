///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.UIs.RoundItem.RoundItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.UIs.RoundItem;

/// <summary>
/// Holds the two named objects of a round item, resolved once in the constructor so later code can
/// use them without repeating the name lookups.
/// </summary>
public class RoundItemLayout
{
	public RoundItemLayout(global::GameEngine.SceneObject root)
	{
		// Both strings must match object names under root, so a rename there has to be repeated
		// here.
		EmptySceneObject = root.Require("Empty");
		CheckedSceneObject = root.Require("Checked");
	}
	
	public global::GameEngine.SceneObject EmptySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject CheckedSceneObject { get; private set; }
}
