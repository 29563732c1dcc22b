///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.NPCPrompt.NPCPromptLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.NPCPrompt;

/// <summary>
/// Resolves the nodes of a prompt that has a topic picture and two buttons, all of them below a
/// single ButtonLayout child. The constructor does every lookup from root, so the object is fully
/// populated once it returns.
/// </summary>
public class NPCPromptLayout
{
	public NPCPromptLayout(global::GameEngine.SceneObject root)
	{
		ButtonLayout = root.Require("ButtonLayout");
		ButtonLayoutRectTransform = root.Require("ButtonLayout").Get<global::GameEngine.UiRect>()!;
		// Topic is the outer node, while the picture sits two levels further down, under
		// Topic/Window. Moving or renaming Window therefore affects TopicPicture but not Topic.
		Topic = root.Require("ButtonLayout/Topic");
		TopicPicture = root.Require("ButtonLayout/Topic/Window/Picture").Get<global::GameEngine.UiPicture>()!;
		CrossButton = root.Require("ButtonLayout/CrossButton").Get<global::GameEngine.UiButton>()!;
		TickButton = root.Require("ButtonLayout/TickButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject ButtonLayout { get; private set; }
	
	public global::GameEngine.UiRect ButtonLayoutRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject Topic { get; private set; }
	
	public global::GameEngine.UiPicture TopicPicture { get; private set; }
	
	public global::GameEngine.UiButton CrossButton { get; private set; }
	
	public global::GameEngine.UiButton TickButton { get; private set; }
}
