///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.Scenes.EmptySceneWithBG.EmptySceneWithBGLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.Scenes.EmptySceneWithBG;

/// <summary>
/// Finds the background image of a scene at construction, by locating the Canvas root and then its
/// SceneBG child.
/// </summary>
public class EmptySceneWithBGLayout
{
	public EmptySceneWithBGLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException if no root matches, so constructing the layout
		// requires all three named roots, even though the image comes from Canvas alone.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		SceneBGImage = root1.Require("SceneBG").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage SceneBGImage { get; private set; }
}
