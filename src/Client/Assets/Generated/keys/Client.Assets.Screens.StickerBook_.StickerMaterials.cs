///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.StickerBook_.StickerMaterials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.StickerBook_;

/// <summary>
/// Names a sticker material per level plus a locked one; StickerLevel1 is 0 and StickerLocked 5, so
/// an unset value means level one, not locked.
/// </summary>
public enum StickerMaterials
{
	StickerLevel1,
	StickerLevel2,
	StickerLevel3,
	StickerLevel4,
	StickerLevel5,
	StickerLocked,
}
