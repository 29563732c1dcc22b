///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud.RobotTalkHudLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud;

/// <summary>
/// Resolves the heart display and two microphone-related rects of a HUD at construction, for other
/// code to read afterwards.
/// </summary>
public class RobotTalkHudLayout
{
	public RobotTalkHudLayout(global::GameEngine.SceneObject root)
	{
		HeartAccumulation = root.Require("HeartAccumulation");
		// The path starts at root again, not at the HeartAccumulation object just stored, so
		// renaming that parent affects both lookups.
		HeartIcon = root.Require("HeartAccumulation/HeartIcon");
		// Only the rect is exposed here; a button component is not.
		MicrophoneButtonRectTransform = root.Require("MicrophoneButton").Get<global::GameEngine.UiRect>()!;
		ActiveMicrophoneRectTransform = root.Require("ActiveMicrophone").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.SceneObject HeartAccumulation { get; private set; }
	
	public global::GameEngine.SceneObject HeartIcon { get; private set; }
	
	public global::GameEngine.UiRect MicrophoneButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiRect ActiveMicrophoneRectTransform { get; private set; }
}
