using System;

namespace GameEngine;

/// <summary>A colour gradient over the range from 0 to 1.</summary>
public sealed class Gradient
{
    public Gradient()
    {
    }

    public Gradient(Color from, Color to)
    {
        ColorKeys = [new ColorKey(from, 0), new ColorKey(to, 1)];
        AlphaKeys = [new AlphaKey(from.A, 0), new AlphaKey(to.A, 1)];
    }

    /// <summary>The colours, sorted by time. The keys can be changed in place.</summary>
    public ColorKey[] ColorKeys { get; set; } = [new(Color.White, 0), new(Color.White, 1)];

    /// <summary>The opacities, sorted by time. The keys can be changed in place.</summary>
    public AlphaKey[] AlphaKeys { get; set; } = [new(1, 0), new(1, 1)];

    /// <summary>Whether the gradient has steps instead of transitions. The colour of a key then extends back to the previous key.</summary>
    public bool IsStepped { get; set; }

    public Color At(float time)
    {
        var color = ColorAt(time);
        color.A = AlphaAt(time);
        return color;
    }

    /// <summary>The colour of one of the keys. It suits random colours: <see cref="At"/> also returns the greys and olives between two bright ones.</summary>
    /// <param name="share">The position of the key in the list, from 0 to 1 (exclusive).</param>
    public Color KeyAt(float share) => ColorKeys.Length == 0 ? At(share) : At(ColorKeys[(int)(share * ColorKeys.Length)].Time);

    /// <summary>Changes the first or last key.</summary>
    internal void SetEnd(Index end, Color color)
    {
        if (ColorKeys.Length > 0)
            ColorKeys[end].Color = color;
        if (AlphaKeys.Length > 0)
            AlphaKeys[end].Alpha = color.A;
    }

    private Color ColorAt(float time)
    {
        var keys = ColorKeys;
        if (keys.Length == 0)
            return Color.White;
        for (var i = 0; i < keys.Length; i++)
        {
            if (time > keys[i].Time)
                continue;
            return i == 0 || IsStepped
                ? keys[i].Color
                : Color.Lerp(keys[i - 1].Color, keys[i].Color, Fraction(keys[i - 1].Time, keys[i].Time, time));
        }

        return keys[^1].Color;
    }

    private float AlphaAt(float time)
    {
        var keys = AlphaKeys;
        if (keys.Length == 0)
            return 1;
        for (var i = 0; i < keys.Length; i++)
        {
            if (time > keys[i].Time)
                continue;
            return i == 0 || IsStepped
                ? keys[i].Alpha
                : float.Lerp(keys[i - 1].Alpha, keys[i].Alpha, Fraction(keys[i - 1].Time, keys[i].Time, time));
        }

        return keys[^1].Alpha;
    }

    private static float Fraction(float from, float to, float time) => to > from ? Math.Clamp((time - from) / (to - from), 0, 1) : 1;
}
