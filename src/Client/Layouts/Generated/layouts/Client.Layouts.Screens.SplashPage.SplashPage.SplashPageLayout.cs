///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SplashPage.SplashPage.SplashPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SplashPage.SplashPage;

/// <summary>
/// Leaves its root argument unread and defines no properties, so constructing it resolves no part
/// of the page.
/// </summary>
public class SplashPageLayout
{
	public SplashPageLayout(global::GameEngine.SceneObject root)
	{
	}
}
