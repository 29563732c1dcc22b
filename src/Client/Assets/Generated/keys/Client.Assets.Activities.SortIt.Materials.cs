///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.SortIt.Materials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.SortIt;

/// <summary>
/// Names the colour materials in an order that is not alphabetical: Yellow is 0, Red 1 and Grey 8.
/// </summary>
public enum Materials
{
	Yellow,
	Red,
	Green,
	Black,
	Blue,
	Brown,
	Pink,
	Purple,
	Grey,
}
