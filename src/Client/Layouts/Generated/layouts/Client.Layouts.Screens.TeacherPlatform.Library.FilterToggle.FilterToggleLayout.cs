///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.FilterToggle.FilterToggleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.FilterToggle;

/// <summary>
/// Gives typed access to one filter toggle, taking the toggle and layout element from the root and
/// the label from its "Text" child.
/// </summary>
public class FilterToggleLayout
{
	public FilterToggleLayout(global::GameEngine.SceneObject root)
	{
		// Read from root itself, so the object passed in must carry both this component and the
		// UiLayoutElement.
		Toggle = root.Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		LayoutElement = root.Get<global::GameEngine.UiLayoutElement>()!;
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::Client.UiExtensions.TeacherDashboardToggle Toggle { get; private set; }
	
	public global::GameEngine.UiLayoutElement LayoutElement { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
