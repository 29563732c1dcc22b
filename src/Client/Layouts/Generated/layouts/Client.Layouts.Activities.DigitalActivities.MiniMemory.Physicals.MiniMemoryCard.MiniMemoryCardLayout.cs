///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.MiniMemory.Physicals.MiniMemoryCard.MiniMemoryCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.MiniMemory.Physicals.MiniMemoryCard;

public class MiniMemoryCardLayout
{
	public MiniMemoryCardLayout(global::GameEngine.SceneObject root)
	{
		Background = root.Find("Card")!.Get<global::GameEngine.SpriteDrawer>()!;
		Image = root.Find("Card/CardImage")!.Get<global::GameEngine.SpriteDrawer>()!;
		BackImage = root.Find("Card/CardBack")!.Get<global::GameEngine.SpriteDrawer>()!;
	}
	
	public global::GameEngine.SpriteDrawer Background { get; private set; }
	
	public global::GameEngine.SpriteDrawer Image { get; private set; }
	
	public global::GameEngine.SpriteDrawer BackImage { get; private set; }
}
