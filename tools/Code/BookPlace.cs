using System;
using System.Globalization;

namespace WrenfoldTools.Code;

/// <summary>A rectangle on a spread, in percent of the spread's width and height from the lower left.</summary>
public sealed record BookPlace(float Left, float Bottom, float Right, float Top)
{
    public static BookPlace Read(string[] numbers)
    {
        var values = Array.ConvertAll(numbers, static number => float.Parse(number, CultureInfo.InvariantCulture));
        return new BookPlace(values[0], values[1], values[2], values[3]);
    }
}
