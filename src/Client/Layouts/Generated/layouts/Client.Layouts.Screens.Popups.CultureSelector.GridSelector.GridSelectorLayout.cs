///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.CultureSelector.GridSelector.GridSelectorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.CultureSelector.GridSelector;

/// <summary>
/// Holds no state: the constructor ignores its root argument, so a grid's child nodes must be
/// reached by some other route.
/// </summary>
public class GridSelectorLayout
{
	public GridSelectorLayout(global::GameEngine.SceneObject root)
	{
	}
}
