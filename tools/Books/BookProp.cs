using System;
using System.Collections.Generic;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>A thing or animal in the pictures of books: what is drawn for it, and where other things are placed on it.</summary>
/// <param name="Name">The name by which books refer to it.</param>
/// <param name="Size">The length of its longer side, compared with the height of a child.</param>
internal sealed record BookProp(string Name, float Size)
{
    /// <summary>The name of its picture; null if it is the same.</summary>
    public string? Picture { get; private init; }

    /// <summary>The model that is drawn instead of a picture, or null.</summary>
    public string? Model { get; private init; }

    /// <summary>The yaw of its model or figure, in degrees.</summary>
    public float Yaw { get; private init; }

    /// <summary>The angle by which its picture is turned clockwise, in degrees. If the picture is also mirrored, that happens afterwards.</summary>
    public float Tilt { get; private init; }

    /// <summary>The angle that replaces the tilt while nobody holds it, so that it lies and does not stand on its end; null if it is the same.</summary>
    public float? LyingTilt { get; private init; }

    /// <summary>The part of its size that is under water; 0 for what stands on land.</summary>
    public float Draught { get; private init; }

    /// <summary>The posed figure that is drawn instead of a picture, or null.</summary>
    public (string Name, string Pose)? Figure { get; private init; }

    /// <summary>The factor on the size of an animal's rig when a book gives it a pose.</summary>
    public float PosedScale { get; private init; } = 1;

    /// <summary>The height of its rig compared with a child's, before <see cref="PosedScale"/> is applied.</summary>
    public float PosedHeight { get; private init; } = 1;

    /// <summary>Whether it is higher than wide. Most things are a little wider than high.</summary>
    public bool IsUpright { get; private init; }

    /// <summary>The direction in which its picture faces: -1 for left, 1 for right, 0 for neither.</summary>
    public int Facing { get; private init; }

    /// <summary>The height at which things stand on it, as a share of its size.</summary>
    public float Top { get; private init; } = 0.9f;

    /// <summary>The distance of the place for things on or in it from its middle, to the right, as a share of its size.</summary>
    public float Seat { get; private init; }

    /// <summary>The height of its front, which hides things inside it, as a share of its size.</summary>
    public float Front { get; private init; } = 0.55f;

    /// <summary>The height over which things behind it are visible, as a share of its size; 0 if they are visible beside it.</summary>
    public float Back { get; private init; }

    /// <summary>The distance from its middle at which things behind it are placed, as a share of its size.</summary>
    public float Side { get; private init; } = 0.36f;

    /// <summary>The distance of the end of a long tail from the middle of a posed animal, to the left, as a share of its height.</summary>
    public float Tail { get; private init; }

    /// <summary>Whether it is held at its lower end, like a balloon on a string.</summary>
    public bool IsHeldBelow { get; private init; }

    /// <summary>Whether it hangs from the hand by a handle at its upper end, like a bucket.</summary>
    public bool HasHandle { get; private init; }

    /// <summary>Whether the hand that holds it is drawn in front of it, like that of somebody on the phone.</summary>
    public bool IsClasped { get; private init; }

    /// <summary>Whether it rises above the head of whoever holds it, like a balloon or an umbrella.</summary>
    public bool IsHeldAboveHead => IsHeldBelow && Size > 0.5f;

    /// <summary>Whether it has no shadow, like most things that fly, swim or lie flat.</summary>
    public bool IsFlat { get; private init; }

    /// <summary>Whether it lies on the ground, so that everybody stands on it and not behind it.</summary>
    public bool IsOnFloor { get; private init; }

    /// <summary>Whether it looks to the right unless a book says otherwise, as vehicles do.</summary>
    public bool IsVehicle { get; private init; }

    /// <summary>How far from the left its front covers whoever sleeps on it, like a blanket, as a share of its width; 0 if it covers nobody.</summary>
    public float Blanket { get; private init; }

    /// <summary>The thing that is drawn while it is in the air, such as a bird with open wings; null if it is the same.</summary>
    public string? Aloft { get; private init; }

    /// <summary>The thing that is drawn while it speaks, such as a hippo with an open mouth; null if it is the same.</summary>
    public string? Speaking { get; private init; }

    /// <summary>The thing that hides the feet of whoever is on it, such as the leaves of a tree; null if nothing does.</summary>
    public string? Cover { get; private init; }

    /// <summary>Whether it belongs above the hills of the backdrop, like the sun.</summary>
    public bool IsInSky { get; private init; }

    /// <summary>Whether the people next to it stand behind it, as at a table.</summary>
    public bool IsCounter { get; private init; }

    /// <summary>Reads a line of content/books/things.txt.</summary>
    public static BookProp Read(SheetEntry line)
    {
        var words = new Queue<string>(line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var prop = new BookProp(line.Name, words.TryDequeue(out var size) ? line.ParseNumber(size) : throw line.Fault("the size is missing"));
        while (words.TryDequeue(out var word))
        {
            prop = word switch
            {
                "grip" => prop with { IsHeldBelow = true },
                "handle" => prop with { HasHandle = true },
                "clasped" => prop with { IsClasped = true },
                "flat" => prop with { IsFlat = true },
                "sky" => prop with { IsInSky = true },
                "floor" => prop with { IsOnFloor = true },
                "drives" => prop with { IsVehicle = true },
                "counter" => prop with { IsCounter = true },
                "upright" => prop with { IsUpright = true },
                "blanket" => prop with { Blanket = line.ParseNumber(Next()) },
                "aloft" => prop with { Aloft = Next() },
                "speaks" => prop with { Speaking = Next() },
                "cover" => prop with { Cover = Next() },
                "picture" => prop with { Picture = Next() },
                "model" => prop with { Model = Next() },
                "yaw" => prop with { Yaw = line.ParseNumber(Next()) },
                "figure" => prop with { Figure = (Next(), Next()) },
                "looks" => prop with { Facing = Direction(Next()) },
                "tilt" => prop with { Tilt = line.ParseNumber(Next()) },
                "lies" => prop with { LyingTilt = line.ParseNumber(Next()) },
                "afloat" => prop with { Draught = line.ParseNumber(Next()) },
                "top" => prop with { Top = line.ParseNumber(Next()) },
                "seat" => prop with { Seat = line.ParseNumber(Next()) },
                "tall" => prop with { PosedHeight = line.ParseNumber(Next()) },
                "tail" => prop with { Tail = line.ParseNumber(Next()) },
                "posed" => prop with { PosedScale = line.ParseNumber(Next()) },
                "back" => prop with { Back = line.ParseNumber(Next()) },
                "side" => prop with { Side = line.ParseNumber(Next()) },
                "front" => prop with { Front = line.ParseNumber(Next()) },
                _ => throw line.Fault($"\"{word}\" is unknown"),
            };
        }

        return prop;

        int Direction(string side) => side switch
        {
            "left" => -1,
            "right" => 1,
            _ => throw line.Fault($"\"{side}\" is neither left nor right"),
        };

        string Next() => words.TryDequeue(out var value) ? value : throw line.Fault("a value is missing");
    }
}
