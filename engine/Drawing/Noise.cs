using System;

namespace GameEngine;

/// <summary>Generates smooth pseudo-random noise.</summary>
public static class Noise
{
    private const float SquareRootOfTwo = 1.4142f;
    private const float SquareRootOfHalf = 0.7071f;

    private static readonly byte[] Permutation = CreatePermutation();

    /// <summary>Returns two-dimensional gradient noise between 0 and 1; rare values beyond are cut off. At integer coordinates it is 0.5.</summary>
    public static float Perlin(float x, float y)
    {
        var column = (int)MathF.Floor(x);
        var row = (int)MathF.Floor(y);
        x -= column;
        y -= row;
        var u = Fade(x);
        var v = Fade(y);
        var low = float.Lerp(GradientAt(column, row, x, y), GradientAt(column + 1, row, x - 1, y), u);
        var high = float.Lerp(GradientAt(column, row + 1, x, y - 1), GradientAt(column + 1, row + 1, x - 1, y - 1), u);
        return Math.Clamp(float.Lerp(low, high, v) * SquareRootOfHalf + 0.5f, 0, 1);
    }

    private static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    /// <summary>The product of an offset with the gradient at a grid point, which has one of eight directions.</summary>
    private static float GradientAt(int column, int row, float x, float y) => (Permutation[(Permutation[column & 255] + row) & 255] & 7) switch
    {
        0 => x + y,
        1 => x - y,
        2 => -x + y,
        3 => -x - y,
        4 => x * SquareRootOfTwo,
        5 => x * -SquareRootOfTwo,
        6 => y * SquareRootOfTwo,
        _ => y * -SquareRootOfTwo,
    };

    private static byte[] CreatePermutation()
    {
        var order = new byte[256];
        for (var i = 0; i < order.Length; i++)
            order[i] = (byte)i;
        new Random(1).Shuffle(order);
        return order;
    }
}
