///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.RewardSticker.Sticker.StickerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.RewardSticker.Sticker;

/// <summary>
/// Binds a reward sticker to typed properties: the rect, animator and animation event trigger on
/// its root, and the two pictures below it.
/// </summary>
public class StickerLayout
{
	public StickerLayout(global::GameEngine.SceneObject root)
	{
		// These first three components share the root object, so the animator and the event
		// trigger sit on the same node.
		StickerRectTransform = root.Get<global::GameEngine.UiRect>()!;
		StickerAnimator = root.Get<global::GameEngine.Animator>()!;
		StickerAnimationEventTrigger = root.Get<global::AnimationEventTrigger>()!;
		// The shadow and the sprite are separate pictures, so an image set on one does not appear
		// on the other.
		SpriteShadowRawImage = root.Require("SpriteShadow").Get<global::GameEngine.UiPicture>()!;
		SpriteRawImage = root.Require("Sprite").Get<global::GameEngine.UiPicture>()!;
	}
	
	public global::GameEngine.UiRect StickerRectTransform { get; private set; }
	
	public global::GameEngine.Animator StickerAnimator { get; private set; }
	
	public global::AnimationEventTrigger StickerAnimationEventTrigger { get; private set; }
	
	public global::GameEngine.UiPicture SpriteShadowRawImage { get; private set; }
	
	public global::GameEngine.UiPicture SpriteRawImage { get; private set; }
}
