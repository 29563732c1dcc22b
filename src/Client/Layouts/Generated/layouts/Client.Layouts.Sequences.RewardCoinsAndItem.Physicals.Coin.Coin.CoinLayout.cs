///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.Coin.Coin.CoinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.Coin.Coin;

/// <summary>
/// Binds the coin's animator and its mesh node to typed properties, the mesh node both as an object
/// and as a transform.
/// </summary>
public class CoinLayout
{
	public CoinLayout(global::GameEngine.SceneObject root)
	{
		// The animator is on the CoinAnim child, not on the root.
		CoinAnimAnimator = root.Require("CoinAnim").Get<global::GameEngine.Animator>()!;
		CoinMeshSceneObject = root.Require("CoinAnim/Pivot/CoinParent/CoinMesh");
		// Same path as the line above, so the two must be changed together.
		CoinMeshTransform = root.Require("CoinAnim/Pivot/CoinParent/CoinMesh").Transform;
	}
	
	public global::GameEngine.Animator CoinAnimAnimator { get; private set; }
	
	public global::GameEngine.SceneObject CoinMeshSceneObject { get; private set; }
	
	public global::GameEngine.Transform CoinMeshTransform { get; private set; }
}
