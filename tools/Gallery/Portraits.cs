/*
 * Lays out the icon sprites found in the content pack as a grid of equally tall pictures. Paths
 * lists the matching entries, and Build loads each and places it by its running number.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using WrenfoldTools.Models;

namespace Gallery;

/// <summary>The icons of characters and clothes, which are rendered from models.</summary>
public sealed class Portraits : GalleryScene
{
    private const int Columns = 12;
    private const string ActorIcons = "World/Physicals/Actors/ActorIcons/";
    private const string IconFolder = "/Icons/";

    public override void Build()
    {
        Picture.FlatCamera(6.4f);
        var place = 0;
        foreach (var path in Paths())
        {
            var icon = new SceneObject(path);
            // The integer division gives the row: number 13 is in column 1, row 1, at x = -3.44
            // and y = 1.97.
            icon.Transform.Position = new Vector3(place % Columns * 0.76f - 4.2f, 2.75f - place / Columns * 0.78f, 0);
            var renderer = icon.Add<SpriteRenderer>();
            renderer.Sprite = ContentPack.Load<Sprite>(path);
            // The height is measured after the sprite is set and before scaling, so each icon
            // becomes 0.72 high.
            icon.Transform.LocalScale = new Vector3(0.72f / renderer.Bounds.Size.Y);
            place++;
        }
    }

    private static IEnumerable<string> Paths()
    {
        using var pack = new PackFile(Program.PackFile);
        // The list is filled here, before the pack is closed on return.
        return [.. pack.Entries.Where(static entry => entry.Type == nameof(Sprite) && IsIcon(entry.Path)).Select(static entry => entry.Path)];
    }

    private static bool IsIcon(string path) =>
        path.StartsWith(ActorIcons, StringComparison.Ordinal)
        || (path.StartsWith(KidMaterials.Wardrobe, StringComparison.Ordinal) && path.Contains(IconFolder));
}
