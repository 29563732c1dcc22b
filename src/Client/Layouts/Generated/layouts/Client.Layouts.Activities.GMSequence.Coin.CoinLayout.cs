///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.GMSequence.Coin.CoinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.GMSequence.Coin;

/// <summary>
/// Takes the animator from the CoinAnim child of a coin's root object at construction, so that
/// callers can drive the animation without knowing the child's name.
/// </summary>
public class CoinLayout
{
	public CoinLayout(global::GameEngine.SceneObject root)
	{
		CoinAnimator = root.Require("CoinAnim").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator CoinAnimator { get; private set; }
}
