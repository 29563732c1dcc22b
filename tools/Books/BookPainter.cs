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

/// <summary>Paints whatever stands in books, and whole spreads of it.</summary>
internal sealed class BookPainter : IDisposable
{
    public const string Backdrops = "Activities/Common/Stage/Backdrops/";

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Between the pictures of a divided spread, as the pages below them.</summary>
    public static readonly SKColor Paper = SKColor.Parse("#FFFBF0");

    private const float VectorPixels = 512;
    private const int ThingPixels = 384;
    private const int SmallThingPixels = 256;
    private const byte SmallestAlpha = 10;

    private static readonly string[] PictureFolders = [IconBuilder.WordPictures, IconBuilder.ThingPictures, "Activities/Common/Stage/Props/"];

    private readonly ContentContext _context;
    private readonly BookProps _props;
    private readonly BookFigurePainter _figures;
    private readonly Dictionary<string, SKImage> _pictures = [];
    private readonly Dictionary<string, SKImage> _looks = [];

    public BookPainter(ContentContext context)
    {
        _context = context;
        _props = new BookProps(context);
        _figures = new BookFigurePainter(context, _props, PictureOf);
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values.Concat(_looks.Values))
            picture.Dispose();
    }

    public IReadOnlyList<BookThing> Layout(BookSpread spread) => BookLayout.Of(_props, spread);

    /// <summary>Everything that can stand in a book without a pose.</summary>
    public IEnumerable<string> Names() => PictureFolders.SelectMany(NamesIn)
        .Concat(_props.Names).Distinct().OrderByDescending(name => _props.Names.Contains(name)).ThenBy(static name => name, StringComparer.Ordinal);

    public IEnumerable<string> BackdropNames() => NamesIn(Backdrops);

    /// <summary>In pixels.</summary>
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
            { Pose: null } => PaintThing(look),
            _ => _figures.Paint(look),
        };
        if (look.HasShadow)
            AddShadow(picture);
        return _looks[look.Key] = SKImage.FromBitmap(picture);
    }

    /// <summary>Paints all of a spread into the upper part of a canvas.</summary>
    public void PaintSpread(SKCanvas canvas, BookSpread spread)
    {
        var things = Layout(spread);
        if (!spread.IsDivided)
        {
            DrawScene(canvas, spread.BackdropOf(0), things);
            return;
        }

        const float Middle = BookLayout.Width / 2f, Half = BookLayout.Gap / 2f;
        canvas.DrawRect(SKRect.Create(BookLayout.Width, BookLayout.Height), new SKPaint { Color = Paper });
        for (var page = 0; page < 2; page++)
        {
            canvas.Save();
            canvas.ClipRect(page == 0 ? new SKRect(0, 0, Middle - Half, BookLayout.Height) : new SKRect(Middle + Half, 0, BookLayout.Width, BookLayout.Height));
            DrawScene(canvas, spread.BackdropOf(page), things.Where(thing => thing.Page == page));
            canvas.Restore();
        }
    }

    private IEnumerable<string> NamesIn(string folder) =>
        _context.PiecesOf(nameof(Texture)).Where(path => path.StartsWith(folder, StringComparison.Ordinal)).Select(path => path[folder.Length..]);

    /// <summary>The picture of a word or thing as it is, to be held or thought of.</summary>
    private SKImage PictureOf(string name)
    {
        if (_pictures.TryGetValue(name, out var known))
            return known;
        var prop = _props[name];
        var bytes = prop switch
        {
            { Figure: var (figure, pose) } => PortraitPainter.Paint(new PosedFigure(_context, figure, pose).Pieces(), prop.Yaw, null, ThingPixels),
            { Model: { } model } => PortraitPainter.Paint(new PortraitFigure(_context, model, clip: null, at: 0).Pieces(), prop.Yaw, null, ThingPixels),
            _ when _props.IsPerson(name) => _figures.PaintHead(name, ThingPixels),
            _ => ReadPicture(prop.Picture ?? name),
        };
        return _pictures[name] = SKImage.FromEncodedData(bytes);
    }

    /// <summary>Draws a vector picture anew, since buses and castles are larger here than as the picture of a word.</summary>
    private byte[] ReadPicture(string name)
    {
        foreach (var folder in PictureFolders)
        {
            if (_context.Exists($"assets/{folder}{name}.svg"))
            {
                using var vector = new VectorPicture(_context.ReadText($"assets/{folder}{name}.svg"));
                return vector.Draw(VectorPixels / MathF.Max(vector.Size.X, vector.Size.Y));
            }

            if (_context.Piece(folder + name, nameof(Texture)) is { } picture)
                return picture[1..];
        }

        throw new FormatException($"there is no picture \"{name}\"");
    }

    public SKImage ReadBackdrop(string name) => SKImage.FromEncodedData(
        _context.Piece(Backdrops + name, nameof(Texture))?[1..] ?? throw new FormatException($"there is no backdrop \"{name}\""));

    private void DrawScene(SKCanvas canvas, string backdrop, IEnumerable<BookThing> things)
    {
        using var image = ReadBackdrop(backdrop);
        canvas.DrawImage(image, SKRect.Create(BookLayout.Width, BookLayout.Height), Smooth);
        foreach (var thing in things)
            canvas.DrawImage(Paint(thing.NextLook ?? thing.Look), SKRect.Create(thing.UpperLeft.X, thing.UpperLeft.Y, thing.Size, thing.Size), Smooth);
    }

    /// <summary>Lets the visible part of a picture fill the square and stand on its ground.</summary>
    private SKBitmap PaintThing(BookLook look)
    {
        var source = PictureOf(look.Name);
        using var pixels = SKBitmap.FromImage(source);
        var seen = VisiblePart(pixels, 0);
        var prop = _props[look.Name];
        var side = prop.Size > 0.8f ? ThingPixels : SmallThingPixels;
        var scale = side * BookThing.FilledShare / Math.Max(seen.Width, seen.Height);
        var picture = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        if (look.IsMirrored)
            canvas.Scale(-1, 1, side / 2f, 0);
        var ground = side * BookThing.GroundShare;
        if (look.Part == BookLookPart.Front)
            canvas.ClipRect(new SKRect(0, ground - prop.Front * side * BookThing.FilledShare, side, side));
        var place = SKRect.Create((side - seen.Width * scale) / 2, ground - seen.Height * scale, seen.Width * scale, seen.Height * scale);
        canvas.DrawImage(source, seen, place, Smooth);
        return picture;
    }

    private SKBitmap PaintThought(BookLook look)
    {
        const int Side = SmallThingPixels;
        var picture = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        using var rim = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#C3D2EE") };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // The small bubbles lead down to the head of the one who thinks.
        var head = look.IsMirrored ? 1 : -1;
        (float X, float Y, float Radius)[] bubbles =
        [
            (128, 104, 84), (70, 96, 44), (186, 96, 44), (92, 52, 40), (160, 50, 42), (100, 150, 42), (160, 150, 42),
            (128 + head * 66, 206, 15), (128 + head * 92, 236, 9),
        ];
        foreach (var (paint, wider) in new[] { (rim, 4), (white, 0) })
        {
            foreach (var (x, y, radius) in bubbles)
                canvas.DrawCircle(x, y, radius + wider, paint);
        }

        canvas.DrawImage(PictureOf(look.Name), SKRect.Create(66, 38, 124, 124), Smooth);
        return picture;
    }

    /// <summary>Draws a soft shadow under whatever touches or hovers above the ground.</summary>
    private static void AddShadow(SKBitmap picture)
    {
        const float LowestShare = 0.12f, Flatness = 0.16f;
        var side = picture.Width;
        var all = VisiblePart(picture, 0);
        var low = VisiblePart(picture, all.Bottom - (int)(all.Height * LowestShare));
        var ground = side * BookThing.GroundShare;
        var halfWidth = Math.Min(low.Width * 0.56f + side * 0.015f, side * 0.49f);
        var halfHeight = Math.Min(halfWidth * Flatness + side * 0.01f, side * (1 - BookThing.GroundShare) * 0.8f);
        using var canvas = new SKCanvas(picture);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, side * 0.008f);
        using var paint = new SKPaint { IsAntialias = true, Color = new SKColor(40, 30, 60, 70), BlendMode = SKBlendMode.DstOver, MaskFilter = blur };
        canvas.DrawOval(low.MidX, ground, halfWidth, halfHeight, paint);
    }

    private static SKRectI VisiblePart(SKBitmap picture, int fromRow)
    {
        const int BytesPerPixel = 4, AlphaOffset = 3;
        var pixels = picture.GetPixelSpan();
        var (left, top, right, bottom) = (picture.Width, picture.Height, 0, 0);
        for (var y = Math.Max(fromRow, 0); y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
            {
                if (pixels[y * picture.RowBytes + x * BytesPerPixel + AlphaOffset] < SmallestAlpha)
                    continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = Math.Max(bottom, y + 1);
            }
        }

        return right > left ? new SKRectI(left, top, right, bottom) : new SKRectI(0, 0, picture.Width, picture.Height);
    }
}
