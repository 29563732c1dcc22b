///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Firework.UIs.FireworkGameHud.FireworkGameHudLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Firework.UIs.FireworkGameHud;

/// <summary>
/// Binds a firework game HUD: the animator on its root, the accumulation object and the icon inside
/// it.
/// </summary>
public class FireworkGameHudLayout
{
	public FireworkGameHudLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		FireworkAccumulation = root.Require("FireworkAccumulation");
		// FireworkIcon is nested in FireworkAccumulation, so renaming that parent breaks both
		// lookups, and anything done to the parent also involves the icon.
		FireworkIcon = root.Require("FireworkAccumulation/FireworkIcon");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject FireworkAccumulation { get; private set; }
	
	public global::GameEngine.SceneObject FireworkIcon { get; private set; }
}
