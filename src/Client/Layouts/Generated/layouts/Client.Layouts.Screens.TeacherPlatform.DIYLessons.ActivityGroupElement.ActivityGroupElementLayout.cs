///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityGroupElement.ActivityGroupElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityGroupElement;

public class ActivityGroupElementLayout
{
	public ActivityGroupElementLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		TitleText = root.Require("TitleContainer/Title").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
}
