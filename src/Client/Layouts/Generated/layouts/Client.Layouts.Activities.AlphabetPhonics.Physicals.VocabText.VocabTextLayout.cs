///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.Physicals.VocabText.VocabTextLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.Physicals.VocabText;

public class VocabTextLayout
{
	public VocabTextLayout(global::GameEngine.SceneObject root)
	{
		VocabTextAnimationEventTrigger = root.Get<global::AnimationEventTrigger>()!;
		FullTypeset = root.Find("Full")!.Get<global::GameEngine.WorldText>()!;
		PartialRectTransform = root.Find("Partial")!.Get<global::GameEngine.UiRect>()!;
		LetterLeftTypeset = root.Find("Partial/Left")!.Get<global::GameEngine.WorldText>()!;
		LetterMiddleTypeset = root.Find("Partial/Middle")!.Get<global::GameEngine.WorldText>()!;
		LetterRightTypeset = root.Find("Partial/Right")!.Get<global::GameEngine.WorldText>()!;
	}
	
	public global::AnimationEventTrigger VocabTextAnimationEventTrigger { get; private set; }
	
	public global::GameEngine.WorldText FullTypeset { get; private set; }
	
	public global::GameEngine.UiRect PartialRectTransform { get; private set; }
	
	public global::GameEngine.WorldText LetterLeftTypeset { get; private set; }
	
	public global::GameEngine.WorldText LetterMiddleTypeset { get; private set; }
	
	public global::GameEngine.WorldText LetterRightTypeset { get; private set; }
}
