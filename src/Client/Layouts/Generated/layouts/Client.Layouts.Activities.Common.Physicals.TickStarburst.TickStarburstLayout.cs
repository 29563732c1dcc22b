///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.Physicals.TickStarburst.TickStarburstLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.Physicals.TickStarburst;

/// <summary>
/// Takes the Body2D from the root's child named Tick at construction and keeps it for callers, so
/// the child's name and its component must match what the constructor asks for.
/// </summary>
public class TickStarburstLayout
{
	public TickStarburstLayout(global::GameEngine.SceneObject root)
	{
		TickRigidbody2D = root.Require("Tick").Get<global::GameEngine.Body2D>()!;
	}
	
	public global::GameEngine.Body2D TickRigidbody2D { get; private set; }
}
