///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster;

/// <summary>
/// Keys for the Monster activity's creatures, signs and accumulations; a name ending in AC directly
/// follows its base, as with Toad = 23 and ToadAC = 24. Some keys, such as BlobGreen, have no such
/// partner.
/// </summary>
public enum Physicals
{
	Beetle,
	BeetleAC,
	Blob,
	BlobAC,
	BlobGreen,
	BlobDino,
	BlobDinoAC,
	BlobFlying,
	BlobFlyingAC,
	CakeAccumulation,
	Cockatrice,
	CockatriceAC,
	DragonflyAccumulation,
	Gremlin,
	GremlinAC,
	LittleCreaturesContainer,
	PhonicsBlank,
	PhonicsItem,
	SignHeader,
	SignHeaderAC,
	SnailAccumulation,
	SpellHint,
	StarAccumulation,
	Toad,
	ToadAC,
	WingAccumulation,
}
