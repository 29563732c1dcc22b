///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.StickerBook.StickerBook.StickerBookLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.StickerBook.StickerBook;

/// <summary>
/// Binds a sticker book: the page area with its decals, corners and sticker parents, the page-turn
/// buttons, and a tray with its own content and scroll buttons. Everything is resolved once in the
/// constructor, and the page logic belongs to the code that holds the instance. The page parts lie
/// under RenderTextureCanvas, while the buttons and the tray are outside it.
/// </summary>
public class StickerBookLayout
{
	public StickerBookLayout(global::GameEngine.SceneObject root)
	{
		CloseButton = root.Require("CloseButton").Get<global::GameEngine.UiButton>()!;
		// Root of the page parts below, so acting on this node affects them but not the close,
		// page or tray controls.
		RenderTextureCanvas = root.Require("RenderTextureCanvas");
		MainPageParent = root.Require("RenderTextureCanvas/MainPage").Get<global::GameEngine.UiRect>()!;
		PageDecals = root.Require("RenderTextureCanvas/MainPage/Decals").Get<global::GameEngine.UiImage>()!;
		// Locked stickers and ordinary stickers have separate parent rects that are siblings, so a
		// sticker changing state may need reparenting by the caller.
		LockedStickerParent = root.Require("RenderTextureCanvas/LockedStickers").Get<global::GameEngine.UiRect>()!;
		StickerParent = root.Require("RenderTextureCanvas/Stickers").Get<global::GameEngine.UiRect>()!;
		PageCornerRightImage = root.Require("RenderTextureCanvas/PageCornerRight").Get<global::GameEngine.UiImage>()!;
		PageCornerLeftImage = root.Require("RenderTextureCanvas/PageCornerLeft").Get<global::GameEngine.UiImage>()!;
		// Exposed as a rect only; no bounds are enforced here, so any limit on sticker positions
		// has to be applied by the caller.
		StickerSafeRect = root.Require("RenderTextureCanvas/StickerSafeRect").Get<global::GameEngine.UiRect>()!;
		NextPageButton = root.Require("NextPageButton").Get<global::GameEngine.UiButton>()!;
		PreviousPageButton = root.Require("PreviousPageButton").Get<global::GameEngine.UiButton>()!;
		TraySceneObject = root.Require("Tray");
		// TrayContent is read three times, for the node, its rect and its row layout, so all three
		// properties describe one object.
		TrayContentSceneObject = root.Require("Tray/TrayContent");
		TrayContentRectTransform = root.Require("Tray/TrayContent").Get<global::GameEngine.UiRect>()!;
		TrayContentHorizontalLayoutGroup = root.Require("Tray/TrayContent").Get<global::GameEngine.UiRow>()!;
		// These buttons sit beside TrayContent rather than inside it, so clearing the content's
		// children leaves them in place.
		TrayLeftButton = root.Require("Tray/TrayLeft").Get<global::GameEngine.UiButton>()!;
		TrayRightButton = root.Require("Tray/TrayRight").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiButton CloseButton { get; private set; }
	
	public global::GameEngine.SceneObject RenderTextureCanvas { get; private set; }
	
	public global::GameEngine.UiRect MainPageParent { get; private set; }
	
	public global::GameEngine.UiImage PageDecals { get; private set; }
	
	public global::GameEngine.UiRect LockedStickerParent { get; private set; }
	
	public global::GameEngine.UiRect StickerParent { get; private set; }
	
	public global::GameEngine.UiImage PageCornerRightImage { get; private set; }
	
	public global::GameEngine.UiImage PageCornerLeftImage { get; private set; }
	
	public global::GameEngine.UiRect StickerSafeRect { get; private set; }
	
	public global::GameEngine.UiButton NextPageButton { get; private set; }
	
	public global::GameEngine.UiButton PreviousPageButton { get; private set; }
	
	public global::GameEngine.SceneObject TraySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TrayContentSceneObject { get; private set; }
	
	public global::GameEngine.UiRect TrayContentRectTransform { get; private set; }
	
	public global::GameEngine.UiRow TrayContentHorizontalLayoutGroup { get; private set; }
	
	public global::GameEngine.UiButton TrayLeftButton { get; private set; }
	
	public global::GameEngine.UiButton TrayRightButton { get; private set; }
}
