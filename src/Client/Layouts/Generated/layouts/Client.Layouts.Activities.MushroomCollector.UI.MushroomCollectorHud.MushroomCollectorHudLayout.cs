///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud.MushroomCollectorHudLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud;

/// <summary>
/// Resolves the HUD's animator and three position objects, then offers the positions both by name
/// and as an ordered list for code that works by index.
/// </summary>
public class MushroomCollectorHudLayout
{
	public MushroomCollectorHudLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		Position03 = root.Require("Position03");
		Position02 = root.Require("Position02");
		Position01 = root.Require("Position01");
		// Built last because it copies the references already stored above; moved earlier, it
		// would hold nulls. Index 0 is Position01 and index 2 is Position03, although the lookups
		// run in reverse.
		Positions = [Position01, Position02, Position03];
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject Position03 { get; private set; }
	
	public global::GameEngine.SceneObject Position02 { get; private set; }
	
	public global::GameEngine.SceneObject Position01 { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.SceneObject> Positions { get; private set; }
}
