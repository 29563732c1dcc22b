///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook.Misc.Buttons.ButtonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook.Misc.Buttons;

public class ButtonsLayout
{
	public ButtonsLayout(global::GameEngine.SceneObject root)
	{
		LeftButton = root.Find("LeftButton")!.Get<global::GameEngine.UiButton>()!;
		RightButton = root.Find("RightButton")!.Get<global::GameEngine.UiButton>()!;
		InteractiveButtonsRectTransform = root.Find("InteractiveButtons")!.Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiButton LeftButton { get; private set; }
	
	public global::GameEngine.UiButton RightButton { get; private set; }
	
	public global::GameEngine.UiRect InteractiveButtonsRectTransform { get; private set; }
}
