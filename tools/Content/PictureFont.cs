using System;
using SkiaSharp;

namespace WrenfoldTools.Content;

/// <summary>The font of the texts in pictures. It gives their outlines, so that a picture does not depend on installed fonts.</summary>
internal sealed class PictureFont : IDisposable
{
    public const string File = "fonts/Fredoka-Bold.ttf";

    private readonly SKData _data;
    private readonly SKTypeface _face;

    public PictureFont(ContentContext context)
    {
        _data = SKData.CreateCopy(context.Read(File));
        _face = SKTypeface.FromData(_data);
    }

    /// <summary>The outline of a text that begins at the origin.</summary>
    public SKPath Outline(string text, float fontSize)
    {
        using var font = new SKFont(_face, fontSize);
        return font.GetTextPath(text, SKPoint.Empty);
    }

    /// <summary>The outline of a text that is centred in an area and as large as fits into it.</summary>
    /// <param name="minSize">The least width and height that counts, in hundredths of the font size. It keeps narrow letters such as "i" small.</param>
    public SKPath Outline(string text, SKRect area, float minSize = 1)
    {
        const float FontSize = 100;
        var path = Outline(text, FontSize);
        var box = path.TightBounds;
        var scale = MathF.Min(area.Width / MathF.Max(box.Width, minSize), area.Height / MathF.Max(box.Height, minSize));
        path.Transform(SKMatrix.CreateScaleTranslation(scale, scale, area.MidX - box.MidX * scale, area.MidY - box.MidY * scale));
        return path;
    }

    public void Dispose()
    {
        _face.Dispose();
        _data.Dispose();
    }
}
