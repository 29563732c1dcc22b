///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Environment.Interactables.Prefabs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Environment.Interactables;

/// <summary>
/// Keys for the interactable prefabs, numbered alphabetically from Apple at 0 to Shine at 23; a
/// name inserted in the middle raises the number of each later one.
/// </summary>
public enum Prefabs
{
	Apple,
	Banana,
	Bat,
	Bee,
	Cat,
	Chicken,
	Cow,
	Dog,
	Duck,
	Flower,
	Goat,
	Horse,
	Lemon,
	Lizard,
	Mango,
	Olive,
	Orange,
	Peach,
	Pear,
	Pig,
	Rat,
	Seagull,
	Sheep,
	Shine,
}
