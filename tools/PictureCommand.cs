using System;
using System.Collections.Generic;
using SkiaSharp;

namespace WrenfoldTools;

/// <summary>Fails when a picture is as good as empty.</summary>
public sealed class PictureCommand : ToolCommand
{
    private const int FewestColours = 50;

    public override string Name => "picture";

    public override string Summary => "FILE.png: fails when there is nothing to see on it";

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
            Console.Error.WriteLine($"{arguments[0]} is no picture.");
            return 1;
        }

        var colours = new HashSet<SKColor>(picture.Pixels);
        Console.WriteLine($"{arguments[0]}: {picture.Width} x {picture.Height}, {colours.Count} colours");
        if (colours.Count >= FewestColours)
            return 0;
        Console.Error.WriteLine("There is nothing to see on it.");
        return 1;
    }
}
