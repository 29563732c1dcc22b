///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.CultureSelector.GridSelectorButton.GridSelectorButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.CultureSelector.GridSelectorButton;

/// <summary>
/// Performs no lookups on the root it is given, so an instance carries no button or label reference
/// for callers to read.
/// </summary>
public class GridSelectorButtonLayout
{
	public GridSelectorButtonLayout(global::GameEngine.SceneObject root)
	{
	}
}
