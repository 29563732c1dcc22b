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
    /// <summary>The colour of the gap between the pictures of a divided spread, which is that of the pages.</summary>
    private static readonly SKColor Paper = SKColor.Parse("#FFFBF0");

    // The sizes of pictures, in pixels.
    private const float VectorPixels = 512;
    private const int ThingPixels = 384;
    private const int SmallThingPixels = 256;
    private const int CloseThingPixels = 512;

    /// <summary>Things above this size, compared with the height of a child, get a picture with more pixels.</summary>
    private const float LargeThingSize = 0.8f;

    /// <summary>The folders in which pictures of things are looked for, in this order.</summary>
    private static readonly string[] PictureFolders = [PictureSources.Words, PictureSources.Things, "Activities/Common/Stage/Props/"];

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
            { Style: BookLookStyle.Thought } => PaintThought(look),
            { Style: BookLookStyle.Blurred } => PaintBlurred(look),
            { Pose: null } => PaintThing(look),
            _ => _figures.Paint(look),
        };
        if (look.HasShadow)
            GroundShadow.Add(picture, look.Pose == null ? GroundShadow.RiseOf(picture) : 0);
        return _looks[look.Key] = SKImage.FromBitmap(picture);
    }

    /// <summary>Paints a whole spread at the upper end of a canvas.</summary>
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

    /// <param name="middle">The middle of the picture, which stays in its place when the backdrop is enlarged.</param>
    private void DrawScene(SKCanvas canvas, string backdrop, float middle, float zoom, IEnumerable<BookThing> things)
    {
        using var image = ReadBackdrop(backdrop);
        canvas.DrawImage(image, BookLayout.BackdropArea(BookLayout.Width, middle, zoom), PictureScaling.Smooth);
        using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(_props.StageOf(backdrop).Light), SKBlendMode.Modulate);
        using var lit = new SKPaint { ColorFilter = light };
        foreach (var thing in things)
        {
            var area = SKRect.Create(thing.UpperLeft.X, thing.UpperLeft.Y, thing.Size, thing.Size);
            canvas.DrawImage(Paint(thing.NextLook ?? thing.Look), area, PictureScaling.Smooth, _props.TakesLight(thing.Look) ? lit : null);
        }
    }

    /// <summary>Scales the visible part of a thing's picture to the size of the square, and puts it on the ground.</summary>
    private SKBitmap PaintThing(BookLook look)
    {
        var name = look.Drawn ?? look.Name;
        var source = PictureOf(name);
        using var pixels = SKBitmap.FromImage(source);
        var visible = TransparentPicture.VisiblePart(pixels, 0);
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
        if (look.Style == BookLookStyle.Front)
            ClipToFront(canvas, prop, area, side);
        var tilt = prop.LyingTilt ?? prop.Tilt;
        if (tilt != 0)
            Turn(canvas, tilt, area, side);
        canvas.DrawImage(source, visible, area, PictureScaling.Smooth);
        // A turned thing was drawn in the middle. It must stand on the ground again, unless it floats or lies flat.
        if (tilt != 0 && !prop.IsFlat)
            return OnGround(picture);
        return look.IsAfloat ? WaterSurface.Immerse(picture, ground - prop.Draught * side * BookThing.FilledShare) : picture;
    }

    /// <summary>Leaves only the part that hides the things inside a container, or the sleeper under a blanket.</summary>
    private static void ClipToFront(SKCanvas canvas, BookProp prop, SKRect area, int side)
    {
        // The height of the bare mattress, compared with that of the blanket. It hides the hair that would hang down before the bed.
        const float MattressHeight = 0.85f;
        var ground = side * BookThing.GroundShare;
        var height = prop.Front * side * BookThing.FilledShare;
        var end = prop.Blanket > 0 ? area.Left + prop.Blanket * area.Width : side;
        using var front = new SKPath();
        front.AddRect(new SKRect(0, ground - height, end, side));
        front.AddRect(new SKRect(end, ground - height * MattressHeight, side, side));
        canvas.ClipPath(front);
    }

    /// <summary>Turns what is drawn next. It is also scaled down and centred, so that its corners stay inside the picture.</summary>
    private static void Turn(SKCanvas canvas, float degrees, SKRect area, int side)
    {
        const float TurnedScale = 0.84f;
        canvas.Translate(0, side / 2f - area.MidY);
        canvas.RotateDegrees(degrees, area.MidX, area.MidY);
        canvas.Scale(TurnedScale, TurnedScale, area.MidX, area.MidY);
    }

    /// <summary>Moves what a picture shows down to the ground.</summary>
    /// <returns>A new picture. The given one is disposed of.</returns>
    private static SKBitmap OnGround(SKBitmap picture)
    {
        using var source = picture;
        var moved = TransparentPicture.Empty(source.Info);
        using var canvas = new SKCanvas(moved);
        canvas.DrawBitmap(source, 0, source.Height * BookThing.GroundShare - TransparentPicture.VisiblePart(source, 0).Bottom);
        return moved;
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

        canvas.DrawImage(PictureOf(look.Name), ThoughtArea, PictureScaling.Smooth);
        return picture;
    }
}
