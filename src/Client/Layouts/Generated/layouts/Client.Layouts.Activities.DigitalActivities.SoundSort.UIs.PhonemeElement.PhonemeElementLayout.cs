///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeElement.PhonemeElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeElement;

/// <summary>
/// Resolves the rectangle and sprite renderer of a phoneme element from its root object, once, at
/// construction.
/// </summary>
public class PhonemeElementLayout
{
	public PhonemeElementLayout(global::GameEngine.SceneObject root)
	{
		PhonemeElementRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The string "SpriteRenderer" is the name of an object under the root, while the type
		// argument selects the component on it; only the string changes if that object is renamed.
		SpriteRenderer = root.Require("SpriteRenderer").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.UiRect PhonemeElementRectTransform { get; private set; }
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
}
