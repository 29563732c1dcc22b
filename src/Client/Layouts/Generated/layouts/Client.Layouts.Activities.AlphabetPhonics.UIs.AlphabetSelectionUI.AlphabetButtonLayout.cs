///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI.AlphabetButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;

/// <summary>
/// Binds the toggle and the label of one alphabet button when constructed, so that the code using
/// the button depends on properties and not on object paths.
/// </summary>
public class AlphabetButtonLayout
{
	public AlphabetButtonLayout(global::GameEngine.SceneObject root)
	{
		// The toggle is on the root object and the label on its child Text, so the two need
		// different lookups.
		AlphabetButtonToggle = root.Get<global::GameEngine.UiToggle>()!;
		TextTypesetLabel = root.Require("Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiToggle AlphabetButtonToggle { get; private set; }
	
	public global::GameEngine.UiText TextTypesetLabel { get; private set; }
}
