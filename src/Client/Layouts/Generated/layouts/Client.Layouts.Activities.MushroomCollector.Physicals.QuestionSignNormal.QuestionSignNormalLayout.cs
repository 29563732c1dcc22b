///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignNormal.QuestionSignNormalLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignNormal;

/// <summary>
/// Finds the Text child of a question sign once and exposes its WorldText component, so callers can
/// set the wording without knowing the sign's hierarchy or repeating the lookup.
/// </summary>
public class QuestionSignNormalLayout
{
	public QuestionSignNormalLayout(global::GameEngine.SceneObject root)
	{
		Text = root.Require("Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText Text { get; private set; }
}
