///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.SetupFlow_.RegionCSVs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.SetupFlow_;

/// <summary>
/// Names one region list per language, with separate English and US English lists; the order
/// differs from Localisation, where Japanese is 4 rather than 2, so map by name.
/// </summary>
public enum RegionCSVs
{
	ChineseRegions,
	EnglishRegions,
	JapaneseRegions,
	VietnameseRegions,
	RussianRegions,
	SpanishRegions,
	UkrainianRegions,
	KoreanRegions,
	EnglishUsRegions,
	ThaiRegions,
}
