using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Storybook2;

/// <summary>One spread of a level book or a book from the web: a picture across both pages, and the text of each page.</summary>
public sealed class Storybook2Data
{
    public Storybook2Data()
    {
    }

    public Storybook2Data(Sprite? bg, PageData leftPage, PageData rightPage)
    {
        Bg = bg;
        LeftPage = leftPage;
        RightPage = rightPage;
    }

    public static string RootDir => $"Activities/Storybook2/Books/{AssetMappings.TeachingCultureString}/";

    public static string RootDirSimplified => $"Activities/Storybook2/BooksSimplified/{AssetMappings.TeachingCultureString}/";

    public Sprite? Bg { get; set; }

    /// <summary>The index of the spread in the whole book. A simplified book can leave spreads out.</summary>
    public int SpreadIndex { get; init; }

    /// <summary>The speech bubbles and tappable regions; null for books from the web.</summary>
    public SpreadData? SpreadData { get; set; }

    public PageDataNonEngine LeftPage { get; set; } = new();

    public PageDataNonEngine RightPage { get; set; } = new();

    /// <summary>The number of the spread in a book from the web, from 1; otherwise 0. Not used at present.</summary>
    public int PageNumber { get; init; }

    /// <param name="isSimplified">
    /// Whether to read the simplified pages, if the book has any. Spreads without simplified pages are then left out.
    /// </param>
    public static Future<List<Storybook2Data>> LoadBookSpreads(Scope scope, Storybook2Book book, bool isSimplified)
    {
        var bookFolder = StorybookSubLevelHelper.FolderOf(book.StorybookSubLevel);
        var normalFolder = RootDir + bookFolder;
        var simplifiedFolder = RootDirSimplified + bookFolder;
        var usesSimplified = isSimplified && Asset.MappingFolderExists(simplifiedFolder);
        var pageFolder = usesSimplified ? simplifiedFolder : normalFolder;
        var spreads = new List<Storybook2Data>();
        for (var index = 0; index < book.BookData.SpreadCount; index++)
        {
            if (!usesSimplified || Asset.MappingFolderExists(SpreadFolder(pageFolder, index)))
                spreads.Add(new Storybook2Data { SpreadIndex = index });
        }

        var loads = spreads.SelectMany(spread => spread.Load(scope, normalFolder, pageFolder)).ToList();
        return scope.WhenAll(loads, () => spreads);
    }

    /// <param name="side">0 for the left page, 1 for the right page.</param>
    public PageDataNonEngine Page(int side) => side == 0 ? LeftPage : RightPage;

    private static string SpreadFolder(string bookFolder, int index) => $"{bookFolder}Spread{index + 1}/";

    private Transient[] Load(Scope scope, string normalBook, string pageBook)
    {
        var pageFolder = SpreadFolder(pageBook, SpreadIndex);
        var spreadFolder = SpreadFolder(normalBook, SpreadIndex);
        return
        [
            Asset.LoadAsync<PageData>(pageFolder + nameof(LeftPage), scope, page => LeftPage = page),
            Asset.LoadAsync<PageData>(pageFolder + nameof(RightPage), scope, page => RightPage = page),
            Asset.LoadAsync<SpreadData>(spreadFolder + nameof(SpreadData), scope, data => SpreadData = data),
            Asset.LoadAsync<Sprite>(spreadFolder + "spread", scope, picture => Bg = picture),
        ];
    }
}
