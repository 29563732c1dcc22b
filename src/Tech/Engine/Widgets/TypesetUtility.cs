using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Helpers for rich text markup, colour fades and font sizes.</summary>
public static class TypesetUtility
{
    /// <summary>Not used at present.</summary>
    public static string Bolden(string s) => $"<b>{s}</b>";

    /// <summary>Not used at present.</summary>
    public static string Underline(string s) => $"<u>{s}</u>";

    /// <summary>Not used at present.</summary>
    /// <param name="hex">Six digits without a "#".</param>
    public static string SetColour(string s, string hex) => $"<color=#{hex}>{s}</color>";

    /// <summary>Not used at present.</summary>
    public static string SetSize(string s, int sizePercentage) => $"<size={sizePercentage}%>{s}</size>";

    public static string GetOpeningGlyColourTag(Color colour) => $"<{colour.ToHexString()}{colour.A.ToByte():X2}>";

    public static string GetColourAsGlyFormattedString(Color colour, string text) => GetOpeningGlyColourTag(colour) + text + "</color>";

    /// <summary>Colours the first occurrence of a phrase.</summary>
    public static string GetGlyFormattedColourText(string rawText, string colouredPhrase, Color colour)
    {
        var start = rawText.IndexOf(colouredPhrase, StringComparison.Ordinal);
        return start < 0
            ? rawText
            : rawText[..start] + GetColourAsGlyFormattedString(colour, colouredPhrase) + rawText[(start + colouredPhrase.Length)..];
    }

    /// <summary>Fades an image. Deleting the result jumps to the final colour. Not used at present.</summary>
    /// <param name="duration">In seconds.</param>
    public static Transient LerpTextColour(Scope scope, UiImage image, Color from, Color to, float duration) =>
        Lerp(scope, from, to, duration, colour => image.Color = colour);

    /// <summary>Fades a phrase within a text. Deleting the result jumps to the final colour. Not used at present.</summary>
    /// <param name="duration">In seconds.</param>
    public static Transient LerpTextColour(
        Scope scope, UiText text, string rawText, string colouredPhrase, Color from, Color to, float duration) =>
        Lerp(scope, from, to, duration, colour => text.Text = GetGlyFormattedColourText(rawText, colouredPhrase, colour));

    /// <summary>A routine that gives all texts the largest size at which each of them fits.</summary>
    public static IEnumerator StandardizeFontSize(List<WorldText> texts)
    {
        texts.ForEach(static text => text.AutoSize = true);
        yield return YieldInstructionHelper.NewYield(new EndOfFrame());
        var size = texts.Min(static text => text.FontSize);
        foreach (var text in texts)
        {
            text.AutoSize = false;
            text.FontSize = size;
        }
    }

    private static Transient Lerp(Scope scope, Color from, Color to, float duration, Action<Color> apply)
    {
        var timer = scope.NewTimerf(duration);
        timer.Tick += () => apply(Color.Lerp(from, to, timer.PercentageComplete));
        timer.Deleted += _ => apply(to);
        return timer;
    }
}
