///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.StorybookButton.StorybookButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.StorybookButton;

/// <summary>
/// Pairs a button with its title image for callers to use.
/// </summary>
public class StorybookButtonLayout
{
	public StorybookButtonLayout(global::GameEngine.SceneObject root)
	{
		// Get runs on the root itself, so the object passed in must be the node carrying the
		// button, not a container around it.
		StorybookButton = root.Get<global::GameEngine.UiButton>()!;
		StorybookTitleImage = root.Require("StorybookTitleImage").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiButton StorybookButton { get; private set; }
	
	public global::GameEngine.UiImage StorybookTitleImage { get; private set; }
}
