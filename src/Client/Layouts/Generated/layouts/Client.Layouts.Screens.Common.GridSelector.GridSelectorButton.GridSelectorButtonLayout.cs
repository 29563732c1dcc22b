///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.GridSelector.GridSelectorButton.GridSelectorButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.GridSelector.GridSelectorButton;

/// <summary>
/// Binds the parts of one selector button: two components on the root object and one on each of two
/// named children, all resolved once during construction.
/// </summary>
public class GridSelectorButtonLayout
{
	public GridSelectorButtonLayout(global::GameEngine.SceneObject root)
	{
		// Root and its "Image" child each have a UiImage; this is the root's, and the child's goes
		// to Image.
		OutlineImage = root.Get<global::GameEngine.UiImage>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage OutlineImage { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
