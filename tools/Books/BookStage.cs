using System;
using System.Collections.Generic;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>The light, the foreground and the road of a backdrop.</summary>
/// <param name="Light">The colour by which the colours of people and things are multiplied.</param>
/// <param name="Front">The thing that stands in front of everybody, or null.</param>
/// <param name="Road">The height of the lane on which vehicles stand, in percent from below; null if they stand where everybody does.</param>
/// <param name="IsUnderWater">Whether everything is under water, so that nothing floats on its surface.</param>
internal sealed record BookStage(string Light, string? Front, float? Road, bool IsUnderWater)
{
    public static BookStage Default { get; } = new("#FFFFFF", null, null, IsUnderWater: false);

    /// <summary>Reads a line of content/books/backdrops.txt.</summary>
    public static BookStage Read(SheetEntry line)
    {
        var stage = Default;
        var words = new Queue<string>(line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        while (words.TryDequeue(out var word))
        {
            var value = words.TryDequeue(out var next) ? next : throw line.Fault("a value is missing");
            stage = word switch
            {
                "light" => stage with { Light = value },
                "front" => stage with { Front = value },
                "under" when value == "water" => stage with { IsUnderWater = true },
                "road" => stage with { Road = line.ParseNumber(value) },
                _ => throw line.Fault($"\"{word} {value}\" is unknown"),
            };
        }

        return stage;
    }
}
