///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.UIs.NavigationUI.NavigationUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.UIs.NavigationUI;

/// <summary>
/// Binds the previous and next buttons below Container when constructed. Each is exposed twice, as
/// the scene object and as the button component on it, so that callers can reach either without
/// another lookup.
/// </summary>
public class NavigationUILayout
{
	public NavigationUILayout(global::GameEngine.SceneObject root)
	{
		// Require yields the object itself, which is kept here; the next line repeats the path to
		// get the button component from it.
		PrevButtonSceneObject = root.Require("Container/PrevButton");
		PrevButtonButton = root.Require("Container/PrevButton").Get<global::GameEngine.UiButton>()!;
		NextButtonSceneObject = root.Require("Container/NextButton");
		NextButtonButton = root.Require("Container/NextButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject PrevButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiButton PrevButtonButton { get; private set; }
	
	public global::GameEngine.SceneObject NextButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiButton NextButtonButton { get; private set; }
}
