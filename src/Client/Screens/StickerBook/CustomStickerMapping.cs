using System.Collections.Generic;
using Client.Learning;
using GameEngine;

namespace Client.StickerBook;

/// <summary>The words whose sticker shows another picture than their own. The two lists run side by side.</summary>
public sealed class CustomStickerMapping : AuthoredAsset
{
    public List<string> CustomStickerIds = [];

    public List<Texture> CustomStickerTextures = [];

    public Texture? PictureOf(WordAssets word) =>
        CustomStickerIds.FindIndex(id => word.DocumentID == id) is >= 0 and var index ? CustomStickerTextures[index] : word.Texture;
}
