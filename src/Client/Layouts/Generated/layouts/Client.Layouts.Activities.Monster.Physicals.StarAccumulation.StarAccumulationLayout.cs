///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.StarAccumulation.StarAccumulationLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.StarAccumulation;

/// <summary>
/// Finds the StarIcon child of the given root at construction and holds it as a whole scene object,
/// so callers can reach it without repeating the name.
/// </summary>
public class StarAccumulationLayout
{
	public StarAccumulationLayout(global::GameEngine.SceneObject root)
	{
		StarIcon = root.Require("StarIcon");
	}
	
	public global::GameEngine.SceneObject StarIcon { get; private set; }
}
