using System;
using System.Globalization;
using System.IO;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace GameEngine;

/// <summary>Rasterises SVG files for the content builder. The program itself reads only bitmap images.</summary>
public sealed partial class VectorPicture : IDisposable
{
    /// <summary>The number of values in a row of a colour matrix: the factors for red, green, blue and alpha, and an offset.</summary>
    private const int MatrixColumns = 5;

    /// <summary>The number of values in a colour matrix, which has four rows.</summary>
    private const int MatrixValues = 4 * MatrixColumns;

    private static readonly SKPngEncoderOptions SmallFile = SKPngEncoderOptions.Default;
    private static readonly SKPngEncoderOptions FastFile = new(SKPngEncoderFilterFlags.Sub, zLibLevel: 1);

    private readonly SKSvg _picture;

    /// <exception cref="FormatException">The source is not an SVG image, or it is empty.</exception>
    public VectorPicture(string source)
    {
        Check(source);
        using var text = new MemoryStream(Encoding.UTF8.GetBytes(ColourMatrix().Replace(source, ScaleOffsets)));
        _picture = new SKSvg();
        _picture.Load(text);
    }

    /// <summary>The size of the image in the units of the source.</summary>
    public Vector2 Size => new(_picture.Picture!.CullRect.Width, _picture.Picture.CullRect.Height);

    /// <summary>Draws the image, and returns it as a PNG file.</summary>
    /// <param name="scale">The number of pixels per unit of the source.</param>
    /// <param name="isPart">Whether the image only becomes a part of another one, so that a quick file is better than a small one.</param>
    public byte[] Draw(float scale, bool isPart = false)
    {
        var area = _picture.Picture!.CullRect;
        using var bitmap = new SKBitmap(Math.Max(1, (int)MathF.Round(area.Width * scale)), Math.Max(1, (int)MathF.Round(area.Height * scale)));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(scale);
            canvas.Translate(-area.Left, -area.Top);
            canvas.DrawPicture(_picture.Picture);
        }

        using var pixels = bitmap.PeekPixels()!;
        using var png = pixels.Encode(isPart ? FastFile : SmallFile)!;
        return png.ToArray();
    }

    public void Dispose() => _picture.Dispose();

    /// <summary>Refuses a source for which Svg.Skia would throw an exception without a reason, or draw a single empty pixel.</summary>
    private static void Check(string source)
    {
        XElement root;
        try
        {
            root = XElement.Parse(source);
        }
        catch (XmlException fault)
        {
            throw new FormatException($"the SVG image is malformed: {fault.Message}", fault);
        }

        if (root.Name.LocalName != "svg")
            throw new FormatException($"an SVG image begins with <svg>, not <{root.Name.LocalName}>");
        if (!root.HasElements)
            throw new FormatException("there is nothing to draw");
    }

    /// <summary>Divides the offsets of a colour matrix by 255.</summary>
    /// <remarks>Svg.Skia multiplies them by 255, but SkiaSharp expects 0 to 1: without this, every inner shadow would be white.</remarks>
    private static string ScaleOffsets(Match matrix)
    {
        var values = matrix.Value.Split([' ', ',', '\t', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries);
        if (values.Length != MatrixValues)
            return matrix.Value;
        for (var i = MatrixColumns - 1; i < values.Length; i += MatrixColumns)
            values[i] = (float.Parse(values[i], CultureInfo.InvariantCulture) / byte.MaxValue).ToString("0.########", CultureInfo.InvariantCulture);
        return string.Join(' ', values);
    }

    /// <summary>The values of a colour matrix.</summary>
    [GeneratedRegex("""(?<=<feColorMatrix\b[^>]*\bvalues=")[^"]*""")]
    private static partial Regex ColourMatrix();
}
