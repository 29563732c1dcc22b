///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.InGameMenu.InGameMenuLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.InGameMenu;

/// <summary>
/// Collects the controls of a menu from one root object, so that code using the menu works with
/// typed properties instead of path strings. The constructor resolves each path from root, and the
/// private setters keep outside code from replacing the results.
/// </summary>
public class InGameMenuLayout
{
	public InGameMenuLayout(global::GameEngine.SceneObject root)
	{
		FadeImage = root.Require("Fade").Get<global::GameEngine.UiImage>()!;
		CloseMenuButton = root.Require("Menu/BackgroundImage/CloseMenuButton").Get<global::GameEngine.UiButton>()!;
		RestartActivityButton = root.Require("Menu/BackgroundImage/RestartActivityButton").Get<global::GameEngine.UiButton>()!;
		// The same path is resolved twice, once for the scene object and once for its button, so
		// both properties refer to one node.
		QuitActivityButtonSceneObject = root.Require("Menu/BackgroundImage/QuitActivityButton");
		QuitActivityButton = root.Require("Menu/BackgroundImage/QuitActivityButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage FadeImage { get; private set; }
	
	public global::GameEngine.UiButton CloseMenuButton { get; private set; }
	
	public global::GameEngine.UiButton RestartActivityButton { get; private set; }
	
	public global::GameEngine.SceneObject QuitActivityButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiButton QuitActivityButton { get; private set; }
}
