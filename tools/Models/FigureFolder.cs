using WrenfoldTools.Animators;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Reads the sources of figures outside of a content build.</summary>
public static class FigureFolder
{
    private static readonly ModelReader Reader = new(ContentContext.OfProject);

    /// <inheritdoc cref="ModelReader.ReadRigOfFigure"/>
    public static Rig ReadRig(string figure) => Reader.ReadRigOfFigure(figure);
}
