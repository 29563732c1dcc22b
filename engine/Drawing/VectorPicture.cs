using System;
using System.IO;
using System.Numerics;
using SkiaSharp;
using Svg.Skia;

namespace GameEngine;

/// <summary>Rasterises SVG files for the content builder. The program itself reads only bitmap images.</summary>
public sealed class VectorPicture : IDisposable
{
    private readonly SKSvg _picture = new();

    /// <exception cref="FormatException">It is no vector picture, or an empty one.</exception>
    public VectorPicture(string source)
    {
        using var text = new MemoryStream(System.Text.Encoding.UTF8.GetBytes(source));
        if (_picture.Load(text) == null || _picture.Picture!.CullRect.IsEmpty)
            throw new FormatException("there is nothing to draw");
    }

    /// <summary>In the units of the source.</summary>
    public Vector2 Size => new(_picture.Picture!.CullRect.Width, _picture.Picture.CullRect.Height);

    /// <summary>Draws the picture into a PNG file.</summary>
    /// <param name="scale">Pixels to a unit of the source.</param>
    public byte[] Draw(float scale)
    {
        var area = _picture.Picture!.CullRect;
        using var bitmap = new SKBitmap(Math.Max(1, (int)MathF.Round(area.Width * scale)), Math.Max(1, (int)MathF.Round(area.Height * scale)));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(scale);
            canvas.Translate(-area.Left, -area.Top);
            canvas.DrawPicture(_picture.Picture);
        }

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    public void Dispose() => _picture.Dispose();
}
