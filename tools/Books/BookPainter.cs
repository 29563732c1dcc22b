using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Paints the spreads of books, and the single people and things in them.</summary>
internal sealed class BookPainter : IDisposable
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>The colour of the gap between the pictures of a divided spread, which is that of the pages.</summary>
    private static readonly SKColor Paper = SKColor.Parse("#FFFBF0");

    // The sizes of pictures, in pixels.
    private const float VectorPixels = 512;
    private const int ThingPixels = 384;
    private const int SmallThingPixels = 256;
    private const int CloseThingPixels = 512;

    /// <summary>Things above this size, compared with the height of a child, get a picture with more pixels.</summary>
    private const float LargeThingSize = 0.8f;

    /// <summary>Pixels with less alpha do not count as visible.</summary>
    private const byte MinAlpha = 10;

    /// <summary>The folders in which pictures of things are looked for, in this order.</summary>
    private static readonly string[] PictureFolders = [IconBuilder.WordPictures, IconBuilder.ThingPictures, "Activities/Common/Stage/Props/"];

    private static readonly SKColor ShadowColour = new(40, 30, 60);

    /// <summary>The circles that make the cloud of a thought bubble, in pixels.</summary>
    private static readonly (float X, float Y, float Radius)[] ThoughtCloud =
        [(128, 104, 84), (70, 96, 44), (186, 96, 44), (92, 52, 40), (160, 50, 42), (100, 150, 42), (160, 150, 42)];

    /// <summary>The circles that lead from a thought bubble down to a thinker on its left.</summary>
    private static readonly (float X, float Y, float Radius)[] ThoughtTail = [(62, 206, 15), (36, 236, 9)];

    /// <summary>The place of the thing in a thought bubble.</summary>
    private static readonly SKRect ThoughtArea = SKRect.Create(66, 38, 124, 124);

    private readonly ContentContext _context;
    private readonly BookPropCatalog _props;
    private readonly BookFigurePainter _figures;

    /// <summary>The pictures of things as they are, by name.</summary>
    private readonly Dictionary<string, SKImage> _pictures = [];

    /// <summary>The finished pictures, by the keys of their looks.</summary>
    private readonly Dictionary<string, SKImage> _looks = [];

    /// <param name="family">The child whose family the relatives in the pictures are, or null.</param>
    public BookPainter(ContentContext context, string? family = null)
    {
        _context = context;
        _props = new BookPropCatalog(context);
        _figures = new BookFigurePainter(context, _props, PictureOf, family);
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values.Concat(_looks.Values))
            picture.Dispose();
    }

    public IReadOnlyList<BookThing> Layout(BookSpread spread) => BookLayout.Of(_props, spread);

    /// <summary>The names of all things that books can show. Those that content/books/things.txt describes come first.</summary>
    public IEnumerable<string> Names() => PictureFolders.SelectMany(NamesIn)
        .Concat(_props.Names)
        .Distinct()
        .OrderByDescending(name => _props.Names.Contains(name))
        .ThenBy(static name => name, StringComparer.Ordinal);

    public IEnumerable<string> BackdropNames() => NamesIn(BookBackdropStep.Painted);

    public SKImage ReadBackdrop(string name)
    {
        var texture = _context.Asset(BookBackdropStep.Painted + name, nameof(Texture)) ?? throw new FormatException($"there is no backdrop \"{name}\"");
        return SKImage.FromEncodedData(TextureFile.PictureOf(texture));
    }

    /// <summary>The size of a backdrop in pixels.</summary>
    public SKSizeI SizeOfBackdrop(string name)
    {
        using var picture = ReadBackdrop(name);
        return new SKSizeI(picture.Width, picture.Height);
    }

    /// <summary>The square picture of a look.</summary>
    public SKImage Paint(BookLook look)
    {
        if (_looks.TryGetValue(look.Key, out var known))
            return known;
        using var picture = look switch
        {
            { Part: BookLookPart.Thought } => PaintThought(look),
            { Part: BookLookPart.Blurred } => PaintBlurred(look),
            { Pose: null } => PaintThing(look),
            _ => _figures.Paint(look),
        };
        if (look.HasShadow)
            AddShadow(picture, look.Pose == null ? RiseOf(picture) : 0);
        return _looks[look.Key] = SKImage.FromBitmap(picture);
    }

    /// <summary>Paints a whole spread into the upper part of a canvas.</summary>
    public void PaintSpread(SKCanvas canvas, BookSpread spread)
    {
        var things = Layout(spread);
        if (!spread.IsDivided)
        {
            DrawScene(canvas, spread.BackdropOf(0), BookLayout.Width / 2f, ZoomOf(0), things);
            return;
        }

        const float Middle = BookLayout.Width / 2f;
        const float HalfGap = BookLayout.Gap / 2f;
        using var paper = new SKPaint { Color = Paper };
        canvas.DrawRect(SKRect.Create(BookLayout.Width, BookLayout.Height), paper);
        DrawPage(0, new SKRect(0, 0, Middle - HalfGap, BookLayout.Height));
        DrawPage(1, new SKRect(Middle + HalfGap, 0, BookLayout.Width, BookLayout.Height));

        void DrawPage(int page, SKRect area)
        {
            canvas.Save();
            canvas.ClipRect(area);
            DrawScene(canvas, spread.BackdropOf(page), BookLayout.Width * (0.25f + 0.5f * page), ZoomOf(page), things.Where(thing => thing.Page == page));
            canvas.Restore();
        }

        float ZoomOf(int page) => spread.Pages.Count == 0 ? 1 : BookSizes.Of(_props, spread, page).Zoom;
    }

    private IEnumerable<string> NamesIn(string folder) =>
        _context.PathsOf(nameof(Texture)).Where(path => path.StartsWith(folder, StringComparison.Ordinal)).Select(path => path[folder.Length..]);

    /// <summary>The picture of a thing without a shadow, as others hold it or think of it.</summary>
    private SKImage PictureOf(string name)
    {
        if (_pictures.TryGetValue(name, out var known))
            return known;
        var prop = _props[name];
        return _pictures[name] = prop switch
        {
            { Figure: var (figure, pose) } => PortraitPainter.PaintImage(new PosedFigure(_context, figure, pose).Pieces(), prop.Yaw, null, ThingPixels),
            { Model: { } model } => PortraitPainter.PaintImage(new PortraitFigure(_context, model, clip: null, time: 0).Pieces(), prop.Yaw, null, ThingPixels),
            _ when _props.IsPerson(name) => _figures.PaintHead(name, ThingPixels),
            _ => ReadPicture(prop.Picture ?? name),
        };
    }

    /// <summary>Reads a picture. Vector pictures are drawn in a higher resolution than that of the pack, since books show them larger.</summary>
    private SKImage ReadPicture(string name)
    {
        foreach (var folder in PictureFolders)
        {
            if (_context.Exists($"assets/{folder}{name}.svg"))
            {
                using var vector = new VectorPicture(_context.ReadText($"assets/{folder}{name}.svg"));
                return SKImage.FromEncodedData(vector.Draw(VectorPixels / MathF.Max(vector.Size.X, vector.Size.Y), isPart: true));
            }

            if (_context.Asset(folder + name, nameof(Texture)) is { } texture)
                return SKImage.FromEncodedData(TextureFile.PictureOf(texture));
        }

        throw new FormatException($"there is no picture \"{name}\"");
    }

    /// <param name="middle">The middle of the picture, on which it is enlarged.</param>
    private void DrawScene(SKCanvas canvas, string backdrop, float middle, float zoom, IEnumerable<BookThing> things)
    {
        using var image = ReadBackdrop(backdrop);
        canvas.DrawImage(image, BookLayout.BackdropArea(BookLayout.Width, middle, zoom), Smooth);
        using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(_props.StageOf(backdrop).Light), SKBlendMode.Modulate);
        using var lit = new SKPaint { ColorFilter = light };
        foreach (var thing in things)
        {
            var area = SKRect.Create(thing.UpperLeft.X, thing.UpperLeft.Y, thing.Size, thing.Size);
            canvas.DrawImage(Paint(thing.NextLook ?? thing.Look), area, Smooth, _props.TakesLight(thing.Look) ? lit : null);
        }
    }

    /// <summary>Scales the visible part of a thing's picture to the size of the square, and puts it on the ground.</summary>
    private SKBitmap PaintThing(BookLook look)
    {
        var name = look.Drawn ?? look.Name;
        var source = PictureOf(name);
        using var pixels = SKBitmap.FromImage(source);
        var visible = VisiblePart(pixels, 0);
        var prop = _props[name];
        var side = prop.Size > LargeThingSize ? ThingPixels : SmallThingPixels;
        if (look.IsClose)
            side = CloseThingPixels;
        var scale = side * BookThing.FilledShare / Math.Max(visible.Width, visible.Height);
        var picture = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        if (look.IsMirrored)
            canvas.Scale(-1, 1, side / 2f, 0);
        var ground = side * BookThing.GroundShare;
        var area = SKRect.Create((side - visible.Width * scale) / 2, ground - visible.Height * scale, visible.Width * scale, visible.Height * scale);
        if (look.Part == BookLookPart.Front)
        {
            var end = prop.Blanket > 0 ? area.Left + prop.Blanket * area.Width : side;
            canvas.ClipRect(new SKRect(0, ground - prop.Front * side * BookThing.FilledShare, end, side));
        }

        var tilt = prop.LyingTilt ?? prop.Tilt;
        if (tilt != 0)
        {
            // A turned picture is smaller so that its corners stay inside, and in the middle.
            const float TurnedScale = 0.84f;
            canvas.Translate(0, side / 2f - area.MidY);
            canvas.RotateDegrees(tilt, area.MidX, area.MidY);
            canvas.Scale(TurnedScale, TurnedScale, area.MidX, area.MidY);
        }

        canvas.DrawImage(source, visible, area, Smooth);
        if (tilt != 0 && !prop.IsFlat)
            return OnGround(picture);
        return look.IsAfloat ? InWater(picture, ground - prop.Draught * side * BookThing.FilledShare) : picture;
    }

    /// <summary>Moves what a picture shows down to the ground.</summary>
    private static SKBitmap OnGround(SKBitmap picture)
    {
        using var source = picture;
        var moved = Cleared(source.Info);
        using var canvas = new SKCanvas(moved);
        canvas.DrawBitmap(source, 0, source.Height * BookThing.GroundShare - VisiblePart(source, 0).Bottom);
        return moved;
    }

    /// <summary>Hides most of what lies below a waterline, which is curved as if seen from above, and surrounds the thing with ripples.</summary>
    private static SKBitmap InWater(SKBitmap picture, float waterline)
    {
        // The height of the waterline's curve compared with its width, and the size of the outer ripple compared with the waterline.
        const float Flatness = 0.09f;
        const float OuterRipple = 1.12f;
        const byte AlphaBelowWater = 46;
        using var source = picture;
        var widest = VisiblePart(source, (int)waterline);
        var halfWidth = widest.Width / 2f;
        var curve = SKRect.Create(widest.MidX - halfWidth, waterline - halfWidth * Flatness, widest.Width, widest.Width * Flatness);
        var afloat = Cleared(source.Info);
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
        var outer = SKRect.Inflate(curve, curve.Width * (OuterRipple - 1) / 2, curve.Height * (OuterRipple - 1) * 2);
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

    private static SKBitmap Cleared(SKImageInfo info)
    {
        var picture = new SKBitmap(info);
        picture.Erase(SKColors.Transparent);
        return picture;
    }

    /// <summary>Paints a thing that is too near to the viewer to be in focus.</summary>
    private SKBitmap PaintBlurred(BookLook look)
    {
        const float Blur = 0.02f;
        var shade = new SKColor(205, 215, 225);
        using var sharp = PaintThing(look);
        using var image = SKImage.FromBitmap(sharp);
        var picture = new SKBitmap(sharp.Info);
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        using var filter = SKImageFilter.CreateBlur(Blur * sharp.Width, Blur * sharp.Width);
        using var darker = SKColorFilter.CreateBlendMode(shade, SKBlendMode.Modulate);
        using var paint = new SKPaint { ImageFilter = filter, ColorFilter = darker };
        canvas.DrawImage(image, 0, 0, paint);
        return picture;
    }

    /// <summary>Paints a thing in a thought bubble.</summary>
    private SKBitmap PaintThought(BookLook look)
    {
        const int Side = SmallThingPixels;
        const int RimWidth = 4;
        var picture = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        using var rim = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#C3D2EE") };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var (paint, rimWidth) in new[] { (rim, RimWidth), (white, 0) })
        {
            foreach (var (x, y, radius) in ThoughtCloud)
                canvas.DrawCircle(x, y, radius + rimWidth, paint);
            foreach (var (x, y, radius) in ThoughtTail)
                canvas.DrawCircle(look.IsMirrored ? Side - x : x, y, radius + rimWidth, paint);
        }

        canvas.DrawImage(PictureOf(look.Name), ThoughtArea, Smooth);
        return picture;
    }

    /// <summary>The height between the points at which the two ends of a thing touch the ground, since its wheels or legs are not all equally near.</summary>
    private static float RiseOf(SKBitmap picture)
    {
        // The part of the width that counts as an end, and the greatest rise, above which an end hangs in the air, as a share of the picture's side.
        const float EndShare = 0.3f;
        const float MaxRise = 0.08f;
        var visible = VisiblePart(picture, 0);
        var endWidth = (int)(visible.Width * EndShare);
        var left = LowestRow(picture, visible.Left, visible.Left + endWidth);
        var right = LowestRow(picture, visible.Right - endWidth, visible.Right);
        var rise = visible.Bottom - 1 - Math.Min(left, right);
        return rise <= MaxRise * picture.Width ? rise : 0;
    }

    /// <summary>The lowest row with a visible pixel between two columns.</summary>
    private static int LowestRow(SKBitmap picture, int left, int right)
    {
        for (var y = picture.Height - 1; y >= 0; y--)
        {
            for (var x = left; x < right; x++)
            {
                if (picture.GetPixel(x, y).Alpha >= MinAlpha)
                    return y;
            }
        }

        return 0;
    }

    /// <summary>Draws a shadow on the ground: a soft one, as wide as the lowest part of the picture, and a dark one below each foot, leg or wheel.</summary>
    /// <param name="rise">The height in pixels by which the farthest part of the thing that touches the ground lies above the nearest one.</param>
    private static void AddShadow(SKBitmap picture, float rise)
    {
        // The lowest part of the picture, and the shadow's height compared with its width.
        const float LowestShare = 0.12f;
        const float Flatness = 0.17f;

        // The share of its height by which the soft shadow lies farther back, below the body and not before it.
        const float Setback = 0.3f;

        // The smallest size of half the shadow, as shares of the picture's side.
        const float MinHalfWidth = 0.01f;
        const float MinHalfHeight = 0.006f;
        var side = picture.Width;
        var visible = VisiblePart(picture, 0);
        var lowest = VisiblePart(picture, visible.Bottom - (int)(visible.Height * LowestShare));
        var ground = side * BookThing.GroundShare;
        var room = side * (1 - BookThing.GroundShare);
        using var canvas = new SKCanvas(picture);
        DrawContactShadow(canvas, picture, ground - rise);
        Draw(width: 0.5f, blur: 0.006f, alpha: 62);
        Draw(width: 0.68f, blur: 0.018f, alpha: 58);

        void Draw(float width, float blur, byte alpha)
        {
            var halfWidth = Math.Min(lowest.Width * width + side * MinHalfWidth, Math.Min(lowest.MidX, side - lowest.MidX) - 3 * blur * side);
            var halfHeight = Math.Min(halfWidth * Flatness + side * MinHalfHeight, room - 2 * blur * side + rise / 2);
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, side * blur);
            using var paint = new SKPaint { IsAntialias = true, Color = ShadowColour.WithAlpha(alpha), BlendMode = SKBlendMode.DstOver, MaskFilter = filter };
            canvas.DrawOval(lowest.MidX, ground - rise / 2 - halfHeight * Setback, halfWidth, halfHeight, paint);
        }
    }

    /// <summary>Draws the narrow, dark shadows where a thing touches the ground: its own outline, a little lower.</summary>
    /// <param name="highestGround">The row of the farthest point at which it touches the ground.</param>
    private static void DrawContactShadow(SKCanvas canvas, SKBitmap picture, float highestGround)
    {
        // Shares of the picture's side.
        const float Offset = 0.011f;
        const float Blur = 0.004f;
        const float Tolerance = 0.02f;
        const byte Alpha = 130;
        var side = picture.Width;
        using var copy = picture.Copy();
        using var outline = SKImage.FromBitmap(copy);
        using var blur = SKImageFilter.CreateBlur(side * Blur, side * Blur);
        using var dark = SKColorFilter.CreateBlendMode(ShadowColour.WithAlpha(Alpha), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = dark, BlendMode = SKBlendMode.DstOver };
        canvas.Save();
        canvas.ClipRect(new SKRect(0, highestGround - side * Tolerance, side, side));
        canvas.DrawImage(outline, 0, side * Offset, paint);
        canvas.Restore();
    }

    /// <summary>The smallest rectangle with all visible pixels from a row on; the whole picture if there are none.</summary>
    private static SKRectI VisiblePart(SKBitmap picture, int fromRow)
    {
        const int BytesPerPixel = 4;
        const int AlphaOffset = 3;
        // The bitmap calculates its properties anew each time.
        var pixels = picture.GetPixelSpan();
        var width = picture.Width;
        var height = picture.Height;
        var rowBytes = picture.RowBytes;
        var left = width;
        var top = height;
        var right = 0;
        var bottom = 0;
        for (var y = Math.Max(fromRow, 0); y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (pixels[y * rowBytes + x * BytesPerPixel + AlphaOffset] < MinAlpha)
                    continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = Math.Max(bottom, y + 1);
            }
        }

        return right > left ? new SKRectI(left, top, right, bottom) : new SKRectI(0, 0, width, height);
    }
}
