///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Levels.CurriculumSelection.CurriculumSelectionLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Levels.CurriculumSelection;

/// <summary>
/// Binds the curriculum selection panel, which offers three choices laid out under
/// HorizontalLayout, each a button with a text nested inside it. The constructor stores the root as
/// well, so a caller can act on the panel as a whole through the same object as its parts. No
/// choice is recorded here; callers attach their own handling to the buttons.
/// </summary>
public class CurriculumSelectionLayout
{
	public CurriculumSelectionLayout(global::GameEngine.SceneObject root)
	{
		// This is the same reference that was passed in, not a lookup, so it works whatever the
		// root is named.
		CurriculumSelectionSceneObject = root;
		CurriculumCompleteTeacherDashboardButton = root.Require("HorizontalLayout/CurriculumComplete").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The text path runs through its button's node, so renaming a button breaks two lookups.
		CurriculumCompleteDetailText = root.Require("HorizontalLayout/CurriculumComplete/CurriculumCompleteDetailText").Get<global::TeacherDashboardText>()!;
		CurriculumBasicTeacherDashboardButton = root.Require("HorizontalLayout/CurriculumBasic").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CurriculumBasicDetailText = root.Require("HorizontalLayout/CurriculumBasic/CurriculumBasicDetailText").Get<global::TeacherDashboardText>()!;
		CurriculumBookSeriesTeacherDashboardButton = root.Require("HorizontalLayout/CurriculumBookSeries").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// This node and property omit the word Detail found in the other two, so the pattern
		// cannot be copied blindly.
		CurriculumBookSeriesText = root.Require("HorizontalLayout/CurriculumBookSeries/CurriculumBookSeriesText").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject CurriculumSelectionSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CurriculumCompleteTeacherDashboardButton { get; private set; }
	
	public global::TeacherDashboardText CurriculumCompleteDetailText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CurriculumBasicTeacherDashboardButton { get; private set; }
	
	public global::TeacherDashboardText CurriculumBasicDetailText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CurriculumBookSeriesTeacherDashboardButton { get; private set; }
	
	public global::TeacherDashboardText CurriculumBookSeriesText { get; private set; }
}
