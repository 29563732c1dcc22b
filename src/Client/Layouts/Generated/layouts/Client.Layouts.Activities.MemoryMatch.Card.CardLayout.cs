///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MemoryMatch.Card.CardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MemoryMatch.Card;

/// <summary>
/// Binds the parts of one memory card: the card object with its transform and collider, and two
/// child groups for its back and front. Each side has a parent object as well as typed references
/// to the renderers and text inside it, so calling code can treat a side as a whole or change a
/// single part. Which side is showing is not tracked here.
/// </summary>
public class CardLayout
{
	public CardLayout(global::GameEngine.SceneObject root)
	{
		CardSceneObject = root;
		CardTransform = root.Transform;
		// The collider is taken from the card root, not from a side, so both sides share it.
		Collider = root.Get<global::GameEngine.BoxCollider2D>()!;
		CardBackParent = root.Require("CardBack");
		BackBG = root.Require("CardBack/BackBG").Get<global::GameEngine.SpriteRenderer>()!;
		IdentifierIcon = root.Require("CardBack/IdentifierIcon").Get<global::GameEngine.SpriteRenderer>()!;
		CardFrontParent = root.Require("CardFront");
		FrontBG = root.Require("CardFront/FrontBG").Get<global::GameEngine.SpriteRenderer>()!;
		// The rect and the text are two components of the same ContentText object, so resizing and
		// writing act on one element.
		ContentTextRectTransform = root.Require("CardFront/ContentText").Get<global::GameEngine.UiRect>()!;
		ContentText = root.Require("CardFront/ContentText").Get<global::GameEngine.WorldText>()!;
		ContentIcon = root.Require("CardFront/ContentIcon").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SceneObject CardSceneObject { get; private set; }
	
	public global::GameEngine.Transform CardTransform { get; private set; }
	
	public global::GameEngine.BoxCollider2D Collider { get; private set; }
	
	public global::GameEngine.SceneObject CardBackParent { get; private set; }
	
	public global::GameEngine.SpriteRenderer BackBG { get; private set; }
	
	public global::GameEngine.SpriteRenderer IdentifierIcon { get; private set; }
	
	public global::GameEngine.SceneObject CardFrontParent { get; private set; }
	
	public global::GameEngine.SpriteRenderer FrontBG { get; private set; }
	
	public global::GameEngine.UiRect ContentTextRectTransform { get; private set; }
	
	public global::GameEngine.WorldText ContentText { get; private set; }
	
	public global::GameEngine.SpriteRenderer ContentIcon { get; private set; }
}
