///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.CultureSelector.CultureButton.CultureButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.CultureSelector.CultureButton;

/// <summary>
/// Accepts a root scene object without using it; there are no properties, so an instance offers
/// callers nothing to bind to.
/// </summary>
public class CultureButtonLayout
{
	public CultureButtonLayout(global::GameEngine.SceneObject root)
	{
	}
}
