///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.SaveLessonPopup.SaveLessonPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.SaveLessonPopup;

/// <summary>
/// Gives access to the title, description and two buttons of the save lesson popup. The constructor
/// looks them up below the popup's root, and the properties then stay fixed because their setters
/// are private and used nowhere else.
/// </summary>
public class SaveLessonPopupLayout
{
	public SaveLessonPopupLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Require("Title").Get<global::TeacherDashboardText>()!;
		Description = root.Require("DescriptionText").Get<global::TeacherDashboardText>()!;
		// Both buttons share the parent BottomPanel/ButtonHolder, and their captions are children
		// named Text. Renaming a button therefore breaks two paths, its own and its caption's, for
		// example CancelButton and CancelButton/Text.
		CancelButton = root.Require("BottomPanel/ButtonHolder/CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelText = root.Require("BottomPanel/ButtonHolder/CancelButton/Text").Get<global::TeacherDashboardText>()!;
		ChangeButton = root.Require("BottomPanel/ButtonHolder/ChangeButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ChangeText = root.Require("BottomPanel/ButtonHolder/ChangeButton/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Description { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ChangeButton { get; private set; }
	
	public global::TeacherDashboardText ChangeText { get; private set; }
}
