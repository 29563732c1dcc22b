///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud.MicrophoneButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud;

/// <summary>
/// Exposes the animator and button of a microphone control, both read from the root itself, so the
/// object passed in must be the control and not its parent.
/// </summary>
public class MicrophoneButtonLayout
{
	public MicrophoneButtonLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
}
