///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.GridSelector.GridSelector.GridSelectorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.GridSelector.GridSelector;

/// <summary>
/// Gives typed access to two components that sit together on one scene object, its rectangle and
/// its grid, both fetched once in the constructor.
/// </summary>
public class GridSelectorLayout
{
	public GridSelectorLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The grid comes from root itself, so this object must carry both components.
		GridLayoutGroup = root.Get<global::GameEngine.UiGrid>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.UiGrid GridLayoutGroup { get; private set; }
}
