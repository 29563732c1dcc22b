using System.Collections.Generic;
using Client.Assets.Screens.StickerBook_;

namespace Client.StickerBook;

/// <summary>The levels of a sticker, with the points that they need and their materials.</summary>
public static class StickerOptions
{
    /// <summary>The levels of a sticker, from locked to the best material.</summary>
    public enum StickerLevel
    {
        Locked,
        Level1,
        Level2,
        Level3,
        Level4,
        Level5,
    }

    /// <summary>Returns the points at which each level ends, in order. The last level never ends.</summary>
    public static Dictionary<StickerLevel, int> GetStickerLevelThresholds() => new()
    {
        [StickerLevel.Locked] = 2,
        [StickerLevel.Level1] = 7,
        [StickerLevel.Level2] = 12,
        [StickerLevel.Level3] = 17,
        [StickerLevel.Level4] = 26,
        [StickerLevel.Level5] = 0,
    };

    public static Dictionary<StickerLevel, object> GetStickerLevelMaterials() => new()
    {
        [StickerLevel.Locked] = StickerMaterials.StickerLocked,
        [StickerLevel.Level1] = StickerMaterials.StickerLevel1,
        [StickerLevel.Level2] = StickerMaterials.StickerLevel2,
        [StickerLevel.Level3] = StickerMaterials.StickerLevel3,
        [StickerLevel.Level4] = StickerMaterials.StickerLevel4,
        [StickerLevel.Level5] = StickerMaterials.StickerLevel5,
    };
}
