///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.RaceToFind.Physicals.RaceToFindCard.RaceToFindCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.RaceToFind.Physicals.RaceToFindCard;

public class RaceToFindCardLayout
{
	public RaceToFindCardLayout(global::GameEngine.SceneObject root)
	{
		Background = root.Find("CardBackground")!.Get<global::GameEngine.SpriteDrawer>()!;
		Image = root.Find("CardImage")!.Get<global::GameEngine.SpriteDrawer>()!;
	}
	
	public global::GameEngine.SpriteDrawer Background { get; private set; }
	
	public global::GameEngine.SpriteDrawer Image { get; private set; }
}
