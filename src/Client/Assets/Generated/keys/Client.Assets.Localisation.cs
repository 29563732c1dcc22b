///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Localisation.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets;

/// <summary>
/// Names the language entries by locale code, plus FontLanguageMaterialMapping at 3, which is not a
/// locale and must be skipped when listing languages.
/// </summary>
public enum Localisation
{
	EnGB,
	EnUS,
	EsMX,
	FontLanguageMaterialMapping,
	JaJP,
	Ko,
	Ru,
	ThTH,
	UkUA,
	Vi,
	ZhCN,
}
