///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.CountingSheep.Cloud.ButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.CountingSheep.Cloud;

/// <summary>
/// Gives access to a cloud's text and animator. The animator is on the root, while the text is a
/// WorldText nested at CloudRect/ContentText, so it is not interchangeable with the UiText used by
/// canvas layouts.
/// </summary>
public class ButtonLayout
{
	public ButtonLayout(global::GameEngine.SceneObject root)
	{
		CharacterText = root.Require("CloudRect/ContentText").Get<global::GameEngine.WorldText>()!;
		Animator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.WorldText CharacterText { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
}
