using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Paints people and animals in their poses, with their clothes and the things that they hold.</summary>
/// <param name="family">The child whose family the relatives in the pictures are, or null.</param>
internal sealed class BookFigurePainter(ContentContext context, BookPropCatalog props, Func<string, SKImage> pictureOf, string? family)
{
    // The height that a figure's picture covers.
    private const float DefaultMetres = 1.65f;
    private const float LargeFigureMetres = 2.4f;

    /// <summary>The height for figures with clothes and for tall animals, which leaves room for the hat of a jumping child.</summary>
    private const float DressedMetres = 1.9f;

    /// <summary>The pose that opens the mouth. It is added to another pose.</summary>
    private const string OpenMouth = "&MouthOpen";

    /// <summary>The pose with the open mouth of a person, which shows no upper teeth.</summary>
    private const string Talking = "TalkOpen";

    private const string Boots = "Boots";

    /// <summary>The scarf of a monkey boy. The monkey of the books is a girl, whose own scarf would poke through it.</summary>
    private const string MonkeyBoyScarf = "monkey_boy_mesh";

    private const int PixelsPerMetre = 280;
    private const int ClosePixelsPerMetre = 420;

    /// <summary>The smallest size at which held things are drawn, in metres.</summary>
    private const float MinHeldSize = 0.26f;

    /// <summary>Held things above this size, compared with the height of a child, need a larger picture.</summary>
    private const float LargeHeldSize = 0.7f;

    /// <summary>The distance of the hand from the upper edge of a thing that is held at its lower end, as a share of the thing's size.</summary>
    private const float GripShare = 0.97f;

    /// <summary>The distance of a handle from the upper edge of its thing's picture, as a share of its size.</summary>
    private const float HandleShare = 0.08f;

    /// <summary>The height in metres by which a thing that somebody eats covers the mouth.</summary>
    private const float BiteHeight = 0.025f;

    /// <summary>The greatest height in metres by which the ends of food rise above the mouth that eats it, so that a banana does not hide the eyes.</summary>
    private const float MaxHeightAboveMouth = 0.05f;

    /// <summary>The height in metres that the square picture of a figure covers.</summary>
    public static float MetresOf(BookPropCatalog props, BookItem item) => MetresOf(props, item.Name, item.Pose, item.Held, item.Worn.Count > 0);

    /// <summary>Paints the square picture of a figure, with the ground at <see cref="BookThing.GroundShare"/>.</summary>
    public SKBitmap Paint(BookLook look)
    {
        var metres = MetresOf(props, look.Name, look.Pose, look.Held, look.Worn.Length > 0);
        var garments = look.Worn.Split('+', StringSplitOptions.RemoveEmptyEntries).Select(props.Garment).ToList();
        var gender = props.IsGirl(look.Name) ? "girl" : "boy";
        var clothes = garments.Select(garment => garment[gender]).Where(static piece => piece.Length > 0).ToList();
        var gloves = garments.Select(static garment => garment["hands"]).FirstOrDefault(static colour => colour.Length > 0);
        var isPerson = props.IsPerson(look.Name);
        var figureLook = new FigureLook { Clothes = clothes, Gloves = gloves, Family = family, Mouth = isPerson ? MouthOf(look) : null };
        var figure = new PosedFigure(context, look.Name, PoseOf(look), figureLook);
        var pieces = figure.Pieces([MonkeyBoyScarf, .. garments.SelectMany(static garment => garment.List("hides"))]);
        Reshape(figure, pieces, BookPoses.WithoutGaze(look.Pose!), isPerson, wearsBoots: garments.Exists(static garment => garment.Name == Boots));
        foreach (var garment in garments.Where(static garment => garment["model"].Length > 0))
        {
            foreach (var joint in garment.List("joint"))
                pieces.AddRange(PortraitStep.PropPieces(context, Prop(garment), figure.TransformOf(joint)));
        }

        var pixelsPerMetre = look.IsClose ? ClosePixelsPerMetre : PixelsPerMetre;
        var picture = PortraitPainter.PaintBitmap(pieces, look.Yaw, null, (int)(pixelsPerMetre * metres), metres);
        if (look.Held != null)
            DrawHeld(picture, look, figure, metres);
        if (look.Held != null && props[look.Held].IsClasped)
            DrawHand(picture, look, figure, pieces, metres);
        return picture;
    }

    /// <summary>The pose in which a figure is painted. An animal that speaks or calls opens its mouth.</summary>
    private string PoseOf(BookLook look)
    {
        var action = BookPoses.WithoutGaze(look.Pose!);
        var gaze = look.Pose![action.Length..];
        var isPerson = props.IsPerson(look.Name);
        var pose = BookPoses.WithoutMood(action)!;
        if (props.IsAdult(look.Name))
            pose = BookPoses.OfAdult(pose);
        // An umbrella must be above the head, and a phone at the ear.
        var needsHandAtHead = look.Held != null && (props[look.Held].Size > LargeHeldSize || BookPoses.HoldsAtEar(pose));
        if (isPerson && !needsHandAtHead)
            pose = BookPoses.WithFreeHand(pose, props.HasPigtails(look.Name));
        var isOpen = BookPoses.IsCalling(pose) || (look.IsSpeaking && !BookPoses.HangsHead(pose) && !BookPoses.HasShutEyes(pose));
        return !isPerson && isOpen ? pose + OpenMouth + gaze : pose + gaze;
    }

