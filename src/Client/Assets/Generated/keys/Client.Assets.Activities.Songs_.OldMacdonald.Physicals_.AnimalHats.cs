///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.Physicals_.AnimalHats.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;

/// <summary>
/// Keys the hats by animal plus StrawHat, which takes 17 and pushes Tiger to 18, whereas Tiger is
/// 17 in AnimalBGs; a numeric cast would mismatch them.
/// </summary>
public enum AnimalHats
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
	StrawHat,
	Tiger,
}
