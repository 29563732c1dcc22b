///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.Phonics.PhonicsItem.PhonicsItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.Phonics.PhonicsItem;

/// <summary>
/// Exposes the text component of one phonics item, read from the root itself, so the text must not
/// be moved down to a child.
/// </summary>
public class PhonicsItemLayout
{
	public PhonicsItemLayout(global::GameEngine.SceneObject root)
	{
		Text = root.Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiText Text { get; private set; }
}