    /// <summary>Changes the mesh where the pose alone does not suffice: face, collar, what touches the ground or lies in bed, and legs in boots.</summary>
    private static void Reshape(PosedFigure figure, List<PortraitPiece> pieces, string action, bool isPerson, bool wearsBoots)
    {
        if (!isPerson && BookPoses.IsUnhappy(action))
            Frown.Apply(figure, pieces, BookPoses.HangsHead(BookPoses.WithoutMood(action)!));
        if (BookPoses.IsAngry(action))
            Scowl.Apply(figure, pieces);
        if (isPerson)
            SmoothCollar.Apply(figure, pieces);
        if (!isPerson)
            PressOnGround(pieces);
        else if (BookPoses.IsAsleep(action))
            TuckIn(figure, pieces);
        if (wearsBoots)
            TuckedLegs.Apply(figure, pieces);
    }

    /// <summary>Flattens the part of a lying or sitting animal that would sink into the ground.</summary>
    private static void PressOnGround(List<PortraitPiece> pieces)
    {
        foreach (var piece in pieces)
        {
            foreach (ref var position in piece.Positions.AsSpan())
                position.Y = MathF.Max(position.Y, 0);
        }
    }

    /// <summary>Lowers the hands of somebody who sleeps on the back, so that the blanket covers them.</summary>
    private static void TuckIn(PosedFigure figure, List<PortraitPiece> pieces)
    {
        // The height of the blanket above the neck, in metres.
        const float BlanketHeight = 0.02f;
        var neck = figure.PositionOf("neck");
        var towardsFeet = MathF.Sign(figure.PositionOf("footL").X - neck.X);
        foreach (var piece in pieces)
        {
            foreach (ref var position in piece.Positions.AsSpan())
            {
                if (MathF.Sign(position.X - neck.X) == towardsFeet)
                    position.Y = MathF.Min(position.Y, neck.Y + BlanketHeight);
            }
        }
    }

    /// <summary>Paints the head and shoulders of a person.</summary>
    public SKImage PaintHead(string person, int size)
    {
        // Heights in metres.
        const float ChildShoulders = 0.42f;
        const float AdultShoulders = 0.8f;
        const float Top = 3;
        var shoulders = props.IsAdult(person) ? AdultShoulders : ChildShoulders;
        var figure = new PosedFigure(context, person, "Stand", new FigureLook { Family = family });
        return PortraitPainter.PaintImage(figure.Pieces(), 0, new Vector2(shoulders, Top), size);
    }

    private static float MetresOf(BookPropCatalog props, string name, string? pose, string? held, bool isDressed)
    {
        var holdsLargeThing = held != null && (props[held].IsHeldBelow || props[held].Size > LargeHeldSize);
        // A lying animal reaches below the ground line, where a large picture has more room.
        if (props.IsAdult(name) || props[name].Size > 1 || holdsLargeThing || BookPoses.IsLying(pose))
            return LargeFigureMetres;
        // Tall animals have ears or a tail that need the room of a hat.
        return isDressed || props[name].PosedHeight > 1 ? DressedMetres : DefaultMetres;
    }

    /// <summary>The mouth that suits the pose of a person. The last part of a combined pose is the expression.</summary>
    private static string MouthOf(BookLook look)
    {
        var pose = BookPoses.WithoutGaze(look.Pose!);
        var expression = pose[(pose.LastIndexOfAny(['~', '+', '&']) + 1)..];
        var mouth = ChildOutfit.MouthOf(pose.EndsWith(OpenMouth, StringComparison.Ordinal) ? Talking : expression);
        return look.IsSpeaking && !BookPoses.HasShutEyes(pose) ? ChildOutfit.Opened(mouth) : mouth;
    }

    /// <summary>Converts a garment with a model of its own, such as a hat, to a prop of a portrait.</summary>
    private static JObject Prop(SheetEntry garment)
    {
        var prop = new JObject { ["model"] = garment["model"] };
        foreach (var vector in new[] { "position", "rotation" }.Where(vector => garment[vector].Length > 0))
            prop[vector] = new JArray(garment.List(vector).Select(garment.ParseNumber));
        if (garment["scale"] is { Length: > 0 } scale)
            prop["scale"] = garment.ParseNumber(scale);
        return prop;
    }

    /// <summary>The position in the picture at which a figure holds things.</summary>
    private static Vector2 HandPositionOf(PosedFigure figure, float yaw, float metres) =>
        PortraitPainter.Project(figure.HoldingPosition(), yaw, metres);

