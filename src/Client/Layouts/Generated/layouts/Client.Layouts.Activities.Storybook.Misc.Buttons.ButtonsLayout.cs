///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook.Misc.Buttons.ButtonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook.Misc.Buttons;

/// <summary>
/// Gathers two buttons and one rect from named objects beneath the given root, and exposes them as
/// properties set only by the constructor.
/// </summary>
public class ButtonsLayout
{
	public ButtonsLayout(global::GameEngine.SceneObject root)
	{
		LeftButton = root.Require("LeftButton").Get<global::GameEngine.UiButton>()!;
		RightButton = root.Require("RightButton").Get<global::GameEngine.UiButton>()!;
		// Only the UiRect of "InteractiveButtons" is kept; the lookup goes by name, so renaming
		// that object means changing this string too.
		InteractiveButtonsRectTransform = root.Require("InteractiveButtons").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiButton LeftButton { get; private set; }
	
	public global::GameEngine.UiButton RightButton { get; private set; }
	
	public global::GameEngine.UiRect InteractiveButtonsRectTransform { get; private set; }
}
