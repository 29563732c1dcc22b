///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.ItemSlot.ItemSlotLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.ItemSlot;

/// <summary>
/// Exposes the parts of a single item slot: the components on the slot's own object, its
/// decorations, and the price tag with its icons. The constructor receives the slot object as root
/// and resolves it all once, so each slot needs a layout instance of its own. Choosing what is
/// shown, such as the veil, price or lock, is left to the caller.
/// </summary>
public class ItemSlotLayout
{
	public ItemSlotLayout(global::GameEngine.SceneObject root)
	{
		// The first four lookups read components from root itself, without a path, so root has to
		// be the slot object and not a container around it.
		ItemSlotImage = root.Get<global::GameEngine.UiImage>()!;
		Toggle = root.Get<global::GameEngine.UiToggle>()!;
		Animator = root.Get<global::GameEngine.Animator>()!;
		Sound = root.Get<global::Client.FMOD.WorldUISound>()!;
		// Outline1 is kept both as an object and, on the next line, as its UiImage.
		Outline1 = root.Require("Outline1");
		OutlineImage = root.Require("Outline1").Get<global::GameEngine.UiImage>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		Shine = root.Require("Shine");
		Veil = root.Require("Veil");
		PriceTag = root.Require("PriceTag");
		// Background image and outline are two components of the same Bg object, so they belong
		// together visually.
		PriceTagBgImage = root.Require("PriceTag/Bg").Get<global::GameEngine.UiImage>()!;
		PriceTagBgOutline = root.Require("PriceTag/Bg").Get<global::GameEngine.UiOutline>()!;
		PriceTagPaper = root.Require("PriceTag/Paper");
		PriceText = root.Require("PriceTag/Price").Get<global::GameEngine.UiText>()!;
		// The points and lock icons are separate siblings under PriceTag. Each is exposed only as
		// its UiImage.
		PointsIconImage = root.Require("PriceTag/PointsIcon").Get<global::GameEngine.UiImage>()!;
		LockIconImage = root.Require("PriceTag/LockIcon").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage ItemSlotImage { get; private set; }
	
	public global::GameEngine.UiToggle Toggle { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::Client.FMOD.WorldUISound Sound { get; private set; }
	
	public global::GameEngine.SceneObject Outline1 { get; private set; }
	
	public global::GameEngine.UiImage OutlineImage { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.SceneObject Shine { get; private set; }
	
	public global::GameEngine.SceneObject Veil { get; private set; }
	
	public global::GameEngine.SceneObject PriceTag { get; private set; }
	
	public global::GameEngine.UiImage PriceTagBgImage { get; private set; }
	
	public global::GameEngine.UiOutline PriceTagBgOutline { get; private set; }
	
	public global::GameEngine.SceneObject PriceTagPaper { get; private set; }
	
	public global::GameEngine.UiText PriceText { get; private set; }
	
	public global::GameEngine.UiImage PointsIconImage { get; private set; }
	
	public global::GameEngine.UiImage LockIconImage { get; private set; }
}
