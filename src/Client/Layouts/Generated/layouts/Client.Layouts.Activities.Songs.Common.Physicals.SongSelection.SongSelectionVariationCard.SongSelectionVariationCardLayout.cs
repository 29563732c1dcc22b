///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelectionVariationCard.SongSelectionVariationCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelectionVariationCard;

/// <summary>
/// Binds one song variation card at construction, exposing its SongInfo object along with that
/// object's rect and animator, and the picture, name, button and frame below it. Callers use these
/// to fill, animate and select the card.
/// </summary>
public class SongSelectionVariationCardLayout
{
	public SongSelectionVariationCardLayout(global::GameEngine.SceneObject root)
	{
		SongInfoSceneObject = root.Require("SongInfo");
		// Unlike SongSelectionCardLayout, which takes the root's rect, this takes the rect of
		// SongInfo, so changes to it leave the root's own rect alone.
		SongInfoRectTransform = root.Require("SongInfo").Get<global::GameEngine.UiRect>()!;
		// The animator also sits on SongInfo, so it must be there and not on the card root.
		SongInfoAnimator = root.Require("SongInfo").Get<global::GameEngine.Animator>()!;
		SongImage = root.Require("SongInfo/SongImage").Get<global::GameEngine.UiImage>()!;
		SongNameText = root.Require("SongInfo/SongName").Get<global::GameEngine.UiText>()!;
		SongSelectionButton = root.Require("SongInfo/SongSelectionButton").Get<global::GameEngine.UiButton>()!;
		FrameImage = root.Require("SongInfo/FrameImage").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.SceneObject SongInfoSceneObject { get; private set; }
	
	public global::GameEngine.UiRect SongInfoRectTransform { get; private set; }
	
	public global::GameEngine.Animator SongInfoAnimator { get; private set; }
	
	public global::GameEngine.UiImage SongImage { get; private set; }
	
	public global::GameEngine.UiText SongNameText { get; private set; }
	
	public global::GameEngine.UiButton SongSelectionButton { get; private set; }
	
	public global::GameEngine.UiImage FrameImage { get; private set; }
}
