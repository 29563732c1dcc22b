///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.ConnectionIndicator.ConnectionIndicator.ConnectionIndicatorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.ConnectionIndicator.ConnectionIndicator;

/// <summary>
/// Exposes the Animator of the connection indicator. It is taken from the Image child and not from
/// root, so root must be the parent of that image.
/// </summary>
public class ConnectionIndicatorLayout
{
	public ConnectionIndicatorLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Require("Image").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
}
