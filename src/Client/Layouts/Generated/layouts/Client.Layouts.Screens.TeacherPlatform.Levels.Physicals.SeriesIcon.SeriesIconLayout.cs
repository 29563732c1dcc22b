///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Levels.Physicals.SeriesIcon.SeriesIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Levels.Physicals.SeriesIcon;

/// <summary>
/// Binds a series tile to typed properties, with the button on the root and the picture, lock and
/// title on direct children.
/// </summary>
public class SeriesIconLayout
{
	public SeriesIconLayout(global::GameEngine.SceneObject root)
	{
		SeriesIconButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		// The lock is exposed as an image component, whereas LevelIconLayout exposes its padlock
		// as a scene object, so code that toggles one will not fit the other unchanged.
		LockedIcon = root.Require("LockedIcon").Get<global::GameEngine.UiImage>()!;
		Title = root.Require("Title").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton SeriesIconButton { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiImage LockedIcon { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
}
