using System.Linq;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Content;

/// <summary>Finds the source files of pictures: image files, and descriptions from which the build renders or composes a picture.</summary>
internal static class PictureSources
{
    /// <summary>The folder with the pictures of words.</summary>
    public const string Words = "Activities/Common/Content/Pictures/";

    /// <summary>The folder with pictures of further things, which decorate lessons, books, games and screens.</summary>
    public const string Things = "Looks/Things/";

    private static readonly string[] Endings = [".svg", ".png", ".jpg", ".webp", PortraitStep.Ending, CollageStep.Ending, LessonPictureStep.Ending];

    /// <summary>The source file of the picture at a path in the pack; null if there is none.</summary>
    public static string? Find(ContentContext context, string path) => Endings.Select(ending => $"assets/{path}{ending}").FirstOrDefault(context.Exists);
}
