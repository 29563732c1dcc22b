///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald;

/// <summary>
/// Names the scenery pieces and the tractor; each numbered layer is directly followed by its zoo
/// variant, so BgLayer2 is 3 and BgLayer2zoo is 4.
/// </summary>
public enum Physicals
{
	BgBackground,
	BgLayer1,
	BgLayer1zoo,
	BgLayer2,
	BgLayer2zoo,
	BgLayer3,
	BgLayer3zoo,
	Tractor,
}
