///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.StudentHeader.StudentHeaderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.StudentHeader;

/// <summary>
/// Exposes the connect button of a student header, found by the constructor as a direct child of
/// root, so root must be the header object itself and not the screen around it.
/// </summary>
public class StudentHeaderLayout
{
	public StudentHeaderLayout(global::GameEngine.SceneObject root)
	{
		ConnectButton = root.Require("ConnectButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton ConnectButton { get; private set; }
}
