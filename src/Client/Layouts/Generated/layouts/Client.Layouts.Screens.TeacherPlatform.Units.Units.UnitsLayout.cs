///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Units.Units.UnitsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Units.Units;

/// <summary>
/// Binds the units screen to typed properties: the scrolling list, the header texts and the parent
/// objects for icons and for the curriculum selector.
/// </summary>
public class UnitsLayout
{
	public UnitsLayout(global::GameEngine.SceneObject root)
	{
		ScrollView = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// This node lies inside the scroll view's viewport, so moving it in the hierarchy breaks
		// the path even if its own name stays the same.
		IconGroupParent = root.Require("Scroll View/Viewport/IconGroup");
		UnitTitle = root.Require("Header/Title/UnitTitle").Get<global::TeacherDashboardText>()!;
		// This is the text component on the Toggle node, not a toggle control.
		ToggleText = root.Require("Header/Title/Toggle").Get<global::TeacherDashboardText>()!;
		CurriculumSelectorParent = root.Require("CurriculumSelector");
	}
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollView { get; private set; }
	
	public global::GameEngine.SceneObject IconGroupParent { get; private set; }
	
	public global::TeacherDashboardText UnitTitle { get; private set; }
	
	public global::TeacherDashboardText ToggleText { get; private set; }
	
	public global::GameEngine.SceneObject CurriculumSelectorParent { get; private set; }
}
