using System;
using System.Globalization;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.General;

namespace Gallery;

/// <summary>All templates of world objects: "things" is the first page, and "things-2" the second one.</summary>
public sealed class Things(string page) : GalleryScene
{
    private const int Columns = 12;
    private const int Rows = 5;
    private const float RowHeight = 2;
    private const float ColumnWidth = 1.25f;
    private const float MaxObjectHeight = 1.3f;

    /// <summary>The room for the label below each object, in metres.</summary>
    private const float LabelRoom = 0.35f;

    /// <summary>The margin around all rows, in metres.</summary>
    private const float Margin = 0.4f;

    /// <summary>From the foot of an object to its label, which is in front of all objects.</summary>
    private static readonly Vector3 LabelOffset = new(0, -0.15f, -2);

    public Things() : this("1")
    {
    }

    public override float ShotAfter => 0.4f;

    public override void Build()
    {
        var pageIndex = int.Parse(page, CultureInfo.InvariantCulture) - 1;
        var paths = PageOf(TemplatePaths(isInterface: false), pageIndex, Columns * Rows);
        Picture.FlatCamera(Rows * RowHeight + Margin);
        for (var i = 0; i < paths.Length; i++)
        {
            var place = new Vector3((i % Columns - (Columns - 1) / 2f) * ColumnWidth, (Rows / 2f - i / Columns - 1) * RowHeight + LabelRoom, 0);
            var template = ContentPack.Load<ObjectTemplate>(paths[i])!;
            // Sprites and texts face the camera as they are, but the sprites of word cards are already turned. Other objects look the other way.
            var hasText = template.Root.GetBelow<WorldText>(inactiveToo: true).Count > 0;
            var hasSprite = template.Root.GetBelow<SpriteRenderer>(inactiveToo: true).Count > 0;
            var isWordCard = template.Root.Find("Card") != null;
            var isFlat = hasText || (hasSprite && !isWordCard);
            var sceneObject = template.Instantiate(place, Rotations.FromEuler(new Vector3(0, isFlat ? 0 : 180, 0)));
            var size = sceneObject.GetBelow<Renderer>()
                .Where(static renderer => renderer is not ParticleSystem)
                .Select(static renderer => renderer.Bounds.Size.Y)
                .DefaultIfEmpty(1)
                .Max();
            sceneObject.Transform.LocalScale *= MathF.Min(1, MaxObjectHeight / MathF.Max(size, 0.1f));
            var name = PathHelper.GetFileName(paths[i]);
            Picture.Label(name.Length > 20 ? name[..20] : name, place + LabelOffset, 0.11f);
        }
    }
}
