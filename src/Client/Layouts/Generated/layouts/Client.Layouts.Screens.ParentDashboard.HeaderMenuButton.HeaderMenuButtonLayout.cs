///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.HeaderMenuButton.HeaderMenuButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.HeaderMenuButton;

/// <summary>
/// Exposes the pieces of one header menu button. Its rectangle, button and image are all components
/// of the root object, and the label alone comes from a child, so the root passed in must be the
/// button object itself and not a container around it.
/// </summary>
public class HeaderMenuButtonLayout
{
	public HeaderMenuButtonLayout(global::GameEngine.SceneObject root)
	{
		HeaderMenuButtonRectTransform = root.Get<global::GameEngine.UiRect>()!;
		HeaderMenuButton = root.Get<global::GameEngine.UiButton>()!;
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
		// Read from the root, not from a child called Image, so this is the picture on the button
		// object itself.
		Image = root.Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiRect HeaderMenuButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiButton HeaderMenuButton { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
}
