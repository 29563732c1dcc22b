using SkiaSharp;

namespace WrenfoldTools.Books;

/// <summary>Draws the water around a thing that floats.</summary>
internal static class WaterSurface
{
    /// <summary>Hides most of what lies below a waterline, which is curved as if seen from above, and surrounds the thing with ripples.</summary>
    /// <returns>A new picture. The given one is disposed of.</returns>
    public static SKBitmap Immerse(SKBitmap picture, float waterline)
    {
        // The height of the waterline's curve, compared with its width.
        const float Flatness = 0.09f;
        // The size of the outer ripple, compared with the waterline's curve. It is flattened less, so that a gap remains below the inner one.
        const float OuterRippleWidth = 1.12f;
        const float OuterRippleHeight = 1.48f;
        const byte AlphaBelowWater = 46;
        using var source = picture;
        var widest = TransparentPicture.VisiblePart(source, (int)waterline);
        var halfWidth = widest.Width / 2f;
        var curve = SKRect.Create(widest.MidX - halfWidth, waterline - halfWidth * Flatness, widest.Width, widest.Width * Flatness);
        var afloat = TransparentPicture.Empty(source.Info);
        using var canvas = new SKCanvas(afloat);
        using var above = new SKPath();
        above.AddRect(new SKRect(0, 0, source.Width, waterline));
        above.AddOval(curve);
        using (var faint = new SKPaint { Color = SKColors.White.WithAlpha(AlphaBelowWater) })
            canvas.DrawBitmap(source, 0, 0, faint);
        canvas.Save();
        canvas.ClipPath(above, antialias: true);
        canvas.DrawBitmap(source, 0, 0);
        canvas.Restore();
        var outer = SKRect.Inflate(curve, curve.Width * (OuterRippleWidth - 1) / 2, curve.Height * (OuterRippleHeight - 1) / 2);
        DrawRipple(curve, alpha: 230, width: 0.011f, angle: 180);
        DrawRipple(outer, alpha: 130, width: 0.008f, angle: 110);
        return afloat;

        void DrawRipple(SKRect area, byte alpha, float width, float angle)
        {
            using var white = new SKPaint
            {
                IsAntialias = true,
                IsStroke = true,
                StrokeCap = SKStrokeCap.Round,
                StrokeWidth = width * source.Width,
                Color = SKColors.White.WithAlpha(alpha),
            };
            // Around the lowest point, which is at 90 degrees.
            canvas.DrawArc(area, 90 - angle / 2, angle, useCenter: false, white);
        }
    }
}
