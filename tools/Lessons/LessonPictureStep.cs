/*
 * Turns a sheet that describes a classroom scene into one JPEG. Run reads its rows and sorts what
 * is in them into children, whose figures are painted here, and other things, whose encoded
 * pictures are looked up by name. LessonPicturePainter then draws both into the picture of the
 * empty room.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.General;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>Paints the illustrations that the class sees while the teacher explains an activity: children who play it in their classroom.</summary>
/// <remarks>content/curriculum/README.md describes the source format.</remarks>
public sealed class LessonPictureStep : IContentStep
{
    public const string Ending = ".room";

    /// <summary>The size of a figure's picture, in pixels.</summary>
    internal const int FigureSize = 512;

    private const string Room = "Schoolroom";

    public string Name => "lesson pictures";

    public int Version => 363;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) => AssetFiles.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var sheet = context.ReadSheet(context.File);
        var rows = sheet.Inside.Select(LessonPictureRow.Read).ToArray();
        var children = context.ReadSheet(PosedFigure.People).Inside;
        var path = AssetFiles.AssetOf(context.File, Ending);
        var figures = new Dictionary<LessonPictureThing, PaintedFigure>();
        var pictures = new Dictionary<string, byte[]>();
        var things = rows.SelectMany(static row => row.Things).ToArray();
        // Held things are not entries of a row, so they are added here; the painter looks them up
        // in the same two dictionaries.
        foreach (var thing in things.Concat(things.Select(static thing => thing.Held).OfType<LessonPictureThing>()))
        {
            // A child is keyed by the whole thing, because pose and yaw change its figure. Other
            // pictures are keyed by name alone, so "card ball" and "shadow ball" share one, and
            // the painter applies the marks. Text needs no picture.
            if (children.Exists(child => child.Name == thing.Name))
                figures[thing] = Paint(context, thing.Name, thing.Pose, thing.Yaw);
            else if (!thing.IsText && !pictures.ContainsKey(thing.Name))
                pictures[thing.Name] = PictureOf(context, thing.Name) ?? throw new ContentException($"there is no child and no picture \"{thing.Name}\"");
        }

        var room = PictureOf(context, Room) ?? throw new ContentException($"there is no picture \"{Room}\"");
        using var font = new PictureFont(context);
        using var painter = new LessonPicturePainter(font, room, figures, pictures);
        PortraitStep.Add(context, path, painter.Paint(rows));
    }

    /// <summary>The encoded picture of a word or a thing, or that at a path; null if there is none.</summary>
    internal static byte[]? PictureOf(ContentContext context, string name)
    {
        // A name with a slash is taken as a path as it stands. Any other is sanitised first, and a
        // word's picture wins over a thing's of the same name.
        if (name.Contains('/', StringComparison.Ordinal))
            return PictureIn(context.Asset(name, nameof(Texture)));
        name = AssetHelper.SanitizeMemberName(name);
        return PictureIn(
            context.Asset(PictureSources.Words + name, nameof(Texture)) ?? context.Asset(PictureSources.Things + name, nameof(Texture)));
    }

    private static byte[]? PictureIn(byte[]? texture) => texture == null ? null : TextureFile.PictureOf(texture).ToArray();

    /// <summary>Paints a child in a pose.</summary>
    private static PaintedFigure Paint(ContentContext context, string name, string poseName, float yaw)
    {
        // Both images and the holding position use the same yaw and scale, so the painter can lay
        // the hands exactly over the child, with the held thing in between.
        var figure = new PosedFigure(context, name, poseName);
        var pieces = figure.Pieces();
        return new PaintedFigure(
            PortraitPainter.PaintImage(pieces, yaw, null, FigureSize, PaintedFigure.Metres),
            PortraitPainter.PaintImage(figure.HandsIn(pieces), yaw, null, FigureSize, PaintedFigure.Metres),
            PortraitPainter.Project(figure.HoldingPosition(), yaw, PaintedFigure.Metres));
    }
}
