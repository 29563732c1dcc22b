///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.SetAgeGroupPopup.SetAgeGroupPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.SetAgeGroupPopup;

/// <summary>
/// Exposes the OK button of the age group popup, which the constructor finds as a direct child of
/// root; what a click does is up to the code that reads OKButton.
/// </summary>
public class SetAgeGroupPopupLayout
{
	public SetAgeGroupPopupLayout(global::GameEngine.SceneObject root)
	{
		OKButton = root.Require("OKButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton OKButton { get; private set; }
}
