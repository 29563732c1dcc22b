using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Base of the steps that make something of each picture book.</summary>
public abstract class BookStep : IContentStep
{
    /// <summary>Both read the same book.</summary>
    protected static readonly string[] Cultures = ["en-UK", "en-US"];

    public abstract string Name { get; }

    public virtual int Version => 2;

    public abstract ContentStage Stage { get; }

    public string? JobOf(string file) =>
        file.StartsWith("books/", StringComparison.Ordinal) && file.EndsWith(BookFile.Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        try
        {
            Run(context, new BookFile(context.File, context.ReadText(context.File).Split('\n')));
        }
        catch (FormatException fault)
        {
            throw new ContentException(fault.Message);
        }
    }

    /// <summary>Where a book's recordings and pictures lie, whatever kind of English is taught.</summary>
    protected static string PartsOf(BookFile book) => $"Activities/BookParts/{(book.IsOfTopic ? "Topics" : "Levels")}/{book.Name}/";

    /// <summary>The folders in which the program looks for a level book.</summary>
    protected static IEnumerable<string> FoldersOf(BookFile book) => Enum.TryParse<WrenfoldStorybookSubLevel>(book.Name, out var level)
        ? Cultures.Select(culture => $"Activities/Storybook2/Books/{culture}/{StorybookSubLevelHelper.FolderOf(level)}")
        : throw new FormatException("a level book is called like its level, as A1");

    protected static string LineClip(BookFile book, int page, int line) => $"{PartsOf(book)}Page{page + 1}Line{line + 1}";

    protected static string BubbleClip(BookFile book, int page) => $"{PartsOf(book)}Page{page + 1}Bubble";

    protected abstract void Run(ContentContext context, BookFile book);
}
