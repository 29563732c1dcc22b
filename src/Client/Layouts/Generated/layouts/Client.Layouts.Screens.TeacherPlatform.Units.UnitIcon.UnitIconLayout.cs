///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Units.UnitIcon.UnitIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Units.UnitIcon;

/// <summary>
/// Binds one tile of the units screen to typed properties. The tile holds two groups of content,
/// one for a unit and one for a series, plus a locked icon and a new badge beside them. The
/// constructor resolves everything once, and callers then work through the properties.
/// </summary>
public class UnitIconLayout
{
	public UnitIconLayout(global::GameEngine.SceneObject root)
	{
		// The outline image and the main button both sit on the root, so the object passed in must
		// carry both components.
		Outline = root.Get<global::GameEngine.UiImage>()!;
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UnitSceneObject = root.Require("UnitObjects");
		UnitIcon = root.Require("UnitObjects/Image").Get<global::GameEngine.UiImage>()!;
		LearningElementsText = root.Require("UnitObjects/LearningElementsText").Get<global::TeacherDashboardText>()!;
		TitleText = root.Require("UnitObjects/Title").Get<global::TeacherDashboardText>()!;
		// The property and the node have different names: the lessons label is the node called
		// ActivitiesText.
		LessonsText = root.Require("UnitObjects/ActivitiesText").Get<global::TeacherDashboardText>()!;
		SeriesSceneObject = root.Require("SeriesObjects");
		// The series image and button are components of the SeriesObjects node itself, so the
		// three Series properties all concern one node.
		SeriesImage = root.Require("SeriesObjects").Get<global::GameEngine.UiImage>()!;
		SeriesButton = root.Require("SeriesObjects").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LockedIcon = root.Require("LockedIcon");
		NewBadgeSceneObject = root.Require("NewBadge");
	}
	
	public global::GameEngine.UiImage Outline { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.SceneObject UnitSceneObject { get; private set; }
	
	public global::GameEngine.UiImage UnitIcon { get; private set; }
	
	public global::TeacherDashboardText LearningElementsText { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::TeacherDashboardText LessonsText { get; private set; }
	
	public global::GameEngine.SceneObject SeriesSceneObject { get; private set; }
	
	public global::GameEngine.UiImage SeriesImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SeriesButton { get; private set; }
	
	public global::GameEngine.SceneObject LockedIcon { get; private set; }
	
	public global::GameEngine.SceneObject NewBadgeSceneObject { get; private set; }
}