    /// <summary>The position of the mouth in the picture.</summary>
    private static Vector2 MouthPositionOf(PosedFigure figure, float yaw, float metres)
    {
        // The height of a person's mouth above the joint of the head, and the distance of all mouths before it, in metres.
        const float MouthHeight = 0.134f;
        const float MouthDistance = 0.26f;
        var height = figure.RestOf(MeshBuilder.MouthJoint) is { } mouth ? mouth.Y - figure.RestOf(MeshBuilder.HeadJoint)!.Value.Y : MouthHeight;
        return PortraitPainter.Project(Vector3.Transform(new Vector3(0, height, MouthDistance), figure.TransformOf(MeshBuilder.HeadJoint)), yaw, metres);
    }

    private void DrawHeld(SKBitmap picture, BookLook look, PosedFigure figure, float metres)
    {
        var prop = props[look.Held!];
        var image = pictureOf(look.Held!);
        var size = MathF.Max(prop.Size, MinHeldSize) / metres;
        var edge = UpperEdgeOf(prop, image, size, look, figure, metres) * picture.Width;
        var side = size * picture.Width;
        using var canvas = new SKCanvas(picture);
        // A brush, a crayon or a trumpet points to where its holder looks, and the crook of an umbrella away from the face.
        var isBlown = BookPoses.BlowsInstrument(BookPoses.WithoutGaze(look.Pose!));
        var isMirrored = prop.IsHeldBelow ? edge.X > picture.Width / 2f : (prop.Tilt != 0 && look.Yaw > 0) || (isBlown && look.Yaw < 0);
        if (isMirrored)
            canvas.Scale(-1, 1, edge.X, 0);
        canvas.RotateDegrees(prop.Tilt, edge.X, edge.Y + side / 2);
        canvas.DrawImage(image, SKRect.Create(edge.X - side / 2, edge.Y, side, side), PictureScaling.Smooth);
    }

    /// <summary>Draws the upper hand of a person again, over what it clasps.</summary>
    private static void DrawHand(SKBitmap picture, BookLook look, PosedFigure figure, List<PortraitPiece> pieces, float metres)
    {
        var hands = figure.HandsIn(pieces);
        if (hands.Count == 0)
            return;
        using var painted = PortraitPainter.PaintBitmap(hands, look.Yaw, null, picture.Width, metres);
        var middle = HandPositionOf(figure, look.Yaw, metres) * picture.Width;
        using var canvas = new SKCanvas(picture);
        using var area = new SKPath();
        area.AddCircle(middle.X, middle.Y, PosedFigure.HandRadius / metres * picture.Width);
        canvas.ClipPath(area);
        canvas.DrawBitmap(painted, 0, 0);
    }

    /// <summary>The middle of a held thing's upper edge. Like the thing's size, it is a share of the whole picture.</summary>
    private static Vector2 UpperEdgeOf(BookProp prop, SKImage image, float size, BookLook look, PosedFigure figure, float metres)
    {
        var action = BookPoses.WithoutGaze(look.Pose!);
        if (BookPoses.HoldsAtMouth(action))
            return MouthPositionOf(figure, look.Yaw, metres) - new Vector2(0, HeightAtMouth(image, size * metres) / metres);

        var middle = BookPoses.BlowsInstrument(action)
            ? MouthPositionOf(figure, look.Yaw, metres) + (LipsOf(figure) / metres - MouthpieceOf(image) * size) * new Vector2(MathF.Sign(look.Yaw), 1)
            : HandPositionOf(figure, look.Yaw, metres);
        var grip = prop switch
        {
            { IsHeldBelow: true } => GripShare,
            { HasHandle: true } => HandleShare,
            _ => 0.5f,
        };
        return middle with { Y = middle.Y - size * grip };
    }

    /// <summary>The distance in metres from the place of a person's food to the lips round a mouthpiece, for somebody who looks to the left.</summary>
    private static Vector2 LipsOf(PosedFigure figure) => figure.RestOf(MeshBuilder.MouthJoint) == null ? new Vector2(0.015f, 0.02f) : Vector2.Zero;

    /// <summary>The right end of an instrument, from the middle of its picture, as shares of the picture's size.</summary>
    private static Vector2 MouthpieceOf(SKImage instrument)
    {
        using var pixels = SKBitmap.FromImage(instrument);
        var right = TransparentPicture.VisiblePart(pixels, 0).Right;
        var end = new Vector2(right, TransparentPicture.LowestRow(pixels, right - 1, right));
        return end / pixels.Width - new Vector2(0.5f);
    }

    /// <summary>The height in metres of the upper edge of a food's picture above the mouth that bites into the food.</summary>
    /// <param name="size">The height of the picture, in metres.</param>
    private static float HeightAtMouth(SKImage food, float size)
    {
        using var pixels = SKBitmap.FromImage(food);
        var highest = TransparentPicture.VisiblePart(pixels, 0).Top;
        var middle = highest;
        while (middle < pixels.Height - 1 && pixels.GetPixel(pixels.Width / 2, middle).Alpha < byte.MaxValue / 2)
            middle++;
        return MathF.Min(BiteHeight + size * middle / pixels.Height, MaxHeightAboveMouth + size * highest / pixels.Height);
    }
}
