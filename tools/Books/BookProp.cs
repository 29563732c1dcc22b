using System;
using System.Collections.Generic;
using System.Globalization;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Books;

/// <summary>A thing or animal in the pictures of books: what is drawn for its name, and how it meets other things.</summary>
/// <param name="Name">The picture of a word or thing, unless a model or figure is drawn.</param>
/// <param name="Size">Its longer side; a child is 1.</param>
internal sealed record BookProp(string Name, float Size)
{
    public string? Picture { get; private init; }

    public string? Model { get; private init; }

    public float Yaw { get; private init; }

    public (string Name, string Pose)? Figure { get; private init; }

    /// <summary>How much larger than its rig it is when it stands in a pose.</summary>
    public float PosedScale { get; private init; } = 1;

    /// <summary>Which way the picture looks: -1 is left, 1 right, 0 neither.</summary>
    public int Looks { get; private init; }

    /// <summary>Where things stand on it, as a share of its size.</summary>
    public float Top { get; private init; } = 0.9f;

    /// <summary>How much of it hides what is inside, as a share of its size.</summary>
    public float Front { get; private init; } = 0.55f;

    /// <summary>How high its back is, over which things behind it look; 0 if they look out beside it.</summary>
    public float Back { get; private init; }

    /// <summary>How far beside its middle things behind it look out, as a share of its size.</summary>
    public float Side { get; private init; } = 0.36f;

    /// <summary>Whether it is held at its lower end, such as a balloon by its string.</summary>
    public bool IsHeldBelow { get; private init; }

    /// <summary>Whether it hangs in the air or lies flat, and so throws no shadow.</summary>
    public bool IsFlat { get; private init; }

    public static BookProp Read(SheetEntry line)
    {
        var words = new Queue<string>(line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var prop = new BookProp(line.Name, words.TryDequeue(out var size) ? Number(size) : throw line.Fault("the size is missing"));
        while (words.TryDequeue(out var word))
        {
            prop = word switch
            {
                "grip" => prop with { IsHeldBelow = true },
                "flat" => prop with { IsFlat = true },
                "picture" => prop with { Picture = Next() },
                "model" => prop with { Model = Next() },
                "yaw" => prop with { Yaw = Number(Next()) },
                "figure" => prop with { Figure = (Next(), Next()) },
                "looks" => prop with { Looks = Next() == "left" ? -1 : 1 },
                "top" => prop with { Top = Number(Next()) },
                "posed" => prop with { PosedScale = Number(Next()) },
                "back" => prop with { Back = Number(Next()) },
                "side" => prop with { Side = Number(Next()) },
                "front" => prop with { Front = Number(Next()) },
                _ => throw line.Fault($"\"{word}\" is unknown"),
            };
        }

        return prop;

        string Next() => words.TryDequeue(out var value) ? value : throw line.Fault("a value is missing");
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
