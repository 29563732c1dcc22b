///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Firework.Physicals.Rocket.RocketLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Firework.Physicals.Rocket;

/// <summary>
/// Resolves the parts of a firework rocket: the rocket body, its burning wick and sparks, and the
/// badge with its board and text. Nearly everything sits under the "FireworkRocket" child, with
/// "Guide" beside it. Several objects appear twice, once as a scene object and once as a component
/// or transform, so callers can pick the form they need.
/// </summary>
public class RocketLayout
{
	public RocketLayout(global::GameEngine.SceneObject root)
	{
		FireworkRocket = root.Require("FireworkRocket");
		// The mesh renderer and animator are read from the FireworkRocket child, not from the root
		// passed to the constructor.
		MeshRenderer = root.Require("FireworkRocket").Get<global::GameEngine.MeshRenderer>()!;
		Animator = root.Require("FireworkRocket").Get<global::GameEngine.Animator>()!;
		// Object names such as "Burning wick" and "Flying off sparks" contain spaces, which have
		// to be kept in the paths.
		BurningWick = root.Require("FireworkRocket/Burning wick");
		Badge = root.Require("FireworkRocket/Badge");
		BadgeTransform = root.Require("FireworkRocket/Badge").Transform;
		Board = root.Require("FireworkRocket/Badge/Board");
		BoardTransform = root.Require("FireworkRocket/Badge/Board").Transform;
		// The collider is on Board, and PointAt is a child of that same Board, two levels below
		// the rocket body's Badge parent chain.
		BoardBoxCollider = root.Require("FireworkRocket/Badge/Board").Get<global::GameEngine.BoxCollider>()!;
		PointAt = root.Require("FireworkRocket/Badge/Board/PointAt");
		Text = root.Require("FireworkRocket/Badge/Text");
		// Text is the scene object and Typeset is the WorldText component on it; assign the
		// displayed string through Typeset.
		Typeset = root.Require("FireworkRocket/Badge/Text").Get<global::GameEngine.WorldText>()!;
		FlyingOffSparks = root.Require("FireworkRocket/Flying off sparks");
		// Guide is a direct child of the root, so it is not affected by switching FireworkRocket
		// off.
		Guide = root.Require("Guide");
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
