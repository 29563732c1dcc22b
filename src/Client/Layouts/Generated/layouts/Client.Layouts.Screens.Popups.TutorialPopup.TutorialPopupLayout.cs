///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.TutorialPopup.TutorialPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.TutorialPopup;

/// <summary>
/// Stores nothing and looks nothing up; the root parameter is accepted but unused, leaving the
/// instance without state.
/// </summary>
public class TutorialPopupLayout
{
	public TutorialPopupLayout(global::GameEngine.SceneObject root)
	{
	}
}
