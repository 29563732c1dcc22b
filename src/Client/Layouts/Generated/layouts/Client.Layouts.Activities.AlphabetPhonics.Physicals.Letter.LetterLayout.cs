///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.Physicals.Letter.LetterLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.Physicals.Letter;

/// <summary>
/// Resolves the upper and lower world text of a letter object once, in the constructor, so that
/// later code reads them from properties instead of searching by path.
/// </summary>
public class LetterLayout
{
	public LetterLayout(global::GameEngine.SceneObject root)
	{
		// The path starts below root, so the names and nesting of UpperParent and Upper must stay
		// in step with it.
		UpperTypeset = root.Require("UpperParent/Upper").Get<global::GameEngine.WorldText>()!;
		LowerTypeset = root.Require("LowerParent/Lower").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText UpperTypeset { get; private set; }
	
	public global::GameEngine.WorldText LowerTypeset { get; private set; }
}
