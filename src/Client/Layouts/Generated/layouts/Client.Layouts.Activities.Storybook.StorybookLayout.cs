///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook.StorybookLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook;

/// <summary>
/// Exposes the two text components found under "LeftText" and "RightText", looked up once when the
/// layout is constructed.
/// </summary>
public class StorybookLayout
{
	public StorybookLayout(global::GameEngine.SceneObject root)
	{
		// Lookup is by object name relative to root, so both names must match the object
		// hierarchy.
		LeftText = root.Require("LeftText").Get<global::GameEngine.UiText>()!;
		RightText = root.Require("RightText").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiText LeftText { get; private set; }
	
	public global::GameEngine.UiText RightText { get; private set; }
}
