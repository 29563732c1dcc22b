///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Drawing.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Drawing;

/// <summary>
/// Keys for the Drawing activity's objects, from ArtChest = 0 to PaintThrow = 3, with its effects
/// keyed apart in Effects.
/// </summary>
public enum Physicals
{
	ArtChest,
	Canvas,
	Easel,
	PaintThrow,
}
