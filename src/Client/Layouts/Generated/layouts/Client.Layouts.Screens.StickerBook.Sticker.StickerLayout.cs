///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.StickerBook.Sticker.StickerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.StickerBook.Sticker;

/// <summary>
/// Exposes a sticker's picture and its shadow as two separate UiPicture components.
/// </summary>
public class StickerLayout
{
	public StickerLayout(global::GameEngine.SceneObject root)
	{
		// The shadow is its own node beside Sprite, so changing the picture on one leaves the
		// other as it was; callers must update both.
		Shadow = root.Require("SpriteShadow").Get<global::GameEngine.UiPicture>()!;
		Image = root.Require("Sprite").Get<global::GameEngine.UiPicture>()!;
	}
	
	public global::GameEngine.UiPicture Shadow { get; private set; }
	
	public global::GameEngine.UiPicture Image { get; private set; }
}
