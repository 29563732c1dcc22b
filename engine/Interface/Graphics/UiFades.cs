/*
 * Keeps one shared list of running fades, at most one per tint. Start adds a fade or, without a
 * positive duration, sets the colour at once; each Step then advances them and writes the blended
 * colours to their tints.
 */
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Runs the colour fades of <see cref="UiTint"/>s. A new fade replaces the running one of the same tint.</summary>
internal static class UiFades
{
    private static readonly List<Fade> Running = [];

    public static void Start(UiTint tint, Color to, float seconds, bool unscaled)
    {
        // Comes before the duration check, so that an older fade can't overwrite a colour that is
        // set at once.
        Running.RemoveAll(fade => fade.Tint == tint);
        if (seconds <= 0)
            tint.Color = to;
        else
            Running.Add(new Fade(tint, tint.Color, to, seconds, unscaled));
    }

    public static void Step()
    {
        for (var i = 0; i < Running.Count; i++)
        {
            var fade = Running[i];
            fade.Elapsed += fade.Unscaled ? Clock.UnscaledDelta : Clock.Delta;
            fade.Tint.Color = Color.Lerp(fade.From, fade.To, fade.Elapsed / fade.Seconds);
        }

        // Removal follows the loop, so a fade that ends in this step has still written its last
        // colour.
        Running.RemoveAll(static fade => fade.Elapsed >= fade.Seconds || fade.Tint.IsDestroyed);
    }

    public static void Clear() => Running.Clear();

    private sealed class Fade(UiTint tint, Color from, Color to, float seconds, bool unscaled)
    {
        public readonly UiTint Tint = tint;
        public readonly Color From = from;
        public readonly Color To = to;
        public readonly float Seconds = seconds;
        public readonly bool Unscaled = unscaled;
        public float Elapsed;
    }
}
