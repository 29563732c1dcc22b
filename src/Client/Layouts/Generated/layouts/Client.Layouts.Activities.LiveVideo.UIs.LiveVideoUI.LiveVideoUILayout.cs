///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LiveVideo.UIs.LiveVideoUI.LiveVideoUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LiveVideo.UIs.LiveVideoUI;

/// <summary>
/// Binds the video screen and the loading indicator of a live video UI, so that playback code can
/// reach both without lookups.
/// </summary>
public class LiveVideoUILayout
{
	public LiveVideoUILayout(global::GameEngine.SceneObject root)
	{
		// Screen carries both the picture and the video player, so it is looked up once for each
		// component.
		ScreenRawImage = root.Require("Screen").Get<global::GameEngine.UiPicture>()!;
		ScreenVideoPlayer = root.Require("Screen").Get<global::GameEngine.VideoPlayer>()!;
		// The parent is kept as an object, while the ellipsis below it is kept as its text
		// component.
		LoadingParent = root.Require("Loading");
		LoadingEllipsis = root.Require("Loading/LoadingEllipsis").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiPicture ScreenRawImage { get; private set; }
	
	public global::GameEngine.VideoPlayer ScreenVideoPlayer { get; private set; }
	
	public global::GameEngine.SceneObject LoadingParent { get; private set; }
	
	public global::TeacherDashboardText LoadingEllipsis { get; private set; }
}
