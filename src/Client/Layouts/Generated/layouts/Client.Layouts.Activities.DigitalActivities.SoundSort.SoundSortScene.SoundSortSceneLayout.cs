///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SoundSort.SoundSortScene.SoundSortSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SoundSort.SoundSortScene;

/// <summary>
/// Exposes the sound sorting scene's background image and grid centre rectangle. The constructor
/// finds four roots by name, then reads the image below the canvas and the rectangle from the grid
/// centre itself.
/// </summary>
public class SoundSortSceneLayout
{
	public SoundSortSceneLayout(global::GameEngine.Scene scene)
	{
		// Each of the four names must match a root, or First throws InvalidOperationException and
		// no instance is created.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "GridCenter");
		SceneBGImage = root1.Require("SceneBG").Get<global::GameEngine.UiImage>()!;
		GridCenterRectTransform = root3.Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiImage SceneBGImage { get; private set; }
	
	public global::GameEngine.UiRect GridCenterRectTransform { get; private set; }
}
