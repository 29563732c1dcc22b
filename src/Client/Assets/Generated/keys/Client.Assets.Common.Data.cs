///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Common.Data.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Common;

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
