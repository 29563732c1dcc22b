///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook.Misc.StorybookHud.StorybookHudLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook.Misc.StorybookHud;

/// <summary>
/// Finds the "TeacherPlatformBackground" object under the given root and exposes its picture
/// component.
/// </summary>
public class StorybookHudLayout
{
	public StorybookHudLayout(global::GameEngine.SceneObject root)
	{
		// The ! only silences the compiler's null warning; if Get returned null, the property
		// would hold null.
		TeacherPlatformBackground = root.Require("TeacherPlatformBackground").Get<global::GameEngine.UiPicture>()!;
	}
	
	public global::GameEngine.UiPicture TeacherPlatformBackground { get; private set; }
}
