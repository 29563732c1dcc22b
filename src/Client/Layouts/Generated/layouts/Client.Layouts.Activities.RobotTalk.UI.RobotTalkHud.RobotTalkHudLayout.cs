///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud.RobotTalkHudLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.RobotTalk.UI.RobotTalkHud;

public class RobotTalkHudLayout
{
	public RobotTalkHudLayout(global::GameEngine.SceneObject root)
	{
		HeartAccumulation = root.Find("HeartAccumulation")!;
		HeartIcon = root.Find("HeartAccumulation/HeartIcon")!;
		MicrophoneButtonRectTransform = root.Find("MicrophoneButton")!.Get<global::GameEngine.UiRect>()!;
		ActiveMicrophoneRectTransform = root.Find("ActiveMicrophone")!.Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.SceneObject HeartAccumulation { get; private set; }
	
	public global::GameEngine.SceneObject HeartIcon { get; private set; }
	
	public global::GameEngine.UiRect MicrophoneButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiRect ActiveMicrophoneRectTransform { get; private set; }
}
