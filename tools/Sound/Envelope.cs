using System;

namespace WrenfoldTools.Sound;

/// <summary>Values along a way from 0 to 1.</summary>
public static class Envelope
{
    /// <summary>The value at a share of the way through a row of frequencies.</summary>
    public static double Along(double[] values, double share)
    {
        if (values.Length == 1)
            return values[0];
        var place = share * (values.Length - 1);
        var index = Math.Min((int)place, values.Length - 2);
        return values[index] * Math.Pow(values[index + 1] / values[index], place - index);
    }

    /// <summary>The level at a share of the way through a row of levels.</summary>
    public static double Level(double[] values, double share)
    {
        var place = share * (values.Length - 1);
        var index = Math.Min((int)place, Math.Max(0, values.Length - 2));
        return values.Length == 1 ? values[0] : values[index] + (values[index + 1] - values[index]) * (place - index);
    }

    /// <summary>A slow, uneven wave from 0 to 1 that ends as it began, with about so many crests.</summary>
    public static Func<double, double> Drift(double crests, SeededRandom chance)
    {
        var one = chance.Next();
        var two = chance.Next();
        var three = chance.Next();
        var more = Math.Max(1, Math.Round(crests * 0.6));
        var most = Math.Round(crests * 1.7) + 1;
        return share =>
        {
            var sum = Math.Sin(Math.Tau * (share * crests + one))
                + 0.5 * Math.Sin(Math.Tau * (share * more + two))
                + 0.4 * Math.Sin(Math.Tau * (share * most + three));
            return Math.Clamp(0.5 + sum / 3.4, 0, 1);
        };
    }
}
