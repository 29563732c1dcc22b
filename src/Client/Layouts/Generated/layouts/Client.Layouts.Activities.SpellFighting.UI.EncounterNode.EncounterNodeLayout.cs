///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.EncounterNode.EncounterNodeLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.EncounterNode;

/// <summary>
/// Holds the two children of an encounter node, "Normal" and "Done", as whole scene objects; the
/// constructor only finds them and leaves their visibility as the prefab set it.
/// </summary>
public class EncounterNodeLayout
{
	public EncounterNodeLayout(global::GameEngine.SceneObject root)
	{
		Normal = root.Require("Normal");
		Done = root.Require("Done");
	}
	
	public global::GameEngine.SceneObject Normal { get; private set; }
	
	public global::GameEngine.SceneObject Done { get; private set; }
}
