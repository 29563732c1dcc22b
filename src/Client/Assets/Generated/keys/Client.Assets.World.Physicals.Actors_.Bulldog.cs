///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Bulldog.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_;

public enum Bulldog
{
	/// <summary>
	/// Keys the Bulldog's controller and its props; the controller comes first, so a default value
	/// selects it, not a prop.
	/// </summary>
	BulldogController,
	Cookingpan,
	Knife,
	Spoon,
}
