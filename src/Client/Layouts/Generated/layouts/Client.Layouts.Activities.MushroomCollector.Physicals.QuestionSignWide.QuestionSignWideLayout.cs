///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignWide.QuestionSignWideLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignWide;

/// <summary>
/// Finds the Text child of a wide question sign and exposes its WorldText, using the same lookup as
/// QuestionSignNormalLayout but as a separate type with no shared base.
/// </summary>
public class QuestionSignWideLayout
{
	public QuestionSignWideLayout(global::GameEngine.SceneObject root)
	{
		Text = root.Require("Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText Text { get; private set; }
}
