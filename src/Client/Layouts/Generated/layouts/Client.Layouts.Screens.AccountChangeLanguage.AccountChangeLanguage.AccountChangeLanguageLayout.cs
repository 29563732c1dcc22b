///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AccountChangeLanguage.AccountChangeLanguage.AccountChangeLanguageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AccountChangeLanguage.AccountChangeLanguage;

/// <summary>
/// Exposes no part of the change-language screen: the constructor has an empty body, so root is
/// neither searched nor stored.
/// </summary>
public class AccountChangeLanguageLayout
{
	public AccountChangeLanguageLayout(global::GameEngine.SceneObject root)
	{
	}
}
