using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Builds the triangles of images: whole, in nine parts, repeated or up to a share.</summary>
internal static class ImageShapes
{
    /// <summary>More tiles than this in one image are a mistake in its settings and would stop the frame.</summary>
    private const int MostTiles = 10_000;

    /// <summary>The least width and height, in canvas units, of a panel's centre that is worth a draw call of its own.</summary>
    private const float LeastPlainSide = 60;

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
        if (image.Kind == UiImageKind.Tiled || image.Kind == UiImageKind.Sliced && hasBorder)
        {
            AddParts(triangles, image, area, sprite);
            return;
        }

        if (image.PreserveAspect)
            area = Fitted(area, sprite.Area.Size, image.UiRect.Pivot);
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

    /// <summary>The largest rectangle of the picture's proportions; what is left over goes to its sides as the pivot says.</summary>
    private static Rect Fitted(Rect area, Vector2 picture, Vector2 pivot)
    {
        if (area.Width <= 0 || area.Height <= 0 || picture.X <= 0 || picture.Y <= 0)
            return area;
        var size = picture * MathF.Min(area.Width / picture.X, area.Height / picture.Y);
        return new Rect(area.Position + (area.Size - size) * pivot, size);
    }

    private static void AddParts(List<UiVertex> triangles, UiImage image, Rect area, Sprite sprite)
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

    /// <summary>The colour with which a large centre can be filled instead of its texture, which takes a software renderer a fraction of the time.</summary>
    private static Color? PlainCentreOf(UiImage image, Sprite sprite, Rect centre) =>
        image is { Kind: UiImageKind.Sliced, Material: null } && centre.Width >= LeastPlainSide && centre.Height >= LeastPlainSide ? sprite.PlainCentre : null;

    /// <summary>Borders that together are longer than the side shrink alike.</summary>
    private static void Divide(Span<float> places, float start, float length, float first, float last)
    {
        var both = first + last;
        if (both > length && both > 0)
        {
            first *= length / both;
            last *= length / both;
        }

        places[0] = start;
        places[1] = start + first;
        places[2] = start + length - last;
        places[3] = start + length;
    }

    /// <summary>Repeats a part of the texture; an axis whose scale is 0 stretches instead.</summary>
    private static void AddTiles(List<UiVertex> triangles, Rect to, Rect from, Vector2 scale, Color color, Texture texture)
    {
        if (from.Width <= 0 || from.Height <= 0)
            return;
        var tile = new Vector2(scale.X > 0 ? from.Width * scale.X : to.Width, scale.Y > 0 ? from.Height * scale.Y : to.Height);
        if (to.Width / tile.X * (to.Height / tile.Y) > MostTiles)
            tile = to.Size;
        for (var y = 0f; y < to.Height - 1e-4f; y += tile.Y)
        {
            for (var x = 0f; x < to.Width - 1e-4f; x += tile.X)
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
            triangles.AddQuad(Part(area, image), Part(uv, image), image.Color, texture);
        else
            AddSector(triangles, image, area, uv, texture);
    }

    private static Rect Part(Rect whole, UiImage image)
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

    /// <summary>A fan around the middle, from corner to corner of the rectangle.</summary>
    private static void AddSector(List<UiVertex> triangles, UiImage image, Rect area, Rect uv, Texture? texture)
    {
        // Turns count clockwise from the top, in quarters; corners lie at half quarters.
        var start = image.FillOrigin switch { UiSide.Top => 0f, UiSide.Right => 1f, UiSide.Bottom => 2f, _ => 3f };
        var way = image.FillClockwise ? 1 : -1;
        var length = image.FillAmount * 4;
        var last = EdgePoint(start);
        for (var done = 0f; done < length;)
        {
            var next = MathF.Min(length, MathF.Floor(done + 0.5f + 1e-4f) + 0.5f);
            var point = EdgePoint(start + way * next);
            Add(new Vector2(0.5f));
            Add(way > 0 ? last : point);
            Add(way > 0 ? point : last);
            last = point;
            done = next;
        }

        void Add(Vector2 share) => triangles.Add(new UiVertex
        {
            Position = new Vector3(area.Position + area.Size * share, 0),
            Uv = uv.Position + uv.Size * share,
            Color = image.Color,
            Page = texture,
        });
    }

    /// <summary>Where the hand of a clock meets the edge of the unit square.</summary>
    private static Vector2 EdgePoint(float quarters)
    {
        var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
        var reach = 0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        return new Vector2(0.5f + sin * reach, 0.5f + cos * reach);
    }
}
