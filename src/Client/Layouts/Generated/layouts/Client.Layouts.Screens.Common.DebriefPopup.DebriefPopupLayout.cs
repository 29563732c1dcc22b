///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.DebriefPopup.DebriefPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.DebriefPopup;

/// <summary>
/// Takes a root SceneObject but looks nothing up and keeps no reference, so an instance carries no
/// widgets or state.
/// </summary>
public class DebriefPopupLayout
{
	public DebriefPopupLayout(global::GameEngine.SceneObject root)
	{
	}
}
