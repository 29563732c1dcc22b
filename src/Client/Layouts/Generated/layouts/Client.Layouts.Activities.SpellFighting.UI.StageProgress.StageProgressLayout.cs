///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.StageProgress.StageProgressLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.StageProgress;

/// <summary>
/// Binds the background rectangle of the stage progress display and the main panel nested in it at
/// "Bg/MainPanel"; renaming "Bg" affects both lookups, as the second path runs through it.
/// </summary>
public class StageProgressLayout
{
	public StageProgressLayout(global::GameEngine.SceneObject root)
	{
		BgRect = root.Require("Bg").Get<global::GameEngine.UiRect>()!;
		MainPanelRect = root.Require("Bg/MainPanel").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect BgRect { get; private set; }
	
	public global::GameEngine.UiRect MainPanelRect { get; private set; }
}
