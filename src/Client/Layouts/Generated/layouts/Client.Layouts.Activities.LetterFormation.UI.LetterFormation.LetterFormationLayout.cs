///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LetterFormation.UI.LetterFormation.LetterFormationLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LetterFormation.UI.LetterFormation;

/// <summary>
/// Exposes the title text of the letter formation UI, found through the Title child of the root, so
/// that other code can set it without a lookup of its own.
/// </summary>
public class LetterFormationLayout
{
	public LetterFormationLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Require("Title").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiText Title { get; private set; }
}
