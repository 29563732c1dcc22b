///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.Physicals_.AnimalBGs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;

/// <summary>
/// Keys the backgrounds by animal, from Bat at 0 to Tiger at 17; the numbers do not fully match
/// AnimalHats, so convert between them by name.
/// </summary>
public enum AnimalBGs
{
	Bat,
	Bee,
	Cat,
	Chicken,
	Cow,
	Dog,
	Duck,
	Goat,
	Hippo,
	Horse,
	Lizard,
	Monkey,
	Panda,
	Pig,
	Rat,
	Sheep,
	Snake,
	Tiger,
}
