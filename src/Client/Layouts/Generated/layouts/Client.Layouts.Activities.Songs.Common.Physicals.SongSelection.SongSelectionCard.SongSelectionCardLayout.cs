///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelectionCard.SongSelectionCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelectionCard;

/// <summary>
/// Binds one song card: its own rect plus the picture, name, button and frame used to present and
/// select a song. These are resolved at construction, and the card holds no song data itself.
/// </summary>
public class SongSelectionCardLayout
{
	public SongSelectionCardLayout(global::GameEngine.SceneObject root)
	{
		// The rect is that of the card root, so moving or resizing it affects the card and not
		// just its SongInfo child.
		SongSelectionCardRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// SongInfo is a required step in the path for the image, name, button and frame alike.
		SongImageImage = root.Require("SongInfo/SongImage").Get<global::GameEngine.UiImage>()!;
		SongNameTypesetLabel = root.Require("SongInfo/SongName").Get<global::GameEngine.UiText>()!;
		SongSelectionButtonButton = root.Require("SongInfo/SongSelectionButton").Get<global::GameEngine.UiButton>()!;
		FrameImage = root.Require("SongInfo/FrameImage").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiRect SongSelectionCardRectTransform { get; private set; }
	
	public global::GameEngine.UiImage SongImageImage { get; private set; }
	
	public global::GameEngine.UiText SongNameTypesetLabel { get; private set; }
	
	public global::GameEngine.UiButton SongSelectionButtonButton { get; private set; }
	
	public global::GameEngine.UiImage FrameImage { get; private set; }
}
