///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UI.MicrophoneButton.MicrophoneButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UI.MicrophoneButton;

/// <summary>
/// Gathers the animator, button and animation-event trigger that sit together on one object, all
/// read from the root with no child path. The trigger's type lives in the global namespace, unlike
/// the engine types, and shares its name with the property.
/// </summary>
public class MicrophoneButtonLayout
{
	public MicrophoneButtonLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
		AnimationEventTrigger = root.Get<global::AnimationEventTrigger>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::AnimationEventTrigger AnimationEventTrigger { get; private set; }
}
