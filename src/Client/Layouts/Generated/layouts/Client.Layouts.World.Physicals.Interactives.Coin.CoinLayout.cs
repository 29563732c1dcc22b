///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Interactives.Coin.CoinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Interactives.Coin;

public class CoinLayout
{
	public CoinLayout(global::GameEngine.SceneObject root)
	{
	}
}
