///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.LibraryTab.LibraryTabLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.LibraryTab;

/// <summary>
/// Binds a library tab whose button and text are both components of the root object itself, so no
/// child lookup takes place.
/// </summary>
public class LibraryTabLayout
{
	public LibraryTabLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The text must sit on the same object as the button; a label on a child is not searched
		// for here.
		LibraryTabText = root.Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText LibraryTabText { get; private set; }
}
