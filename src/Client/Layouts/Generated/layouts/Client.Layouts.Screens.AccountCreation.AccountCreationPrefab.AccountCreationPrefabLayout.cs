///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AccountCreation.AccountCreationPrefab.AccountCreationPrefabLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AccountCreation.AccountCreationPrefab;

/// <summary>
/// Holds no references to the account creation screen, because the constructor returns without
/// looking anything up in the root it is passed.
/// </summary>
public class AccountCreationPrefabLayout
{
	public AccountCreationPrefabLayout(global::GameEngine.SceneObject root)
	{
	}
}
