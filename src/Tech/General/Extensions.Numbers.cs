using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;

namespace Tech.General;

public static partial class Extensions
{
    private const float OneOf255 = 1 / 255f;

    private static readonly string[] SmallNumbers =
    [
        "zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve",
        "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen",
    ];

    private static readonly string[] Tens =
        ["", "", "twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"];

    private static readonly (long Size, string Name)[] Scales =
        [(1_000_000, " million "), (1_000, " thousand "), (100, " hundred ")];

    /// <summary>Adds with wrap-around. The result keeps the sign of the sum, and a maximum of 0 disables wrapping. Not used at present.</summary>
    public static int LoopedAddition(this int currentValue, int addValue, int maxExclusive)
    {
        var sum = currentValue + addValue;
        return maxExclusive == 0 ? sum : sum % maxExclusive;
    }

    /// <summary>Divides two positive numbers and rounds up. Not used at present.</summary>
    public static int DivRoundUp(this int dividend, int divisor)
    {
        var (quotient, remainder) = Math.DivRem(dividend, divisor);
        return remainder == 0 ? quotient : quotient + 1;
    }

    /// <summary>Rounds to the nearest integer, with halves away from zero. Not used at present.</summary>
    public static int Round(this float val) => (int)MathF.Round(val, MidpointRounding.AwayFromZero);

    /// <summary>Returns the standard deviation, which is undefined for an empty sequence. Not used at present.</summary>
    public static double StandardDeviation(this IEnumerable<float> values)
    {
        var list = values.Select(static value => (double)value).ToList();
        return list.Count > 0
            ? MathUtility.StandardDeviation(list)
            : throw new InvalidOperationException("There are no values to take a mean of");
    }

    /// <summary>Converts a colour channel from 0 to 255 into one from 0 to 1. Not used at present.</summary>
    public static float ToRGBScale(this int i) => i * OneOf255;

    /// <summary>Spells a number in British English. A multiple of a hundred ends in a space ("one hundred "). Not used at present.</summary>
    public static string NumberToWords(this int number) => Words(number);

    /// <summary>Returns the number of whole days since a date in UTC. Not used at present.</summary>
    public static int DaysAgo(this DateTime date) => (int)(Clock.UtcNow - date).TotalDays;

    /// <summary>Formats a date in the local time zone. The format is the same in all languages, as in "2030.01.31".</summary>
    public static string FormatToLocale(this DateTime dateTime) =>
        dateTime.ToLocalTime().ToString("yyyy.MM.dd", CultureInfo.InvariantCulture);

    public static DateTime StartOfWeek(this DateTime dt, DayOfWeek startOfWeek) =>
        dt.Date.AddDays(-((dt.DayOfWeek - startOfWeek + 7) % 7));

    private static string Words(long number)
    {
        if (number == 0)
            return SmallNumbers[0];
        if (number < 0)
            return "minus " + Words(-number);
        var words = "";
        foreach (var (size, name) in Scales)
        {
            if (number < size)
                continue;
            words += Words(number / size) + name;
            number %= size;
        }

        if (number == 0)
            return words;
        if (words != "")
            words += "and ";
        if (number < SmallNumbers.Length)
            return words + SmallNumbers[number];
        words += Tens[number / 10];
        return number % 10 == 0 ? words : $"{words}-{SmallNumbers[number % 10]}";
    }
}
