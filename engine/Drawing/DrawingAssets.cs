/*
 * Connects the drawing types to the content pack and to the values that authors write in JSON.
 * DrawingModule calls Register once its device exists; that hands over pairs of functions, a
 * reader and a maker of a placeholder, and then puts the built-in shaders and shapes into the pack
 * by name. The two JSON readers are only registered there and run when a value is parsed.
 */
using System;
using Newtonsoft.Json.Linq;
using SkiaSharp;

namespace GameEngine;

/// <summary>Registers the readers, placeholders and built-in assets of the drawing types.</summary>
internal static class DrawingAssets
{
    /// <summary>
    /// Drawn when first needed, then shared by the texture placeholder and the sprite placeholder.
    /// </summary>
    private static readonly Lazy<Texture> QuestionMarkTexture = new(DrawQuestionMark);

    public static void Register()
    {
        ContentPack.Register(TextureFile.Read, static _ => QuestionMarkTexture.Value);
        ContentPack.Register(SpriteFile.Read, static _ => new Sprite(QuestionMarkTexture.Value));
        ContentPack.Register(MaterialFile.Read, static path => new Material(Shader.Find("Unlit")!, PackPath.NameOf(path)));
        ContentPack.Register(MeshFile.Read, static _ => Shapes.Ball());
        // A shader is looked up by the name in its path, so the content itself is ignored.
        ContentPack.Register(
            static (path, _) => Shader.Find(PackPath.NameOf(path)) ?? throw new FormatException("there is no such shader"),
            static _ => Shader.Find("Unlit")!);
        AuthoredValues.Register(ReadGradient);
        AuthoredValues.Register(ReadRange);
        foreach (var key in Shader.Keys)
            ContentPack.Put("Shaders/" + key, Shader.Find(key)!);
        foreach (var shape in Shapes.BuiltIn)
            ContentPack.Put(shape.Name, shape);
    }

    /// <summary>Reads a gradient: a single colour, or a list of evenly spaced ones.</summary>
    private static Gradient ReadGradient(JToken token)
    {
        if (token.Type == JTokenType.String)
            return new Gradient(Color.FromHex((string)token!), Color.FromHex((string)token!));
        if (token is not JArray list)
            throw new FormatException("a gradient is a colour or a list of colours");

        var colors = Array.ConvertAll([.. list], static item => Color.FromHex((string)item!));
        // At least 1, so that a single colour gets time 0 / 1 = 0 instead of dividing by zero.
        // Three colours give 2, and so the times 0, 0.5 and 1.
        var last = Math.Max(colors.Length - 1, 1);
        var gradient = new Gradient { ColorKeys = new ColorKey[colors.Length], AlphaKeys = new AlphaKey[colors.Length] };
        for (var i = 0; i < colors.Length; i++)
        {
            gradient.ColorKeys[i] = new ColorKey(colors[i], (float)i / last);
            gradient.AlphaKeys[i] = new AlphaKey(colors[i].A, (float)i / last);
        }

        return gradient;
    }

    /// <summary>Reads a range: a single number, or a list of the smallest and the greatest.</summary>
    private static FloatRange ReadRange(JToken token)
    {
        // A single number converts implicitly to a range.
        if (token is not JArray)
            return (float)token;
        var ends = AuthoredValues.Numbers(token, 2);
        return new FloatRange(ends[0], ends[1]);
    }

    /// <summary>Draws the placeholder for missing textures.</summary>
    private static Texture DrawQuestionMark()
    {
        const int Size = 64;
        using var bitmap = new SKBitmap(Size, Size);
        using (var canvas = new SKCanvas(bitmap))
        using (var background = new SKPaint { Color = SKColor.Parse("#FFC94D"), IsAntialias = true })
        using (var ink = new SKPaint { Color = SKColor.Parse("#3A4A6B"), IsAntialias = true, IsStroke = true, StrokeWidth = 7, StrokeCap = SKStrokeCap.Round })
        using (var mark = SKPath.ParseSvgPathData("M22 25 C22 10 43 10 43 25 C43 33 33 33 33 42 M33 52 L33 52.1"))
        {
            canvas.DrawRoundRect(1, 1, Size - 2, Size - 2, 14, 14, background);
            // The path's last segment is only 0.1 long, but the round caps of the 7 pixel stroke
            // turn it into the dot.
            canvas.DrawPath(mark, ink);
        }

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return Texture.Decode(png.ToArray(), "?");
    }
}
