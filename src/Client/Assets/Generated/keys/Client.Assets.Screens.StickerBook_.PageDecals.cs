///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.StickerBook_.PageDecals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.StickerBook_;

/// <summary>
/// Numbers thirty sticker book page decals without gaps. Names count from 001 while values count
/// from 0, so StickerBookDecals001 is 0 and StickerBookDecals030 is 29; subtract one when going
/// from a decal number to a value, and keep three digits when building a name.
/// </summary>
public enum PageDecals
{
	StickerBookDecals001,
	StickerBookDecals002,
	StickerBookDecals003,
	StickerBookDecals004,
	StickerBookDecals005,
	StickerBookDecals006,
	StickerBookDecals007,
	StickerBookDecals008,
	StickerBookDecals009,
	StickerBookDecals010,
	StickerBookDecals011,
	StickerBookDecals012,
	StickerBookDecals013,
	StickerBookDecals014,
	StickerBookDecals015,
	StickerBookDecals016,
	StickerBookDecals017,
	StickerBookDecals018,
	StickerBookDecals019,
	StickerBookDecals020,
	StickerBookDecals021,
	StickerBookDecals022,
	StickerBookDecals023,
	StickerBookDecals024,
	StickerBookDecals025,
	StickerBookDecals026,
	StickerBookDecals027,
	StickerBookDecals028,
	StickerBookDecals029,
	StickerBookDecals030,
}
