using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Learning;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>The icons and pictures of lessons.</summary>
internal sealed class IconBuilder(ContentContext context, DocumentCatalog documents, AssetMapBuilder assets)
{
    public const string WordPictures = "Activities/Common/Content/Pictures/";
    public const string ThingPictures = "Looks/Things/";

    private static readonly string[] Endings = [".svg", ".png", ".jpg", PortraitStep.Ending, CollageStep.Ending, LessonPictureStep.Ending];

    private readonly HashSet<string> _known = [];

    /// <summary>The picture of a word, or else of a thing that lessons only use as decoration.</summary>
    /// <param name="name">The word or thing.</param>
    /// <param name="place">Who wants it.</param>
    public DocumentLink<IconDocument> Add(string name, SheetEntry place)
    {
        var file = AssetHelper.SanitizeMemberName(name);
        return AddFile(Exists(WordPictures + file) ? WordPictures + file : ThingPictures + file, place);
    }

    public DocumentLink<IconDocument> AddFile(string path, SheetEntry place)
    {
        if (!Exists(path))
            context.Problem(place.File, place.Line, place.Name, $"there is no picture {path}");
        var icon = documents.Add(path, () => new IconDocument { Name = Path.GetFileName(path), Description = path });
        if (_known.Add(path))
            assets.Add<CurriculumIconAssetMapping>(icon, new { SpritePath = path + ".png" });
        return icon;
    }

    /// <summary>The file from which the picture of a word is made; null if there is none.</summary>
    public static string? SourceOf(ContentContext context, string word) =>
        SourceFileOf(context, WordPictures + AssetHelper.SanitizeMemberName(word));

    private static string? SourceFileOf(ContentContext context, string path) =>
        Endings.Select(ending => $"assets/{path}{ending}").FirstOrDefault(context.Exists);

    private bool Exists(string path) => SourceFileOf(context, path) != null;
}
