using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>The icons of animals and clothes, and the pictures of words, that are rendered from models.</summary>
public sealed class Portraits : GalleryScene
{
    private const int Columns = 12;
    private const string WordPictures = "Activities/Common/Content/Pictures/";

    public override void Build()
    {
        Picture.FlatCamera(6.4f);
        var place = 0;
        foreach (var path in Paths())
        {
            var icon = new SceneObject(path);
            icon.Transform.Position = new Vector3(place % Columns * 0.76f - 4.2f, 2.75f - place / Columns * 0.9f, 0);
            var renderer = icon.Add<SpriteRenderer>();
            renderer.Sprite = ContentPack.Load<Sprite>(path);
            icon.Transform.LocalScale = new Vector3(0.72f / renderer.Bounds.Size.Y);
            place++;
        }
    }

    private static IEnumerable<string> Paths()
    {
        foreach (var animal in new[] { "Squirrel", "Mole", "Otter", "Bulldog" })
            yield return "World/Physicals/Actors/ActorIcons/" + animal;
        foreach (var file in Directory.GetFiles("content/assets/" + WordPictures, "*.portrait"))
            yield return WordPictures + Path.GetFileNameWithoutExtension(file);
        var folder = "";
        foreach (var line in File.ReadLines("content/rules/clothes.tsv"))
        {
            var name = line.Split('\t')[0];
            if (name.Contains('/'))
                folder = name;
            else if (folder.StartsWith("World/", StringComparison.Ordinal) && !name.StartsWith('#'))
                yield return $"{folder}/Icons/{name}";
        }
    }
}
