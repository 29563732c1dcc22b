///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Mole.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_;

public enum Mole
{
	/// <summary>
	/// Keys the Mole's controller and its props; Molehill is 1 and Wheelbarrow 4, following the
	/// declaration order.
	/// </summary>
	MoleController,
	Molehill,
	Rake,
	WateringCan,
	Wheelbarrow,
}
