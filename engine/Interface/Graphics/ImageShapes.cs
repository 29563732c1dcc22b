using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Builds the triangles of a <see cref="UiImage"/>: simple, sliced, tiled or filled.</summary>
internal static class ImageShapes
{
    /// <summary>The minimum width and height, in canvas units, at which a panel's centre is worth a draw call of its own.</summary>
    private const float MinPlainSide = 60;

    private static readonly SpriteSlices Slices = new();

    public static void Add(List<UiVertex> triangles, UiImage image)
    {
        var area = image.UiRect.Rect;
        var sprite = image.ShownSprite;
        if (sprite == null)
        {
            if (image.Kind == UiImageKind.Filled)
                AddFilled(triangles, image, area, new Rect(0, 0, 1, 1), null);
            else
                triangles.AddQuad(area, new Rect(0, 0, 1, 1), image.Color, null);
            return;
        }

        var hasBorder = sprite.Border != Vector4.Zero;
        if (image.Kind == UiImageKind.Tiled || (image.Kind == UiImageKind.Sliced && hasBorder))
        {
            AddSlicedOrTiled(triangles, image, area, sprite);
            return;
        }

        if (image.PreserveAspect)
            area = FitAspect(area, sprite.Area.Size, image.UiRect.Pivot);
        if (image.Kind == UiImageKind.Filled)
            AddFilled(triangles, image, area, UvOf(sprite.Texture, sprite.Area), sprite.Texture);
        else
            triangles.AddQuad(area, UvOf(sprite.Texture, sprite.Area), image.Color, sprite.Texture);
    }

    private static Rect UvOf(Texture texture, Rect pixels)
    {
        var size = new Vector2(texture.Width, texture.Height);
        return new Rect(pixels.Position / size, pixels.Size / size);
    }

    /// <summary>Returns the largest rectangle within the area that has the picture's aspect ratio, aligned by the pivot.</summary>
    private static Rect FitAspect(Rect area, Vector2 picture, Vector2 pivot)
    {
        if (area.Width <= 0 || area.Height <= 0 || picture.X <= 0 || picture.Y <= 0)
            return area;
        var size = picture * MathF.Min(area.Width / picture.X, area.Height / picture.Y);
        return new Rect(area.Position + (area.Size - size) * pivot, size);
    }

    private static void AddSlicedOrTiled(List<UiVertex> triangles, UiImage image, Rect area, Sprite sprite)
    {
        Slices.Divide(sprite.Area, sprite.Border, area.Size, image.PixelsPerUnit, repeats: image.Kind == UiImageKind.Tiled);
        (Rect Area, Color Color)? plainCentre = null;
        foreach (var row in Slices.Rows)
        {
            foreach (var column in Slices.Columns)
            {
                var to = new Rect(area.X + column.From, area.Y + row.From, column.Length, row.Length);
                var isCentre = row.IsMiddle && column.IsMiddle;
                if (to.Width <= 0 || to.Height <= 0 || (isCentre && !image.FillCentre))
                    continue;
                if (isCentre && PlainCentreOf(image, sprite, to) is { } colour)
                {
                    plainCentre = (to, colour);
                    continue;
                }

                var from = new Rect(column.PixelFrom, row.PixelFrom, column.Pixels, row.Pixels);
                triangles.AddQuad(to, UvOf(sprite.Texture, from), image.Color, sprite.Texture);
            }
        }

        // It comes last, so that it does not divide the triangles with the texture into two draw calls.
        if (plainCentre is { } plain)
            triangles.AddQuad(plain.Area, new Rect(0, 0, 1, 1), image.Color * plain.Color, null);
    }

    /// <summary>Returns the colour that can replace the texture of a large centre, which is much faster on a software renderer; null if none can.</summary>
    private static Color? PlainCentreOf(UiImage image, Sprite sprite, Rect centre) =>
        image is { Kind: UiImageKind.Sliced, Material: null } && centre.Width >= MinPlainSide && centre.Height >= MinPlainSide ? sprite.PlainCentre : null;

    private static void AddFilled(List<UiVertex> triangles, UiImage image, Rect area, Rect uv, Texture? texture)
    {
        if (image.FillAmount <= 0)
            return;
        if (image.FillAmount >= 1)
            triangles.AddQuad(area, uv, image.Color, texture);
        else if (image.FillMethod == UiFillMethod.Linear)
            triangles.AddQuad(FilledPart(area, image), FilledPart(uv, image), image.Color, texture);
        else
            AddSector(triangles, image, area, uv, texture);
    }

    private static Rect FilledPart(Rect whole, UiImage image)
    {
        var share = image.FillAmount;
        return image.FillOrigin switch
        {
            UiSide.Left => new Rect(whole.X, whole.Y, whole.Width * share, whole.Height),
            UiSide.Right => new Rect(whole.Right - whole.Width * share, whole.Y, whole.Width * share, whole.Height),
            UiSide.Bottom => new Rect(whole.X, whole.Y, whole.Width, whole.Height * share),
            _ => new Rect(whole.X, whole.Top - whole.Height * share, whole.Width, whole.Height * share),
        };
    }

    /// <summary>Adds a radially filled image as a triangle fan around the centre, split at the rectangle's corners.</summary>
    private static void AddSector(List<UiVertex> triangles, UiImage image, Rect area, Rect uv, Texture? texture)
    {
        // Angles are quarter turns clockwise from the top, so the corners are at 0.5, 1.5, 2.5 and 3.5.
        var start = image.FillOrigin switch { UiSide.Top => 0f, UiSide.Right => 1f, UiSide.Bottom => 2f, _ => 3f };
        var direction = image.FillClockwise ? 1 : -1;
        var length = image.FillAmount * 4;
        var last = EdgePoint(start);
        for (var done = 0f; done < length;)
        {
            var next = MathF.Min(length, MathF.Floor(done + 0.5f) + 0.5f);
            var point = EdgePoint(start + direction * next);
            Add(new Vector2(0.5f));
            Add(direction > 0 ? last : point);
            Add(direction > 0 ? point : last);
            last = point;
            done = next;
        }

        void Add(Vector2 share) => triangles.Add(new UiVertex
        {
            Position = new Vector3(area.Position + area.Size * share, 0),
            Uv = uv.Position + uv.Size * share,
            Color = image.Color,
            Texture = texture,
        });
    }

    /// <summary>Returns the point on the edge of the unit square at an angle, given in quarter turns clockwise from the top.</summary>
    private static Vector2 EdgePoint(float quarters)
    {
        var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
        var reach = 0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        return new Vector2(0.5f + sin * reach, 0.5f + cos * reach);
    }
}
