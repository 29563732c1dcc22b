using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Learning;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Adds the icons and pictures of lessons, activities and library shelves.</summary>
internal sealed class IconBuilder(ContentContext context, DocumentCatalog documents, AssetMapBuilder assets)
{
    private const string GameIcons = "Screens/TeacherPlatform/ActivityIcons/";

    private readonly HashSet<string> _mapped = [];

    /// <summary>Adds the picture of a word or, if there is none, of a thing that is only used as decoration.</summary>
    /// <param name="line">The entry that needs it, for error messages.</param>
    public DocumentLink<IconDocument> Add(string name, SheetEntry line)
    {
        var file = AssetHelper.SanitizeMemberName(name);
        return AddFile(Exists(PictureSources.Words + file) ? PictureSources.Words + file : PictureSources.Things + file, line);
    }

    /// <summary>Adds the icon of an activity or library shelf: its own, or else that of its game, which the learning journey also shows.</summary>
    public DocumentLink<IconDocument> AddFor(SheetEntry sheet)
    {
        var game = sheet["plays"];
        if (sheet["icon"].Length > 0 || game.Length == 0)
            return Add(sheet["icon"], sheet);
        // The names of the icons differ from those of the games in upper and lower case.
        var file = context.List("assets/" + GameIcons)
            .Select(static file => Path.GetFileNameWithoutExtension(file))
            .FirstOrDefault(known => known.Equals(game, StringComparison.OrdinalIgnoreCase), game);
        return AddFile(GameIcons + file, sheet);
    }

    /// <summary>Adds the picture at a path.</summary>
    public DocumentLink<IconDocument> AddFile(string path, SheetEntry line)
    {
        if (!Exists(path))
            context.Problem(line.File, line.Line, line.Name, $"there is no picture {path}");
        return AddBuilt(path);
    }

    /// <summary>Adds a picture that another step of the build makes, such as the cover of a book.</summary>
    public DocumentLink<IconDocument> AddBuilt(string path)
    {
        var icon = documents.Add(path, () => new IconDocument { Name = Path.GetFileName(path), Description = path });
        if (_mapped.Add(path))
            assets.Add<CurriculumIconAssetMapping>(icon, new { SpritePath = path + ".png" });
        return icon;
    }

    /// <summary>The source file of a word's picture; null if there is none.</summary>
    public static string? SourceOf(ContentContext context, string word) =>
        PictureSources.Find(context, PictureSources.Words + AssetHelper.SanitizeMemberName(word));

    /// <summary>A text that only words with the same picture share. A word without a picture stands for itself.</summary>
    public static string PictureKeyOf(ContentContext context, string word) =>
        SourceOf(context, word) is { } file ? Digests.Of(context.Read(file)) : word;

    /// <summary>Whether a word can be recognised by the shadow of its picture.</summary>
    /// <remarks>The shadows of numbers, colours, feelings, playing children and collages look alike.</remarks>
    public static bool HasDistinctShadow(ContentContext context, WordRow word) =>
        word.Kind is not (PartOfSpeech.Number or PartOfSpeech.Adjective or PartOfSpeech.Verb)
        && SourceOf(context, word.Word)?.EndsWith(CollageStep.Ending, StringComparison.Ordinal) != true;

    private bool Exists(string path) => PictureSources.Find(context, path) != null;
}
