using System;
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

    private const string GameIcons = "Screens/TeacherPlatform/ActivityIcons/";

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

    /// <summary>The icon of an activity or shelf: its own, or else that of the game it plays, which the learning journey shows too.</summary>
    public DocumentLink<IconDocument> AddFor(SheetEntry sheet)
    {
        var game = sheet["plays"];
        if (sheet["icon"].Length > 0 || game.Length == 0)
            return Add(sheet["icon"], sheet);
        // The two lists of games differ in upper and lower case.
        var file = context.List("assets/" + GameIcons)
            .Select(static file => Path.GetFileNameWithoutExtension(file))
            .FirstOrDefault(known => known.Equals(game, StringComparison.OrdinalIgnoreCase), game);
        return AddFile(GameIcons + file, sheet);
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
