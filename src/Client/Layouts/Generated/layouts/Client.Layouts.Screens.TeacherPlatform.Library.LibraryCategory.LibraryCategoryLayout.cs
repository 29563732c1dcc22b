///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.LibraryCategory.LibraryCategoryLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.LibraryCategory;

/// <summary>
/// Binds one library category entry to typed properties. The whole entry is the button, since that
/// component is read from the root, while the icon and name are children found by name.
/// </summary>
public class LibraryCategoryLayout
{
	public LibraryCategoryLayout(global::GameEngine.SceneObject root)
	{
		// Root must be the object that carries the button component, not a wrapper around it.
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CategoryIcon = root.Require("CategoryIcon").Get<global::GameEngine.UiImage>()!;
		CategoryName = root.Require("CategoryName").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiImage CategoryIcon { get; private set; }
	
	public global::TeacherDashboardText CategoryName { get; private set; }
}
