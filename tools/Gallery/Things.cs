using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>All templates of things in the world, sixty on each page: "things" is the first one, then "things-2".</summary>
public sealed class Things(string page) : GalleryScene
{
    private const int Columns = 12;
    private const int Rows = 5;
    private const float Room = 1.6f;

    public Things() : this("1")
    {
    }

    public override float ShotAfter => 0.4f;

    public override void Build()
    {
        using var pack = new PackFile(Path.Combine(AppContext.BaseDirectory, "content.pack"));
        var paths = pack.Entries.Where(static entry => entry.Type == nameof(ObjectTemplate)).Select(static entry => entry.Path).Order(StringComparer.Ordinal)
            .Where(static path => ContentPack.Load<ObjectTemplate>(path)!.Root.Get<UiRect>() == null)
            .Skip((int.Parse(page, CultureInfo.InvariantCulture) - 1) * Columns * Rows)
            .Take(Columns * Rows)
            .ToArray();
        Picture.FlatCamera(Rows * (Room + 0.4f) + 0.4f);
        for (var i = 0; i < paths.Length; i++)
        {
            var place = new Vector3((i % Columns - (Columns - 1) / 2f) * Room * 0.78f, (Rows / 2f - i / Columns - 1) * (Room + 0.4f) + 0.35f, 0);
            var template = ContentPack.Load<ObjectTemplate>(paths[i])!;
            // Flat pictures and texts are seen from behind, bodies from the front.
            var hasText = template.Root.GetBelow<WorldText>(inactiveToo: true).Count > 0;
            var hasSprite = template.Root.GetBelow<SpriteRenderer>(inactiveToo: true).Count > 0;
            var isFlat = hasText || template.Root.Find("Card") == null && hasSprite;
            var thing = template.Instantiate(place, Rotations.FromEuler(new Vector3(0, isFlat ? 0 : 180, 0)));
            var size = thing.GetBelow<Renderer>()
                .Where(static renderer => renderer is not ParticleSystem)
                .Select(static renderer => renderer.Bounds.Size.Y)
                .DefaultIfEmpty(1)
                .Max();
            thing.Transform.LocalScale *= MathF.Min(1, 1.3f / MathF.Max(size, 0.1f));
            var name = paths[i][(paths[i].LastIndexOf('/') + 1)..];
            Picture.Label(name.Length > 20 ? name[..20] : name, place + new Vector3(0, -0.15f, -2), 0.11f);
        }
    }
}
