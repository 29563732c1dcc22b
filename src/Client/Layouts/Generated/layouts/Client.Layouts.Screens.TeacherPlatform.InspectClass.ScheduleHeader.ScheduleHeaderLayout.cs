///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduleHeader.ScheduleHeaderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduleHeader;

/// <summary>
/// Exposes the title text of a schedule header, read by the constructor from the child named Text,
/// so the scene name differs from the property name Title.
/// </summary>
public class ScheduleHeaderLayout
{
	public ScheduleHeaderLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
}
