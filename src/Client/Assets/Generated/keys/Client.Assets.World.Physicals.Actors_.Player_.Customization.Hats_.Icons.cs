///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.Customization.Hats_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.Customization.Hats_;

public enum Icons
{
	/// <summary>
	/// Keys the icons of the player's hats, numbered 0 to 26.
	/// </summary>
	HatAlien,
	HatZebra,
	/// <summary>
	/// Alphabetical order starts again here, after HatZebra at 1, so HatBear is 2; sorting the list
	/// would change the values of existing keys.
	/// </summary>
	HatBear,
	HatBee,
	HatCat,
	HatChef,
	HatChicken,
	HatCow,
	HatCowboy,
	HatDog,
	HatDuck,
	HatElephant,
	HatElf,
	HatFlower,
	HatFrog,
	HatHelicopter,
	HatKing,
	HatPanda,
	HatPig,
	HatPirate,
	HatQueen,
	HatRabbit,
	HatRobot,
	HatSheep,
	HatStraw,
	HatTiger,
	HatTop,
}
