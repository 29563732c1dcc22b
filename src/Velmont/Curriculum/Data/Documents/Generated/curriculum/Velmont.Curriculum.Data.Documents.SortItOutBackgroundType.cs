///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.SortItOutBackgroundType.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Velmont.Curriculum.Data.Documents;

/// <summary>
/// Explicit numbers keep each value's meaning if members are reordered; add new ones with unused
/// numbers.
/// </summary>
public enum SortItOutBackgroundType
{
	/// <summary>
	/// Zero, so also the enum's default value.
	/// </summary>
	Shelves = 0,
	Roads = 1,
	SkySeaLand = 2,
}
