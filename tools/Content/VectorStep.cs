using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Threading;
using System.Threading.Tasks;
using System.Xml;
using System.Xml.Linq;
using GameEngine;

namespace WrenfoldTools.Content;

/// <summary>Rasterises the SVG files below <c>content/assets</c>, each as a texture and a sprite.</summary>
/// <remarks>
/// The longer side becomes 256 pixels, unless the picture states its own scale. The root element can have these attributes:
/// <list type="table">
/// <item><term>data-scale</term><description>the pixels per unit of the picture. Such a unit is then as large as one of the canvas</description></item>
/// <item><term>data-border</term><description>the borders of a sliced sprite in units: one number, or left, bottom, right and top</description></item>
/// <item><term>data-repeats</term><description>makes the texture repeat; the value does not matter</description></item>
/// </list>
/// </remarks>
public sealed partial class VectorStep : IContentStep
{
    /// <summary>The length of a sprite's longer side at scale 1, in metres, unless the picture states its own scale.</summary>
    internal const float SpriteMetres = LongerSidePixels / PixelsPerUnit;

    private const int LongerSidePixels = 256;
    private const int MaxBytes = 1 << 20;
    private const float PixelsPerUnit = Sprite.DefaultPixelsPerUnit;

    /// <summary>The time after which a picture is refused. Even on a busy machine, only a malicious or broken one takes so long.</summary>
    private static readonly TimeSpan Timeout = TimeSpan.FromMinutes(1);

    public string Name => "vectors";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => AssetFiles.IsSource(file, ".svg") ? file : null;

    public void Run(ContentContext context)
    {
        var path = AssetFiles.AssetOf(context.File, ".svg");
        var root = Read(context).Root!;
        var scale = Numbers(root, "data-scale") is [var givenScale] ? givenScale : 0;
        var (picture, pictureScale) = Rasterise(root.ToString(SaveOptions.DisableFormatting), scale);
        var border = Numbers(root, "data-border") switch
        {
            [var all] => new Vector4(all),
            [var left, var bottom, var right, var top] => new Vector4(left, bottom, right, top),
            _ => Vector4.Zero,
        };
        var wrap = root.Attribute("data-repeats") != null ? TextureWrap.Repeat : TextureWrap.Clamp;
        context.Add(path, nameof(Texture), TextureFile.Write(picture, wrap));
        var pixelsPerUnit = scale > 0 ? PixelsPerUnit * scale : PixelsPerUnit;
        context.Add(path, nameof(Sprite), SpriteFile.Write(path, area: null, new Vector2(0.5f), border * pictureScale, pixelsPerUnit));
    }

    /// <summary>Reads the picture, which may come from a third party, and refuses scripts and references to other files.</summary>
    private static XDocument Read(ContentContext context)
    {
        var bytes = context.Read(context.File);
        if (bytes.Length > MaxBytes)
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

        if (source.Root!.Name.LocalName != "svg")
            throw new ContentException("there is no <svg> in the file");
        foreach (var element in source.Descendants())
        {
            if (element.Name.LocalName is "script" or "foreignObject" or "style")
                throw new ContentException($"a picture may hold no <{element.Name.LocalName}>");
            if (element.Attributes().FirstOrDefault(IsExternalReference) is { } link)
                throw new ContentException($"{link.Name.LocalName} leads out of the picture: {link.Value}");
        }

        return source;
    }

    private static bool IsExternalReference(XAttribute attribute) =>
        (attribute.Name.LocalName == "href" && !attribute.Value.StartsWith('#'))
        || ExternalAddress().IsMatch(attribute.Value);

    private static (byte[] Picture, float PictureScale) Rasterise(string source, float scale)
    {
        // On a dedicated thread, because waiting for a free thread of the pool would count towards the timeout.
        var drawing = Task.Factory.StartNew(
            () =>
            {
                using var picture = new VectorPicture(source);
                var pictureScale = scale > 0 ? scale : LongerSidePixels / MathF.Max(picture.Size.X, picture.Size.Y);
                return (picture.Draw(pictureScale), pictureScale);
            },
            CancellationToken.None,
            TaskCreationOptions.LongRunning,
            TaskScheduler.Default);
        if (Task.WaitAny([drawing], Timeout) < 0)
            throw new ContentException("drawing takes longer than a minute");
        // Unlike Result, this throws the original exception of a faulty picture.
        return drawing.GetAwaiter().GetResult();
    }

    private static float[] Numbers(XElement root, string name)
    {
        var parts = ((string?)root.Attribute(name) ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        return [.. parts.Select(static text => float.Parse(text, CultureInfo.InvariantCulture))];
    }

    /// <summary>Matches a reference that leads out of the picture. "url(#shade)" refers to an element of the picture itself.</summary>
    [GeneratedRegex("""url\((?>\s*["']?)(?!#)""", RegexOptions.IgnoreCase)]
    private static partial Regex ExternalAddress();
}
