///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.MushroomCollector.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.MushroomCollector;

/// <summary>
/// Keys for MushroomCollector's world objects, built around five themes in the order mushroom,
/// flower, egg, shell, crystal. Pickups fill 0 to 24, five per theme: plain, boost, bomb, ice,
/// magnet, so PickupEggBomb is 2 * 5 + 2 = 12. The air bombs (25 to 29) and wow moments (35 to 39)
/// keep the same theme order.
/// </summary>
public enum Physicals
{
	PickupMushroom,
	PickupMushroomBoost,
	PickupMushroomBomb,
	PickupMushroomIce,
	PickupMushroomMagnet,
	PickupFlower,
	PickupFlowerBoost,
	PickupFlowerBomb,
	PickupFlowerIce,
	PickupFlowerMagnet,
	PickupEgg,
	PickupEggBoost,
	PickupEggBomb,
	PickupEggIce,
	PickupEggMagnet,
	PickupShell,
	PickupShellBoost,
	PickupShellBomb,
	PickupShellIce,
	PickupShellMagnet,
	PickupCrystal,
	PickupCrystalBoost,
	PickupCrystalBomb,
	PickupCrystalIce,
	PickupCrystalMagnet,
	AirBombMushroomVariant,
	AirBombFlowerVariant,
	AirBombEggVariant,
	AirBombShellVariant,
	AirBombCrystalVariant,
	MegaphoneWorld,
	MegaphoneGreenhouse,
	MegaphoneBarn,
	MegaphoneBeach,
	MegaphoneCave,
	WoWMomentMushroom,
	WoWMomentFlower,
	WoWMomentEgg,
	WoWMomentShell,
	WoWMomentCrystal,
	AnswerSignNormal,
	AnswerSignSquare,
	AnswerSignWide,
	QuestionSignNormal,
	QuestionSignSquare,
	QuestionSignWide,
	Gate,
	CinematicPullMushroom,
}
