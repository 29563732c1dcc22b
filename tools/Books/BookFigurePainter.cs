using System;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Paints people and animals in their poses, with what they wear and hold.</summary>
internal sealed class BookFigurePainter(ContentContext context, BookProps props, Func<string, SKImage> pictureOf)
{
    private const float UsualMetres = 1.65f;
    private const float WideMetres = 2.4f;

    /// <summary>For a child with a hat that jumps.</summary>
    private const float DressedMetres = 1.9f;
    private const int PixelsPerMetre = 280;

    /// <summary>Hands that are farther apart hold a thing in the upper one alone.</summary>
    private const float TogetherMetres = 0.36f;

    private const float SmallestHeld = 0.26f;

    /// <summary>How much the square picture of a posed figure shows.</summary>
    public static float MetresOf(BookProps props, BookItem item) => MetresOf(props, item.Name, item.Held, item.Worn.Count > 0);

    /// <summary>Paints a figure into a square, with the ground at <see cref="BookThing.GroundShare"/>.</summary>
    public SKBitmap Paint(BookLook look)
    {
        var metres = MetresOf(props, look.Name, look.Held, look.Worn.Length > 0);
        var garments = look.Worn.Split('+', StringSplitOptions.RemoveEmptyEntries).Select(props.Garment).ToList();
        var kind = props.IsGirl(look.Name) ? "girl" : "boy";
        var clothes = garments.Select(garment => garment[kind]).Where(static piece => piece.Length > 0).ToList();
        var gloves = garments.Select(static garment => garment["hands"]).FirstOrDefault(static colour => colour.Length > 0);
        var figure = new PosedFigure(context, look.Name, look.Pose!, clothes, gloves);
        var pieces = figure.Pieces();
        foreach (var garment in garments.Where(static garment => garment["model"].Length > 0))
        {
            foreach (var joint in garment.List("joint"))
                pieces.AddRange(PortraitStep.PropPieces(context, Prop(garment), figure.MatrixOf(joint)));
        }

        var picture = SKBitmap.Decode(PortraitPainter.Paint(pieces, look.Yaw, null, (int)(PixelsPerMetre * metres), metres));
        if (look.Held != null)
            DrawHeld(picture, look.Held, HandOf(figure, look.Yaw, metres), metres);
        return picture;
    }

    /// <summary>Paints somebody's head and shoulders.</summary>
    public byte[] PaintHead(string person, int size)
    {
        const float ChildShoulders = 0.42f, GrownUpShoulders = 0.72f, Highest = 3;
        var lowest = props.IsGrownUp(person) ? GrownUpShoulders : ChildShoulders;
        return PortraitPainter.Paint(new PosedFigure(context, person, "Stand").Pieces(), 0, new Vector2(lowest, Highest), size);
    }

    private static float MetresOf(BookProps props, string name, string? held, bool isDressed)
    {
        var holdsLargeThing = held != null && (props[held].IsHeldBelow || props[held].Size > 0.7f);
        if (props.IsGrownUp(name) || props[name].Size > 1 || holdsLargeThing)
            return WideMetres;
        return isDressed ? DressedMetres : UsualMetres;
    }

    private static JObject Prop(SheetEntry garment)
    {
        var prop = new JObject { ["model"] = garment["model"] };
        foreach (var place in new[] { "position", "rotation" }.Where(place => garment[place].Length > 0))
            prop[place] = new JArray(garment.List(place).Select(static number => float.Parse(number, System.Globalization.CultureInfo.InvariantCulture)));
        if (garment["scale"] is { Length: > 0 } scale)
            prop["scale"] = float.Parse(scale, System.Globalization.CultureInfo.InvariantCulture);
        return prop;
    }

    private static Vector2 HandOf(PosedFigure figure, float yaw, float metres)
    {
        var left = figure.PlaceOf("handL");
        var right = figure.PlaceOf("handR");
        var hand = Vector3.Distance(left, right) < TogetherMetres ? (left + right) / 2 : left.Y > right.Y ? left : right;
        return PortraitPainter.PlaceOf(hand, yaw, metres);
    }

    private void DrawHeld(SKBitmap picture, string held, Vector2 hand, float metres)
    {
        var prop = props[held];
        var side = MathF.Max(prop.Size, SmallestHeld) / metres * picture.Width;
        var middle = hand * picture.Width;
        var upper = prop.IsHeldBelow ? middle.Y - side * 0.97f : middle.Y - side / 2;
        using var canvas = new SKCanvas(picture);
        canvas.DrawImage(pictureOf(held), SKRect.Create(middle.X - side / 2, upper, side, side), BookPainter.Smooth);
    }
}
