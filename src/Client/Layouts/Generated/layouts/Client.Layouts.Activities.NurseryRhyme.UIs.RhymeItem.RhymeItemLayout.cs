///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.NurseryRhyme.UIs.RhymeItem.RhymeItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.NurseryRhyme.UIs.RhymeItem;

/// <summary>
/// Binds one selectable rhyme entry: its toggle and its label, both resolved when the layout is
/// constructed.
/// </summary>
public class RhymeItemLayout
{
	public RhymeItemLayout(global::GameEngine.SceneObject root)
	{
		// The toggle must be on the root itself, whereas the label is on a child named Text.
		RhymeItemToggle = root.Get<global::GameEngine.UiToggle>()!;
		TextTypesetLabel = root.Require("Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiToggle RhymeItemToggle { get; private set; }
	
	public global::GameEngine.UiText TextTypesetLabel { get; private set; }
}
