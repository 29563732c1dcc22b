using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Threading;
using System.Threading.Tasks;
using System.Xml;
using System.Xml.Linq;
using GameEngine;

namespace WrenfoldTools.Content;

/// <summary>Draws the vector pictures below <c>content/assets</c>, each as a texture and a sprite.</summary>
/// <remarks>
/// The longer side becomes 256 pixels. On its first element a picture may say otherwise: <c>data-scale</c> (pixels to a unit; a unit then is
/// one of the canvas), <c>data-border</c> (the units at each side that keep their size when it is stretched; one number, or left, bottom,
/// right, top), <c>data-repeats</c>.
/// </remarks>
public sealed class VectorStep : IContentStep
{
    private const string Folder = "assets/";
    private const int LongerSide = 256;
    private const int MostBytes = 1 << 20;
    private const float PixelsPerUnit = 100;

    // Only a picture that never ends takes so long, even on a machine that is busy with other work.
    private static readonly TimeSpan MostTime = TimeSpan.FromMinutes(1);

    public string Name => "vectors";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) =>
        file.StartsWith(Folder, StringComparison.Ordinal) && file.EndsWith(".svg", StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var path = Path.ChangeExtension(context.File[Folder.Length..], null);
        var root = Read(context).Root!;
        var scale = Numbers(root, "data-scale") is [var stated] ? stated : 0;
        var (picture, pixels) = Draw(root.ToString(SaveOptions.DisableFormatting), scale);
        var border = Numbers(root, "data-border") switch
        {
            [var all] => new Vector4(all),
            [var left, var bottom, var right, var top] => new Vector4(left, bottom, right, top),
            _ => Vector4.Zero,
        };
        var wrap = root.Attribute("data-repeats") != null ? TextureWrap.Repeat : TextureWrap.Clamp;
        context.Add(path, nameof(Texture), TextureFile.Write(picture, wrap));
        var pixelsPerUnit = scale > 0 ? PixelsPerUnit * scale : PixelsPerUnit;
        context.Add(path, nameof(Sprite), SpriteFile.Write(path, area: null, new Vector2(0.5f), border * pixels, pixelsPerUnit));
    }

    /// <summary>Reads the picture, which may come from anywhere: it must not run anything nor reach for other files.</summary>
    private static XDocument Read(ContentContext context)
    {
        var bytes = context.Read(context.File);
        if (bytes.Length > MostBytes)
            throw new ContentException("the picture is larger than 1 MB");
        XDocument source;
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(bytes), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null });
            source = XDocument.Load(reader);
        }
        catch (XmlException fault)
        {
            throw new ContentException(fault.Message, line: fault.LineNumber);
        }

        foreach (var element in source.Descendants())
        {
            if (element.Name.LocalName is "script" or "foreignObject" or "style")
                throw new ContentException($"a picture may hold no <{element.Name.LocalName}>");
            if (element.Attributes().FirstOrDefault(ReachesOut) is { } link)
                throw new ContentException($"{link.Name.LocalName} leads out of the picture: {link.Value}");
        }

        return source;
    }

    private static bool ReachesOut(XAttribute attribute) =>
        (attribute.Name.LocalName == "href" && !attribute.Value.StartsWith('#'))
        || (attribute.Value.Contains("url(", StringComparison.OrdinalIgnoreCase) && !attribute.Value.Contains("url(#", StringComparison.OrdinalIgnoreCase));

    private static (byte[] Picture, float PixelsPerUnit) Draw(string source, float scale)
    {
        // On a thread of its own: hundreds are drawn at once, and none may wait for the pool while its time runs.
        var drawing = Task.Factory.StartNew(
            () =>
            {
                using var picture = new VectorPicture(source);
                var pixels = scale > 0 ? scale : LongerSide / MathF.Max(picture.Size.X, picture.Size.Y);
                return (picture.Draw(pixels), pixels);
            },
            CancellationToken.None,
            TaskCreationOptions.LongRunning,
            TaskScheduler.Default);
        return drawing.Wait(MostTime) ? drawing.Result : throw new ContentException("drawing takes longer than a minute");
    }

    private static float[] Numbers(XElement root, string name)
    {
        var parts = ((string?)root.Attribute(name) ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return [.. parts.Select(static text => float.Parse(text, CultureInfo.InvariantCulture))];
    }
}
