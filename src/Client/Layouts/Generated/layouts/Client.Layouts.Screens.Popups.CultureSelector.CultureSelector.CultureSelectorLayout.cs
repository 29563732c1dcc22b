///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.CultureSelector.CultureSelector.CultureSelectorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.CultureSelector.CultureSelector;

/// <summary>
/// Binds a selector popup that has two separate holder nodes plus cancel and confirm buttons under
/// one vertical layout. The holders are exposed as bare nodes, and nothing is placed in them here.
/// </summary>
public class CultureSelectorLayout
{
	public CultureSelectorLayout(global::GameEngine.SceneObject root)
	{
		// Taken from the root itself rather than a child, so the root must carry a UiButton; this
		// is a different button from CancelButton below.
		CloseButton = root.Get<global::GameEngine.UiButton>()!;
		// The node is named after the UI language, the next one after the curriculum language;
		// swapping the two paths would still compile.
		CultureButtonHolder = root.Require("VerticalLayout/UILanguageGridSelectorParent");
		CurriculumButtonHolder = root.Require("VerticalLayout/CurriculumLanguageGridSelectorParent");
		CancelButton = root.Require("VerticalLayout/Buttons/CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ConfirmButton = root.Require("VerticalLayout/Buttons/ConfirmButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiButton CloseButton { get; private set; }
	
	public global::GameEngine.SceneObject CultureButtonHolder { get; private set; }
	
	public global::GameEngine.SceneObject CurriculumButtonHolder { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConfirmButton { get; private set; }
}
