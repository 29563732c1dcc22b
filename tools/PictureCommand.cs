/*
 * Decodes one image file, counts its distinct colours and turns the count into an exit code: 0
 * from the minimum upwards, 1 below it, and also 1 for a wrong number of arguments or a file that
 * cannot be decoded.
 */
using System;
using System.Collections.Generic;
using SkiaSharp;

namespace WrenfoldTools;

/// <summary>Checks that a screenshot is not blank.</summary>
public sealed class PictureCommand : ToolCommand
{
    /// <summary>The number of colours below which a screenshot counts as blank.</summary>
    private const int MinColours = 50;

    public override string Name => "picture";

    public override string Summary => "FILE.png: fails if the picture is blank";

    public override int Run(string[] arguments)
    {
        if (arguments.Length != 1)
        {
            Console.Error.WriteLine("Usage: ./tool picture FILE.png");
            return 1;
        }

        using var picture = SKBitmap.Decode(arguments[0]);
        if (picture == null)
        {
            Console.Error.WriteLine($"{arguments[0]} is not a picture.");
            return 1;
        }

        // The set keeps one entry per distinct colour, so its size does not depend on the
        // picture's dimensions: 49 colours fail, 50 pass.
        var colours = new HashSet<SKColor>(picture.Pixels);
        Console.WriteLine($"{arguments[0]}: {picture.Width} x {picture.Height}, {colours.Count} colours");
        if (colours.Count >= MinColours)
            return 0;
        Console.Error.WriteLine("The picture is blank.");
        return 1;
    }
}
