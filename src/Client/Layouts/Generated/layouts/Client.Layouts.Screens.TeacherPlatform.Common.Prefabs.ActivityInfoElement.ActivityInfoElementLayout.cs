///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoElement.ActivityInfoElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoElement;

public class ActivityInfoElementLayout
{
	public ActivityInfoElementLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		JiggleRectTransform = root.Require("Root").Get<global::GameEngine.UiRect>()!;
		RootImage = root.Require("Root").Get<global::GameEngine.UiImage>()!;
		RootButton = root.Require("Root").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EventTrigger = root.Require("Root").Get<global::GameEngine.PointerTriggers>()!;
		ActivityText = root.Require("Root/ActivityText").Get<global::TeacherDashboardText>()!;
		DurationText = root.Require("Root/DurationText").Get<global::TeacherDashboardText>()!;
		UnitText = root.Require("Root/UnitText").Get<global::TeacherDashboardText>()!;
		DeleteButton = root.Require("Root/DeleteButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoButton = root.Require("Root/InfoButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ActivityIconImage = root.Require("Root/ActivityIcon").Get<global::GameEngine.UiImage>()!;
		NavigationButtonText = root.Require("Root/NavigationButtonText").Get<global::TeacherDashboardText>()!;
		DarkenSceneObject = root.Require("Root/Darken");
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.UiRect JiggleRectTransform { get; private set; }
	
	public global::GameEngine.UiImage RootImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton RootButton { get; private set; }
	
	public global::GameEngine.PointerTriggers EventTrigger { get; private set; }
	
	public global::TeacherDashboardText ActivityText { get; private set; }
	
	public global::TeacherDashboardText DurationText { get; private set; }
	
	public global::TeacherDashboardText UnitText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeleteButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton InfoButton { get; private set; }
	
	public global::GameEngine.UiImage ActivityIconImage { get; private set; }
	
	public global::TeacherDashboardText NavigationButtonText { get; private set; }
	
	public global::GameEngine.SceneObject DarkenSceneObject { get; private set; }
}
