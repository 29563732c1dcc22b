///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AccountPasswordReset.AccountPasswordReset.AccountPasswordResetLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AccountPasswordReset.AccountPasswordReset;

/// <summary>
/// Provides no bindings for the password reset screen, as its constructor neither looks up children
/// of root nor retains it.
/// </summary>
public class AccountPasswordResetLayout
{
	public AccountPasswordResetLayout(global::GameEngine.SceneObject root)
	{
	}
}
