using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data;

namespace Client.Activities.Storybook2;

/// <summary>A level book as far as it can be seen without opening it.</summary>
public sealed class Storybook2Book(WrenfoldStorybookSubLevel subLevel)
{
    /// <summary>All that have been written, in the order of their levels; empty until <see cref="Initialise"/> has run.</summary>
    public static List<Storybook2Book> Books { get; private set; } = [];

    public WrenfoldStorybookSubLevel StorybookSubLevel => subLevel;

    public int SeriesId => StorybookSubLevelHelper.FromSubLevel(subLevel).SeriesNumber;

    public int BookId => StorybookSubLevelHelper.FromSubLevel(subLevel).BookNumber;

    public BookData BookData { get; private set; } = null!;

    public string Title => BookData.Title;

    public Sprite? Thumbnail { get; private set; }

    public Sprite? TitleImage { get; private set; }

    private string Folder => Storybook2Data.RootDir + StorybookSubLevelHelper.FolderOf(subLevel);

    public static bool IsWritten(WrenfoldStorybookSubLevel subLevel) =>
        ContentPack.Load<BookData>(new Storybook2Book(subLevel).Folder + nameof(BookData)) != null;

    public static Future<Storybook2Book> LoadBook(Scope scope, WrenfoldStorybookSubLevel storybookSubLevel)
    {
        var book = new Storybook2Book(storybookSubLevel);
        return scope.WhenAll(
            book,
            Asset.LoadAsync<BookData>(book.Folder + nameof(BookData), scope, data => book.BookData = data),
            Asset.LoadAsync<Sprite>(book.Folder + "TitleImage_Thumbnail", scope, picture => book.Thumbnail = picture));
    }

    public static IEnumerator Initialise(Scope scope)
    {
        if (Books.Count > 0)
            yield break;
        var books = Enum.GetValues<WrenfoldStorybookSubLevel>().Where(IsWritten).Select(level => LoadBook(scope, level)).ToList();
        yield return scope.NewBarrier([.. books]);
        Books = books.ConvertAll(static book => book.Value);
    }

    public static void Uninitialise() => Books = [];

    public IEnumerator LoadTitleImage(Scope scope)
    {
        yield return Asset.LoadAsync<Sprite>(Folder + nameof(TitleImage), scope, picture => TitleImage = picture);
    }

    static Storybook2Book() => StaticState.Register(static () => Uninitialise());
}
