///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.PhonicsCheck.PhonicsCheckCard.PhonicsRevisionCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.PhonicsCheck.PhonicsCheckCard;

/// <summary>
/// Binds the button, image and two texts of a phonics card, resolved at construction from the root
/// and its named descendants.
/// </summary>
public class PhonicsRevisionCardLayout
{
	public PhonicsRevisionCardLayout(global::GameEngine.SceneObject root)
	{
		// The button is read from the root, so the card object itself must carry this component.
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		Word = root.Require("Word").Get<global::GameEngine.UiText>()!;
		// Grapheme is nested one level deeper than Word, so its path includes the container.
		Grapheme = root.Require("GraphemeContainer/Grapheme").Get<global::GameEngine.UiText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiText Word { get; private set; }
	
	public global::GameEngine.UiText Grapheme { get; private set; }
}
