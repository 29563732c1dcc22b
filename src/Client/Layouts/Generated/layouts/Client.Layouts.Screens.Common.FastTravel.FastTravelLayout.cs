///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.FastTravel.FastTravelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.FastTravel;

/// <summary>
/// Binds nothing: the constructor accepts a root scene object but reads no child or component from
/// it and keeps no reference.
/// </summary>
public class FastTravelLayout
{
	public FastTravelLayout(global::GameEngine.SceneObject root)
	{
	}
}
