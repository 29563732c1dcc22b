///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UI.DictaphoneButton.DictaphoneButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UI.DictaphoneButton;

/// <summary>
/// Holds the button and pointer-trigger components of a single object. Both are read from the root
/// itself with no child lookup, so the layout must be built from the object that carries them, not
/// from a parent.
/// </summary>
public class DictaphoneButtonLayout
{
	public DictaphoneButtonLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::GameEngine.UiButton>()!;
		EventTrigger = root.Get<global::GameEngine.PointerTriggers>()!;
	}
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.PointerTriggers EventTrigger { get; private set; }
}
