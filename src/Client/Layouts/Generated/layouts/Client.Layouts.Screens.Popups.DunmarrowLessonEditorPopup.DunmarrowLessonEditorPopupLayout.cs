///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.DunmarrowLessonEditorPopup.DunmarrowLessonEditorPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.DunmarrowLessonEditorPopup;

/// <summary>
/// Keeps nothing from the root passed to its constructor, so creating one neither searches the
/// popup's hierarchy nor gives access to its widgets.
/// </summary>
public class DunmarrowLessonEditorPopupLayout
{
	public DunmarrowLessonEditorPopupLayout(global::GameEngine.SceneObject root)
	{
	}
}
