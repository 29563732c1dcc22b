///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.LevelUpPrefab.LevelUpPrefabLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.LevelUpPrefab;

/// <summary>
/// Binds nothing: the constructor accepts a root scene object but looks nothing up in it and stores
/// no reference to it.
/// </summary>
public class LevelUpPrefabLayout
{
	public LevelUpPrefabLayout(global::GameEngine.SceneObject root)
	{
	}
}
