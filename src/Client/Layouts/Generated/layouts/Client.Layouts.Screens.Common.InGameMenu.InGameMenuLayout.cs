///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.InGameMenu.InGameMenuLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.InGameMenu;

public class InGameMenuLayout
{
	public InGameMenuLayout(global::GameEngine.SceneObject root)
	{
		FadeImage = root.Find("Fade")!.Get<global::GameEngine.UiImage>()!;
		CloseMenuButton = root.Find("Menu/BackgroundImage/CloseMenuButton")!.Get<global::GameEngine.UiButton>()!;
		RestartActivityButton = root.Find("Menu/BackgroundImage/RestartActivityButton")!.Get<global::GameEngine.UiButton>()!;
		QuitActivityButtonSceneObject = root.Find("Menu/BackgroundImage/QuitActivityButton")!;
		QuitActivityButton = root.Find("Menu/BackgroundImage/QuitActivityButton")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage FadeImage { get; private set; }
	
	public global::GameEngine.UiButton CloseMenuButton { get; private set; }
	
	public global::GameEngine.UiButton RestartActivityButton { get; private set; }
	
	public global::GameEngine.SceneObject QuitActivityButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiButton QuitActivityButton { get; private set; }
}
