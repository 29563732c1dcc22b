using System;
using SkiaSharp;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Converts texts to outlines, so that a vector picture does not depend on installed fonts.</summary>
internal sealed class Letters : IDisposable
{
    private const string File = "fonts/Fredoka-Bold.ttf";

    private readonly SKData _data;
    private readonly SKTypeface _face;

    public Letters(ContentContext context)
    {
        _data = SKData.CreateCopy(context.Read(File));
        _face = SKTypeface.FromData(_data);
    }

    /// <summary>The SVG path of a text that is centred at a point and fills the given size.</summary>
    public string Outline(string text, float x, float y, float width, float height)
    {
        // Any font size will do, because the outline is scaled to fit.
        using var font = new SKFont(_face, 100);
        using var path = font.GetTextPath(text, SKPoint.Empty);
        var box = path.TightBounds;
        var scale = MathF.Min(width / MathF.Max(box.Width, 1), height / MathF.Max(box.Height, 1));
        path.Transform(SKMatrix.CreateScaleTranslation(scale, scale, x - box.MidX * scale, y - box.MidY * scale));
        return path.ToSvgPathData();
    }

    public void Dispose()
    {
        _face.Dispose();
        _data.Dispose();
    }
}
