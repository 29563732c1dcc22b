///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Common.Data.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Common;

/// <summary>
/// Names shared data entries: monkey scripts for the different activities, plus OutfitsGameData at
/// 6, which sits among them, so a loop over the enum is not scripts alone.
/// </summary>
public enum Data
{
	ArtClassMonkeyScript,
	FireworksMonkeyScript,
	FishingMonkeyScript,
	GeneralGWMonkeyScript,
	MonsterMonkeyScript,
	MushroomMonkeyScript,
	OutfitsGameData,
	RobotMonkeyScript,
	SongMonkeyScript,
}
