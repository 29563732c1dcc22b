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
		JiggleRectTransform = root.Find("Root")!.Get<global::GameEngine.UiRect>()!;
		RootImage = root.Find("Root")!.Get<global::GameEngine.UiImage>()!;
		RootButton = root.Find("Root")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EventTrigger = root.Find("Root")!.Get<global::GameEngine.PointerTriggers>()!;
		ActivityText = root.Find("Root/ActivityText")!.Get<global::TeacherDashboardText>()!;
		DurationText = root.Find("Root/DurationText")!.Get<global::TeacherDashboardText>()!;
		UnitText = root.Find("Root/UnitText")!.Get<global::TeacherDashboardText>()!;
		DeleteButton = root.Find("Root/DeleteButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoButton = root.Find("Root/InfoButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ActivityIconImage = root.Find("Root/ActivityIcon")!.Get<global::GameEngine.UiImage>()!;
		NavigationButtonText = root.Find("Root/NavigationButtonText")!.Get<global::TeacherDashboardText>()!;
		DarkenSceneObject = root.Find("Root/Darken")!;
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
