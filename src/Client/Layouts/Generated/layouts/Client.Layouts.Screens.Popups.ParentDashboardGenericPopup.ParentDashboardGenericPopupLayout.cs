///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.ParentDashboardGenericPopup.ParentDashboardGenericPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.ParentDashboardGenericPopup;

/// <summary>
/// Binds a single-button message popup whose parts all sit under a Background node. Besides the
/// text and button it exposes the rects of the background and of the main text, so callers can read
/// or change their size and position.
/// </summary>
public class ParentDashboardGenericPopupLayout
{
	public ParentDashboardGenericPopupLayout(global::GameEngine.SceneObject root)
	{
		BackgroundRectTransform = root.Require("Background").Get<global::GameEngine.UiRect>()!;
		// Same node as MessageText on the next line: one property gives its rect, the other its
		// text component, so both components must be on MainText.
		MainTextRectTransform = root.Require("Background/MainText").Get<global::GameEngine.UiRect>()!;
		MessageText = root.Require("Background/MainText").Get<global::TeacherDashboardText>()!;
		OkButton = root.Require("Background/Button").Get<global::GameEngine.UiButton>()!;
		ButtonText = root.Require("Background/Button/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiRect BackgroundRectTransform { get; private set; }
	
	public global::GameEngine.UiRect MainTextRectTransform { get; private set; }
	
	public global::TeacherDashboardText MessageText { get; private set; }
	
	public global::GameEngine.UiButton OkButton { get; private set; }
	
	public global::TeacherDashboardText ButtonText { get; private set; }
}
