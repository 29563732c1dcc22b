///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.MushroomCollector.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.MushroomCollector;

/// <summary>
/// Interface keys for MushroomCollector in the theme order of Physicals: HUDs at 0 to 4, icons at 5
/// to 9 and gold icons at 10 to 14, so IconEggGold is 10 + 2 = 12.
/// </summary>
public enum UI
{
	MushroomCollectorHud,
	FlowerCollectorHud,
	EggCollectorHud,
	ShellCollectorHud,
	CrystalCollectorHud,
	IconMushroom,
	IconFlower,
	IconEgg,
	IconShell,
	IconCrystal,
	IconMushroomGold,
	IconFlowerGold,
	IconEggGold,
	IconShellGold,
	IconCrystalGold,
	CollectedMushroom,
}
