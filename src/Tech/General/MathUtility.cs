using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace Tech.General;

/// <summary>Exact string conversions for floats, the standard deviation, and a modulo that is never negative.</summary>
public static class MathUtility
{
    /// <summary>Converts a float into a text from which <see cref="Hex2Float"/> restores exactly the same value.</summary>
    public static string Float2Hex(float f) =>
        BitConverter.DoubleToUInt64Bits(f).ToString("X", CultureInfo.InvariantCulture);

    public static float Hex2Float(string hex)
    {
        if ((hex.Length == 16 || hex == "0")
            && ulong.TryParse(hex, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return (float)BitConverter.UInt64BitsToDouble(bits);
        throw new ArgumentException("input was not a valid hexstring: " + hex);
    }

    /// <summary>Returns the standard deviation, or 0 for an empty sequence.</summary>
    /// <remarks>Not used at present: only the unused <c>TouchLocationTracker</c> needs it, through the extension method for floats.</remarks>
    public static double StandardDeviation(IEnumerable<double> values)
    {
        var list = values.ToList();
        if (list.Count == 0)
            return 0;
        var mean = list.Average();
        return Math.Sqrt(list.Average(value => (value - mean) * (value - mean)));
    }

    /// <summary>Not used at present.</summary>
    public static int Modulo(int x, int modulus)
    {
        var remainder = x % modulus;
        return remainder < 0 ? remainder + modulus : remainder;
    }

    /// <summary>Not used at present.</summary>
    public static float Modulo(float x, float modulus)
    {
        var remainder = x % modulus;
        return remainder < 0 ? remainder + modulus : remainder;
    }
}
