///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AccountCreation.Prefab.PrefabLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AccountCreation.Prefab;

/// <summary>
/// Binds no objects or components; the root argument is ignored, so building an instance has no
/// effect on it.
/// </summary>
public class PrefabLayout
{
	public PrefabLayout(global::GameEngine.SceneObject root)
	{
	}
}
