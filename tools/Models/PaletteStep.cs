/*
 * Turns each palette file into a texture and a material; ModelStep also calls Add, for a model
 * whose palette has the model's own path.
 */
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Makes a texture and a material for each palette file, which several models can share.</summary>
public sealed class PaletteStep : IContentStep
{
    public string Name => "palettes";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => ModelReader.IsSource(file, ModelReader.PaletteEnding) ? file : null;

    /// <summary>
    /// The range cuts the folder and the ending off the file's path, so ReadPalette gets only what
    /// lies between them.
    /// </summary>
    public void Run(ContentContext context) =>
        Add(context, new ModelReader(context).ReadPalette(context.File[ModelReader.Folder.Length..^ModelReader.PaletteEnding.Length]));

    internal static void Add(ContentContext context, Palette palette)
    {
        // Without a print, any print area is filled with the first colour. The material's _MainTex
        // names this same path by default, so both assets share it and differ only in their type.
        context.Add(palette.Path, nameof(Texture), palette.Texture());
        context.Add(palette.Path, nameof(Material), palette.Material);
    }
}
