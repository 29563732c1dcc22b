///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.RollCall.UIs.StudentCard.StudentCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.RollCall.UIs.StudentCard;

/// <summary>
/// Binds the visible parts of one student card at construction, so that the code holding it can set
/// the photo and both names, handle the button and control the flag.
/// </summary>
public class StudentCardLayout
{
	public StudentCardLayout(global::GameEngine.SceneObject root)
	{
		// The image and button both belong to the root, making this image the card's own and
		// distinct from the photo.
		StudentCardImage = root.Get<global::GameEngine.UiImage>()!;
		StudentCardButton = root.Get<global::GameEngine.UiButton>()!;
		// Photo is reached through its PhotoMask parent, so removing the mask object breaks this
		// path.
		PhotoImage = root.Require("PhotoMask/Photo").Get<global::GameEngine.UiImage>()!;
		ChineseNameText = root.Require("Info/ChineseName").Get<global::GameEngine.UiText>()!;
		EnglishNameText = root.Require("Info/EnglishName").Get<global::GameEngine.UiText>()!;
		FlagSceneObject = root.Require("Flag");
	}
	
	public global::GameEngine.UiImage StudentCardImage { get; private set; }
	
	public global::GameEngine.UiButton StudentCardButton { get; private set; }
	
	public global::GameEngine.UiImage PhotoImage { get; private set; }
	
	public global::GameEngine.UiText ChineseNameText { get; private set; }
	
	public global::GameEngine.UiText EnglishNameText { get; private set; }
	
	public global::GameEngine.SceneObject FlagSceneObject { get; private set; }
}
