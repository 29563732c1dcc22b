///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.PlaceholderInfoItem.PlaceholderInfoItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.PlaceholderInfoItem;

/// <summary>
/// Exposes the rectangle of a placeholder info item, which the constructor reads from the root
/// object itself, so there is no child path to maintain but root must carry the UiRect.
/// </summary>
public class PlaceholderInfoItemLayout
{
	public PlaceholderInfoItemLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
}
