///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.SignHeader.SignHeaderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.SignHeader;

/// <summary>
/// Binds the parts of a sign header to typed properties, so that code using it need not know the
/// object paths. The constructor does the whole lookup, taking the button and animator from the
/// root itself and the rest from named descendants.
/// </summary>
public class SignHeaderLayout
{
	public SignHeaderLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::GameEngine.UiButton>()!;
		Animator = root.Get<global::GameEngine.Animator>()!;
		WhiteSceneObject = root.Require("White");
		PictureImage = root.Require("Picture").Get<global::GameEngine.UiImage>()!;
		Text = root.Require("Text").Get<global::GameEngine.UiText>()!;
		// The slash walks down the hierarchy, so HelperPanel must stay under Phonics for this path
		// to match.
		HelperPanel = root.Require("Phonics/HelperPanel");
		// PhonicsContent is looked up twice because its rect and its image are separate components
		// on one object.
		PhonicsContentRectTransform = root.Require("Phonics/PhonicsContent").Get<global::GameEngine.UiRect>()!;
		PhonicsContentImage = root.Require("Phonics/PhonicsContent").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject WhiteSceneObject { get; private set; }
	
	public global::GameEngine.UiImage PictureImage { get; private set; }
	
	public global::GameEngine.UiText Text { get; private set; }
	
	public global::GameEngine.SceneObject HelperPanel { get; private set; }
	
	public global::GameEngine.UiRect PhonicsContentRectTransform { get; private set; }
	
	public global::GameEngine.UiImage PhonicsContentImage { get; private set; }
}
