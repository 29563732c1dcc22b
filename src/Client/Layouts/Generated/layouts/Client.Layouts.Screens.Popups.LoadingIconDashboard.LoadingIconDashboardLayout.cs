///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.LoadingIconDashboard.LoadingIconDashboardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.LoadingIconDashboard;

/// <summary>
/// Exposes the back image, fill image and text of a loading indicator; it only finds them, and
/// progress is not computed or drawn here.
/// </summary>
public class LoadingIconDashboardLayout
{
	public LoadingIconDashboardLayout(global::GameEngine.SceneObject root)
	{
		LogoBackImage = root.Require("LogoBack").Get<global::GameEngine.UiImage>()!;
		// LogoFill is nested inside LogoBack, so moving or scaling the back image's node carries
		// the fill with it.
		Fill = root.Require("LogoBack/LogoFill").Get<global::GameEngine.UiImage>()!;
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage LogoBackImage { get; private set; }
	
	public global::GameEngine.UiImage Fill { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
