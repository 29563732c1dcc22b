///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Firework.Physicals.Rocket.RocketLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Firework.Physicals.Rocket;

public class RocketLayout
{
	public RocketLayout(global::GameEngine.SceneObject root)
	{
		FireworkRocket = root.Find("FireworkRocket")!;
		MeshRenderer = root.Find("FireworkRocket")!.Get<global::GameEngine.MeshRenderer>()!;
		Animator = root.Find("FireworkRocket")!.Get<global::GameEngine.Animator>()!;
		BurningWick = root.Find("FireworkRocket/Burning wick")!;
		Badge = root.Find("FireworkRocket/Badge")!;
		BadgeTransform = root.Find("FireworkRocket/Badge")!.Transform;
		Board = root.Find("FireworkRocket/Badge/Board")!;
		BoardTransform = root.Find("FireworkRocket/Badge/Board")!.Transform;
		BoardBoxCollider = root.Find("FireworkRocket/Badge/Board")!.Get<global::GameEngine.BoxCollider>()!;
		PointAt = root.Find("FireworkRocket/Badge/Board/PointAt")!;
		Text = root.Find("FireworkRocket/Badge/Text")!;
		Typeset = root.Find("FireworkRocket/Badge/Text")!.Get<global::GameEngine.WorldText>()!;
		FlyingOffSparks = root.Find("FireworkRocket/Flying off sparks")!;
		Guide = root.Find("Guide")!;
	}
	
	public global::GameEngine.SceneObject FireworkRocket { get; private set; }
	
	public global::GameEngine.MeshRenderer MeshRenderer { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject BurningWick { get; private set; }
	
	public global::GameEngine.SceneObject Badge { get; private set; }
	
	public global::GameEngine.Transform BadgeTransform { get; private set; }
	
	public global::GameEngine.SceneObject Board { get; private set; }
	
	public global::GameEngine.Transform BoardTransform { get; private set; }
	
	public global::GameEngine.BoxCollider BoardBoxCollider { get; private set; }
	
	public global::GameEngine.SceneObject PointAt { get; private set; }
	
	public global::GameEngine.SceneObject Text { get; private set; }
	
	public global::GameEngine.WorldText Typeset { get; private set; }
	
	public global::GameEngine.SceneObject FlyingOffSparks { get; private set; }
	
	public global::GameEngine.SceneObject Guide { get; private set; }
}
