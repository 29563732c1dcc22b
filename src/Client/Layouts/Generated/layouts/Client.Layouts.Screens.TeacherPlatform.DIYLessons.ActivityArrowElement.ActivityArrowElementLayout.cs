///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityArrowElement.ActivityArrowElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityArrowElement;

public class ActivityArrowElementLayout
{
	public ActivityArrowElementLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		RootEventTrigger = root.Require("Root").Get<global::GameEngine.PointerTriggers>()!;
		Button = root.Require("Root").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LeftArrowIconSceneObject = root.Require("Root/ArrowIcon");
		ArrowIconImage = root.Require("Root/ArrowIcon").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.PointerTriggers RootEventTrigger { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.SceneObject LeftArrowIconSceneObject { get; private set; }
	
	public global::GameEngine.UiImage ArrowIconImage { get; private set; }
}
