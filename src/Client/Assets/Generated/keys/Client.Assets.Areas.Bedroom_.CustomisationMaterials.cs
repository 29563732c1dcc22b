///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Areas.Bedroom_.CustomisationMaterials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Areas.Bedroom_;

/// <summary>
/// Keys eight materials for each of three bedroom surfaces, in contiguous blocks: blankets are 0 to
/// 7, floors 8 to 15 and walls 16 to 23, so Floor3 is 10 and Walls3 is 18.
/// </summary>
public enum CustomisationMaterials
{
	BedBlankets1,
	BedBlankets2,
	BedBlankets3,
	BedBlankets4,
	BedBlankets5,
	BedBlankets6,
	BedBlankets7,
	BedBlankets8,
	Floor1,
	Floor2,
	Floor3,
	Floor4,
	Floor5,
	Floor6,
	Floor7,
	Floor8,
	Walls1,
	Walls2,
	Walls3,
	Walls4,
	Walls5,
	Walls6,
	Walls7,
	Walls8,
}
