///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook2.Physicals.SpreadThumb.SpreadThumbLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook2.Physicals.SpreadThumb;

/// <summary>
/// Binds one spread thumbnail: the button on the root object, the preview image in a child, and the
/// page number text nested inside a ribbon.
/// </summary>
public class SpreadThumbLayout
{
	public SpreadThumbLayout(global::GameEngine.SceneObject root)
	{
		SpreadThumbButton = root.Get<global::GameEngine.UiButton>()!;
		SpreadPreviewImage = root.Require("SpreadPreview").Get<global::GameEngine.UiImage>()!;
		// The slash makes this a path: "PageNumber" is sought inside "PageNumberRibbon", so moving
		// the text out of the ribbon means changing this string.
		PageNumberText = root.Require("PageNumberRibbon/PageNumber").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiButton SpreadThumbButton { get; private set; }
	
	public global::GameEngine.UiImage SpreadPreviewImage { get; private set; }
	
	public global::TeacherDashboardText PageNumberText { get; private set; }
}
