///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.Internals.TimeSetter.TimeSetterLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.Internals.TimeSetter;

/// <summary>
/// Exposes a duration label with its previous and next buttons, plus the root's own rectangle. It
/// holds no duration value and no step size: callers must keep the current value, react to the
/// buttons and write the text themselves.
/// </summary>
public class TimeSetterLayout
{
	public TimeSetterLayout(global::GameEngine.SceneObject root)
	{
		TimeSetterRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The label and both buttons are direct children of the root, so wrapping them in a new
		// group would require longer paths here.
		DurationText = root.Require("DurationText").Get<global::TeacherDashboardText>()!;
		PreviousButton = root.Require("PreviousButton").Get<global::GameEngine.UiButton>()!;
		NextButton = root.Require("NextButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiRect TimeSetterRectTransform { get; private set; }
	
	public global::TeacherDashboardText DurationText { get; private set; }
	
	public global::GameEngine.UiButton PreviousButton { get; private set; }
	
	public global::GameEngine.UiButton NextButton { get; private set; }
}
