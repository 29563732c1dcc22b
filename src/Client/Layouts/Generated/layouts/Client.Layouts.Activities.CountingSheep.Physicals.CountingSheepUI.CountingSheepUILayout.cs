///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.CountingSheep.Physicals.CountingSheepUI.CountingSheepUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.CountingSheep.Physicals.CountingSheepUI;

/// <summary>
/// Resolves the header and the play-again control of the game's interface at construction. Each is
/// exposed both as a scene object and through the component a caller works with: the header's text,
/// found two levels down on the board, and the button, found on the PlayAgain object itself.
/// </summary>
public class CountingSheepUILayout
{
	public CountingSheepUILayout(global::GameEngine.SceneObject root)
	{
		Header = root.Require("Header");
		HeaderText = root.Require("Header/Board/HeaderText").Get<global::GameEngine.UiText>()!;
		PlayAgainSceneObject = root.Require("PlayAgain");
		PlayAgainButton = root.Require("PlayAgain").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject Header { get; private set; }
	
	public global::GameEngine.UiText HeaderText { get; private set; }
	
	public global::GameEngine.SceneObject PlayAgainSceneObject { get; private set; }
	
	public global::GameEngine.UiButton PlayAgainButton { get; private set; }
}
