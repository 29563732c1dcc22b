///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Home.Home.HomeLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Home.Home;

/// <summary>
/// Provides the logo, welcome text and four navigation buttons of the teacher home screen. The
/// constructor finds them as direct children of root, so placing one inside a new container in the
/// scene changes its path and must be matched here. No button is wired or hidden at this point; a
/// caller does that through the properties.
/// </summary>
public class HomeLayout
{
	public HomeLayout(global::GameEngine.SceneObject root)
	{
		LogoImage = root.Require("Logo").Get<global::GameEngine.UiImage>()!;
		WelcomeText = root.Require("WelcomeText").Get<global::TeacherDashboardText>()!;
		// The buttons are stored without their captions, so code that needs to change a caption
		// has to find that text itself.
		DunmarrowLessonsButton = root.Require("DunmarrowLessonsButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CreateALessonButton = root.Require("CreateALessonButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MyLessonsButton = root.Require("MyLessonsButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		AdminButton = root.Require("AdminButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::TeacherDashboardText WelcomeText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DunmarrowLessonsButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CreateALessonButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton MyLessonsButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton AdminButton { get; private set; }
}
