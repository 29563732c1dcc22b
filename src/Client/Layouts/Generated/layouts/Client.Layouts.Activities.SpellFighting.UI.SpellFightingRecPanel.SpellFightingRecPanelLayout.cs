///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.SpellFightingRecPanel.SpellFightingRecPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.SpellFightingRecPanel;

/// <summary>
/// Binds the rectangles of the recording panel's two microphone children, the button and the active
/// state. Only rectangles are fetched, so code that needs a click handler or image must get it from
/// elsewhere.
/// </summary>
public class SpellFightingRecPanelLayout
{
	public SpellFightingRecPanelLayout(global::GameEngine.SceneObject root)
	{
		MicrophoneButtonRectTransform = root.Require("MicrophoneButton").Get<global::GameEngine.UiRect>()!;
		ActiveMicrophoneRectTransform = root.Require("ActiveMicrophone").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect MicrophoneButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiRect ActiveMicrophoneRectTransform { get; private set; }
}
