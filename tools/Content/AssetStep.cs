using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using SkiaSharp;

namespace WrenfoldTools.Content;

/// <summary>Adds the text and image files below <c>content/assets</c> to the pack.</summary>
/// <remarks>An asset's path is that of its file there, without the ending, such as ".png" or ".template.json".</remarks>
public sealed class AssetStep : IContentStep
{
    /// <summary>The asset types of JSON files with a special ending. All other texts become text assets.</summary>
    private static readonly (string Ending, string Type)[] JsonTypes =
    [
        (".template.json", nameof(ObjectTemplate)),
        (".scene.json", nameof(SceneTemplate)),
        (".material.json", nameof(Material)),
        (".asset.json", nameof(AuthoredAsset)),
    ];

    private static readonly HashSet<string> Texts = [".json", ".txt", ".csv", ".xml", ".bytes"];
    private static readonly HashSet<string> Pictures = [".png", ".jpg", ".webp"];

    public string Name => "assets";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file)
    {
        var ending = Path.GetExtension(file);
        // Another step packs timelines, together with their animations.
        var isTimeline = file.EndsWith(".timeline.json", StringComparison.Ordinal);
        return AssetFiles.IsSource(file, ending) && !isTimeline && (Texts.Contains(ending) || Pictures.Contains(ending)) ? file : null;
    }

    public void Run(ContentContext context)
    {
        var file = context.File[AssetFiles.Folder.Length..];
        var bytes = context.Read(context.File);
        if (Pictures.Contains(Path.GetExtension(file)))
        {
            if (!IsIntact(bytes))
                throw new ContentException("the picture is damaged, or in a format that the program can't read");
            // Code can load the same picture as a texture or as a sprite.
            var picture = Path.ChangeExtension(file, null);
            context.Add(picture, nameof(Texture), TextureFile.Write(bytes));
            context.Add(picture, nameof(Sprite), SpriteFile.Write(picture, area: null, pivot: new Vector2(0.5f)));
            return;
        }

        foreach (var (ending, type) in JsonTypes)
        {
            if (!file.EndsWith(ending, StringComparison.Ordinal))
                continue;
            // Reports invalid JSON with its line.
            _ = context.ReadJson(context.File);
            context.Add(file[..^ending.Length], type, bytes);
            return;
        }

        // Reports invalid JSON with its line.
        if (file.EndsWith(".json", StringComparison.Ordinal))
            _ = context.ReadJson<JToken>(context.File);
        context.Add(Path.ChangeExtension(file, null), nameof(TextAsset), bytes);
    }

    /// <summary>Whether all pixels of an image file can be read.</summary>
    private static bool IsIntact(byte[] picture)
    {
        using var data = SKData.CreateCopy(picture);
        using var codec = SKCodec.Create(data);
        if (codec == null)
            return false;
        using var pixels = new SKBitmap(codec.Info);
        return codec.GetPixels(codec.Info, pixels.GetPixels()) == SKCodecResult.Success;
    }
}
