using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Builds the triangles of a <see cref="UiImage"/>: simple, sliced, tiled or filled.</summary>
internal static class ImageShapes
{
    /// <summary>An image with more tiles than this has wrong settings. It is drawn as one tile, because so many would take too long.</summary>
    private const int MaxTiles = 10_000;

    /// <summary>The minimum width and height, in canvas units, at which a panel's centre is worth a draw call of its own.</summary>
    private const float MinPlainSide = 60;

    /// <summary>A tolerance for rounding errors, which would otherwise add tiles or corners of no size.</summary>
    private const float Epsilon = 1e-4f;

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
        var scale = 1 / image.PixelsPerUnit;
        var border = sprite.Border;
        Span<float> fromX = [sprite.Area.X, sprite.Area.X + border.X, sprite.Area.Right - border.Z, sprite.Area.Right];
        Span<float> fromY = [sprite.Area.Y, sprite.Area.Y + border.Y, sprite.Area.Top - border.W, sprite.Area.Top];
        Span<float> toX = stackalloc float[4];
        Span<float> toY = stackalloc float[4];
        Divide(toX, area.X, area.Width, border.X * scale, border.Z * scale);
        Divide(toY, area.Y, area.Height, border.Y * scale, border.W * scale);
        var centre = new Rect(toX[1], toY[1], toX[2] - toX[1], toY[2] - toY[1]);
        var plainCentre = image.FillCentre ? PlainCentreOf(image, sprite, centre) : null;
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if (row == 1 && column == 1 && (!image.FillCentre || plainCentre != null))
                    continue;
                var from = new Rect(fromX[column], fromY[row], fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]);
                var to = new Rect(toX[column], toY[row], toX[column + 1] - toX[column], toY[row + 1] - toY[row]);
                if (to.Width <= 0 || to.Height <= 0)
                    continue;
                if (image.Kind == UiImageKind.Sliced)
                    triangles.AddQuad(to, UvOf(sprite.Texture, from), image.Color, sprite.Texture);
                else
                    AddTiles(triangles, to, from, new Vector2(column == 1 ? scale : 0, row == 1 ? scale : 0), image.Color, sprite.Texture);
            }
        }

        if (plainCentre is { } colour)
            triangles.AddQuad(centre, new Rect(0, 0, 1, 1), image.Color * colour, null);
    }

    /// <summary>Returns the colour that can replace the texture of a large centre, which is much faster on a software renderer; null if none can.</summary>
    private static Color? PlainCentreOf(UiImage image, Sprite sprite, Rect centre) =>
        image is { Kind: UiImageKind.Sliced, Material: null } && centre.Width >= MinPlainSide && centre.Height >= MinPlainSide ? sprite.PlainCentre : null;

    /// <summary>Divides a side into border, centre and border. Borders that are too long for the side shrink in proportion.</summary>
    private static void Divide(Span<float> positions, float start, float length, float first, float last)
    {
        var borders = first + last;
        if (borders > length && borders > 0)
        {
            first *= length / borders;
            last *= length / borders;
        }

        positions[0] = start;
        positions[1] = start + first;
        positions[2] = start + length - last;
        positions[3] = start + length;
    }

    /// <summary>Repeats a part of the texture; an axis whose scale is 0 stretches instead.</summary>
    private static void AddTiles(List<UiVertex> triangles, Rect to, Rect from, Vector2 scale, Color color, Texture texture)
    {
        if (from.Width <= 0 || from.Height <= 0)
            return;
        var tile = new Vector2(scale.X > 0 ? from.Width * scale.X : to.Width, scale.Y > 0 ? from.Height * scale.Y : to.Height);
        if (to.Width / tile.X * (to.Height / tile.Y) > MaxTiles)
            tile = to.Size;
        for (var y = 0f; y < to.Height - Epsilon; y += tile.Y)
        {
            for (var x = 0f; x < to.Width - Epsilon; x += tile.X)
            {
                var size = Vector2.Min(tile, new Vector2(to.Width - x, to.Height - y));
                var part = new Rect(from.Position, from.Size * size / tile);
                triangles.AddQuad(new Rect(to.X + x, to.Y + y, size.X, size.Y), UvOf(texture, part), color, texture);
            }
        }
    }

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
            var next = MathF.Min(length, MathF.Floor(done + 0.5f + Epsilon) + 0.5f);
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
