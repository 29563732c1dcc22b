using System.Collections.Generic;
using Client.Learning;
using GameEngine;

namespace Client.StickerBook;

/// <summary>The words whose stickers show a special picture. Entries with the same index in both lists belong together.</summary>
public sealed class CustomStickerMapping : AuthoredAsset
{
    public List<string> CustomStickerIds = [];

    public List<Texture> CustomStickerTextures = [];

    /// <summary>Returns the picture for a word's sticker.</summary>
    public Texture? PictureOf(WordAssets word) =>
        CustomStickerIds.FindIndex(id => word.DocumentID == id) is >= 0 and var index ? CustomStickerTextures[index] : word.Texture;
}
