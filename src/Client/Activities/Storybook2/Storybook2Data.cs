using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Storybook2;

/// <summary>One spread: a picture across both pages, and the lines of each.</summary>
public sealed class Storybook2Data
{
    public static string RootDir => $"Activities/Storybook2/Books/{AssetMappings.TeachingCultureString}/";

    public static string RootDirSimplified => $"Activities/Storybook2/BooksSimplified/{AssetMappings.TeachingCultureString}/";

    /// <summary>Its place in the whole book, of which a simpler one may leave some out.</summary>
    public int SpreadIndex { get; init; }

    public Sprite? Bg { get; set; }

    /// <summary>Books from the web have none.</summary>
    public SpreadData? SpreadData { get; private set; }

    public PageData LeftPage { get; set; } = null!;

    public PageData RightPage { get; set; } = null!;

    /// <param name="isSimplified">Takes the simpler pages, if the book has any, and only the spreads that have them.</param>
    public static Future<List<Storybook2Data>> LoadBookSpreads(Scope scope, Storybook2Book book, bool isSimplified)
    {
        var part = StorybookSubLevelHelper.FolderOf(book.StorybookSubLevel);
        var all = Enumerable.Range(0, book.BookData.SpreadCount).ToList();
        var simple = all.FindAll(index => isSimplified && ContentPack.Load<PageData>(FolderOf(RootDirSimplified + part, index) + nameof(LeftPage)) != null);
        var (indices, pages) = simple.Count > 0 ? (simple, RootDirSimplified + part) : (all, RootDir + part);
        var spreads = indices.ConvertAll(static index => new Storybook2Data { SpreadIndex = index });
        return scope.WhenAll(spreads, spreads.SelectMany(spread => spread.Load(scope, RootDir + part, pages)));
    }

    /// <param name="side">0 is left, 1 is right.</param>
    public PageData Page(int side) => side == 0 ? LeftPage : RightPage;

    private static string FolderOf(string book, int index) => $"{book}Spread{index + 1}/";

    private Transient[] Load(Scope scope, string book, string pages) =>
    [
        Asset.LoadAsync<PageData>(FolderOf(pages, SpreadIndex) + nameof(LeftPage), scope, page => LeftPage = page),
        Asset.LoadAsync<PageData>(FolderOf(pages, SpreadIndex) + nameof(RightPage), scope, page => RightPage = page),
        Asset.LoadAsync<SpreadData>(FolderOf(book, SpreadIndex) + nameof(SpreadData), scope, data => SpreadData = data),
        Asset.LoadAsync<Sprite>(FolderOf(book, SpreadIndex) + "spread", scope, picture => Bg = picture),
    ];
}
