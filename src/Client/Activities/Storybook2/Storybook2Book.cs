using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data;

namespace Client.Activities.Storybook2;

/// <summary>A level book's description and pictures, without its spreads.</summary>
public sealed class Storybook2Book
{
    private const string ThumbnailName = "TitleImage_Thumbnail";

    /// <summary>The books of all levels, in order; empty until <see cref="Initialise"/> has run.</summary>
    public static List<Storybook2Book> Books { get; private set; } = [];

    /// <summary>The level of the book. Setting it also sets the series and the book number.</summary>
    public WrenfoldStorybookSubLevel StorybookSubLevel
    {
        get;
        set
        {
            field = value;
            (SeriesId, BookId) = StorybookSubLevelHelper.FromSubLevel(value);
        }
    }

    public int SeriesId { get; private set; }

    public int BookId { get; private set; }

    public BookData BookData { get; private set; } = null!;

    public string Title => BookData.Title;

    public Sprite? Thumbnail { get; private set; }

    /// <summary>The picture of the title page; null until <see cref="LoadTitleImage"/> has run.</summary>
    public Sprite? TitleImage { get; private set; }

    /// <summary>Not used at present.</summary>
    /// <exception cref="ArgumentException">There is no such book.</exception>
    public static Future<Storybook2Book> LoadBook(Scope scope, int seriesNumber, int bookNumber) =>
        LoadBook(scope, StorybookSubLevelHelper.FromSeriesNumberAndBookNumber(seriesNumber, bookNumber));

    public static Future<Storybook2Book> LoadBook(Scope scope, WrenfoldStorybookSubLevel storybookSubLevel)
    {
        var folder = FolderOf(storybookSubLevel);
        var book = new Storybook2Book { StorybookSubLevel = storybookSubLevel };
        Transient[] loads =
        [
            Asset.LoadAsync<BookData>(folder + nameof(BookData), scope, data => book.BookData = data),
            Asset.LoadAsync<Sprite>(folder + ThumbnailName, scope, picture => book.Thumbnail = picture),
        ];
        return scope.WhenAll(loads, () => book);
    }

    /// <summary>Loads the books of all levels, in the order of the levels.</summary>
    public static Future<List<Storybook2Book>> LoadBooks(Scope scope) =>
        Enum.GetValues<WrenfoldStorybookSubLevel>().ToList().ToFuture(level => LoadBook(scope, level), scope);

    /// <summary>A routine that fills <see cref="Books"/>, unless it already holds books.</summary>
    public static IEnumerator Initialise(Scope scope)
    {
        if (Books.Count > 0)
            yield break;
        var loading = LoadBooks(scope);
        yield return loading;
        Books = loading.Value;
    }

    /// <summary>Runs <see cref="Initialise"/>. Not used at present.</summary>
    public static Transient InitialiseT(Scope scope) => scope.NewCoroutine(() => Initialise(scope));

    /// <summary>A routine that names an activity after a book. Not used at present.</summary>
    public static IEnumerator SetBookTitle(int seriesNumber, int bookNumber, ClassroomActivity activity)
    {
        var description = Asset.LoadAsync<BookData>(FolderOf(seriesNumber, bookNumber) + nameof(BookData));
        yield return description;
        activity.Name = description.Value.Title;
    }

    /// <summary>Not used at present.</summary>
    public static Future<Sprite> LoadBookThumbnail(int seriesNumber, int bookNumber, Scope scope) =>
        Asset.LoadAsync<Sprite>(FolderOf(seriesNumber, bookNumber) + ThumbnailName, scope);

    /// <summary>Returns a letter by its distance from A. Not used at present.</summary>
    public static string NumberToAlphabet(int number, bool isCaps) => ((char)((isCaps ? 'A' : 'a') + number)).ToString();

    /// <summary>Frees the books' pictures and forgets the books.</summary>
    public static void Uninitialise()
    {
        foreach (var book in Books)
        {
            Release(book.Thumbnail);
            Release(book.TitleImage);
        }

        Books = [];
    }

    /// <summary>A routine that loads the picture of the title page.</summary>
    public IEnumerator LoadTitleImage(Scope scope)
    {
        yield return Asset.LoadAsync<Sprite>(FolderOf(StorybookSubLevel) + nameof(TitleImage), scope, picture => TitleImage = picture);
    }

    private static string FolderOf(int seriesNumber, int bookNumber) =>
        FolderOf(StorybookSubLevelHelper.FromSeriesNumberAndBookNumber(seriesNumber, bookNumber));

    private static string FolderOf(WrenfoldStorybookSubLevel level) => Storybook2Data.RootDir + StorybookSubLevelHelper.FolderOf(level);

    private static void Release(Sprite? picture)
    {
        if (picture != null)
            ContentPack.Release(picture);
    }
}
