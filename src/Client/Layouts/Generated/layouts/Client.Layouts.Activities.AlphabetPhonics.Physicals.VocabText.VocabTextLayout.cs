///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.Physicals.VocabText.VocabTextLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.Physicals.VocabText;

/// <summary>
/// Gathers the parts of a vocabulary text object in its constructor: one text under Full, and three
/// texts under Partial for the left, middle and right pieces. Callers work with the properties and
/// need no paths.
/// </summary>
public class VocabTextLayout
{
	public VocabTextLayout(global::GameEngine.SceneObject root)
	{
		// This component is taken from root itself, hence no path.
		VocabTextAnimationEventTrigger = root.Get<global::AnimationEventTrigger>()!;
		FullTypeset = root.Require("Full").Get<global::GameEngine.WorldText>()!;
		// Partial is the parent of the three piece texts, so moving or renaming it affects the
		// three lookups below as well as this one.
		PartialRectTransform = root.Require("Partial").Get<global::GameEngine.UiRect>()!;
		LetterLeftTypeset = root.Require("Partial/Left").Get<global::GameEngine.WorldText>()!;
		LetterMiddleTypeset = root.Require("Partial/Middle").Get<global::GameEngine.WorldText>()!;
		LetterRightTypeset = root.Require("Partial/Right").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::AnimationEventTrigger VocabTextAnimationEventTrigger { get; private set; }
	
	public global::GameEngine.WorldText FullTypeset { get; private set; }
	
	public global::GameEngine.UiRect PartialRectTransform { get; private set; }
	
	public global::GameEngine.WorldText LetterLeftTypeset { get; private set; }
	
	public global::GameEngine.WorldText LetterMiddleTypeset { get; private set; }
	
	public global::GameEngine.WorldText LetterRightTypeset { get; private set; }
}
