///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignNormal.AnswerSignNormalLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignNormal;

/// <summary>
/// Resolves the text and the tutorial anchor of a sign at construction, with the text being a
/// WorldText component, not the UiText used by screen layouts.
/// </summary>
public class AnswerSignNormalLayout
{
	public AnswerSignNormalLayout(global::GameEngine.SceneObject root)
	{
		Text = root.Require("Text").Get<global::GameEngine.WorldText>()!;
		// The property name differs from the child name; the lookup depends on TutorialCenter.
		TutorialPosition = root.Require("TutorialCenter");
	}
	
	public global::GameEngine.WorldText Text { get; private set; }
	
	public global::GameEngine.SceneObject TutorialPosition { get; private set; }
}
