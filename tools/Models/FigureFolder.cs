using System;
using System.IO;
using System.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Reads the sources of figures outside of a content build.</summary>
public static class FigureFolder
{
    private const string Folder = "content/" + ModelReader.Folder;

    private static readonly ModelReader Reader = new(ContentContext.OfProject);

    /// <inheritdoc cref="ModelReader.ReadRigOfFigure"/>
    public static Rig ReadRig(string figure) => Reader.ReadRigOfFigure(figure);

    /// <summary>Finds the figure that is named after its rig, or else the first one with that rig. Returns null if there is none.</summary>
    public static string? FindByRig(string rig) => Directory.EnumerateFiles(Folder, "*" + FigureStep.Ending, SearchOption.AllDirectories)
        .Select(static file => Path.GetRelativePath(Folder, file)[..^FigureStep.Ending.Length].Replace('\\', '/'))
        .Where(figure => ReadRig(figure).Name == rig)
        .OrderByDescending(figure => Path.GetFileName(figure) == rig).ThenBy(static figure => figure, StringComparer.Ordinal)
        .FirstOrDefault();
}
