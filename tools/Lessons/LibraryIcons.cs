using System;
using System.Linq;
using Client.Activities.AlphabetPhonics;
using Client.Assets.Activities.Songs_;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Books;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Chooses the icons of the games in the library, such as the cover of a book, the picture of a song, or a word's picture for a letter.</summary>
internal sealed class LibraryIcons(ContentContext context, CurriculumTable table, DocumentCatalog documents, IconBuilder icons)
{
    private const string SongPictures = "Activities/Songs/SongStyleSelection/";

    /// <summary>The name of the lines in which a shelf gives the picture of each rhyme or film.</summary>
    private const string PictureLine = "picture";

    /// <summary>Gives a rhyme its picture, which both the library and the game's list of rhymes show.</summary>
    public void SetPicture(DocumentLink<NurseryRhymeDataSourceDocument> link, SheetEntry shelf)
    {
        var rhyme = (NurseryRhymeDataSourceDocument)documents.Get(link);
        rhyme.IconOverride = OfPictureLine(rhyme.NurseryRhymeID!, shelf);
    }

    /// <param name="unit">The unit whose words the entry plays, or null.</param>
    /// <param name="shelf">The shelf on which the entry stands.</param>
    /// <returns>Null for an entry that keeps the icon of its game.</returns>
    public DocumentLink<IconDocument>? Of(LessonEntry entry, Unit? unit, SheetEntry shelf)
    {
        if (entry.NurseryRhymeDataSource is { } rhyme)
            return ((NurseryRhymeDataSourceDocument)documents.Get(rhyme)).IconOverride;
        if (entry.VideoDataSource is { } film)
            return OfPictureLine(documents.NameOf(film)!, shelf);
        if (entry.SongDataSource is { } song)
            return OfSong(documents.NameOf(song)!, shelf);
        if (entry.TopicStorybookDataSource is { } topicBook)
            return OfTopicBook(((TopicStorybookActivityDataDocument)documents.Get(topicBook)).BookID!);
        if (entry.Storybook2DataSource is { } levelBook)
            return OfLevelBook(((Storybook2DataSourceDocument)documents.Get(levelBook)).SubLevel);
        if (entry.PhonicsLevelDataSource is { } letter)
            return OfLetter(documents.NameOf(letter)!, shelf);
        if (unit != null)
            return icons.Add(unit.Sheet["icon"], unit.Sheet);
        return entry.LetsCountDataSource is { } numbers ? OfNumber(numbers, shelf) : null;
    }

    private DocumentLink<IconDocument>? OfPictureLine(string name, SheetEntry shelf)
    {
        if (shelf.Entries(PictureLine).FirstOrDefault(line => line.Pair().Name == name) is { } line)
            return icons.Add(line.Pair().Text, line);
        context.Problem(shelf.File, shelf.Line, name, $"there is no line \"{PictureLine}\" for it");
        return null;
    }

    private DocumentLink<IconDocument>? OfSong(string path, SheetEntry shelf)
    {
        var name = AssetHelper.SanitizeMemberName(path.Replace("/", "", StringComparison.Ordinal));
        if (Enum.TryParse<SongStyleSelection>(name, ignoreCase: true, out var picture))
            return icons.AddFile(SongPictures + picture, shelf);
        context.Problem(shelf.File, shelf.Line, path, $"the song has no picture in {SongPictures.TrimEnd('/')}");
        return null;
    }

    private DocumentLink<IconDocument> OfTopicBook(string bookId)
    {
        const string Thumbnails = BookFile.TopicAssets + "Images";
        var folder = table.Topics.FirstOrDefault(topic => topic.BookId == bookId)?.BookFolder ?? bookId;
        var book = Read(BookFile.TopicFolder, folder);
        return icons.AddBuilt(book.KeysIn(Thumbnails).Select(static key => $"{Thumbnails}/{key}").FirstOrDefault(BookPaths.PartsOf(book) + "Cover"));
    }

    private DocumentLink<IconDocument> OfLevelBook(WrenfoldStorybookSubLevel level) =>
        icons.AddBuilt(BookPaths.PartsOf(Read(BookFile.LevelFolder, level.ToString())) + "CoverSmall");

    /// <summary>The picture of a word that the game shows for the letter.</summary>
    private DocumentLink<IconDocument>? OfLetter(string letter, SheetEntry shelf)
    {
        var words = Enum.GetNames(AlphabetPhonicsStaticData.MakeAlphabetFolderFactory()[char.ToUpperInvariant(letter[0])])
            .Select(key => AlphabetPhonicsActivity.FindVocabAndFocusedIndex(key, letter[0]).A);
        return words.FirstOrDefault(word => IconBuilder.SourceOf(context, word) != null) is { } word ? icons.Add(word, shelf) : null;
    }

    /// <summary>The picture of the last number to which the class counts.</summary>
    private DocumentLink<IconDocument> OfNumber(DocumentLink<LetsCountDataSourceDocument> link, SheetEntry shelf) =>
        icons.Add(documents.NameOf(((LetsCountDataSourceDocument)documents.Get(link)).Words![^1])!, shelf);

    private BookFile Read(string folder, string book) => BookStep.Read(context, $"{folder}/{book}{BookFile.Ending}");
}
