///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Common.Materials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Common;

/// <summary>
/// Names the outline material and the two screen transition materials, in a type separate from the
/// SortIt colour Materials.
/// </summary>
public enum Materials
{
	OutlineMat,
	ScreenTransitionHighlight,
	ScreenTransitionOverlay,
}
