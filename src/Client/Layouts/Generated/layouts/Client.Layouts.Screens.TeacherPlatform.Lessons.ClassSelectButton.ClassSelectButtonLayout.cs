///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.ClassSelectButton.ClassSelectButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.ClassSelectButton;

/// <summary>
/// Binds a class selection button to typed properties, taking the layout element and the button
/// from the root itself and the label from its child named Text.
/// </summary>
public class ClassSelectButtonLayout
{
	public ClassSelectButtonLayout(global::GameEngine.SceneObject root)
	{
		// Both components must sit on the root object; the ! only silences the nullable warning
		// and tests nothing at run time.
		LayoutElement = root.Get<global::LayoutGroupElement>()!;
		ClassSelectButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::LayoutGroupElement LayoutElement { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ClassSelectButton { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
