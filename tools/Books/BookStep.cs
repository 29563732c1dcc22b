using System;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Base class of the content steps that run for each book.</summary>
public abstract class BookStep : IContentStep
{
    public abstract string Name { get; }

    public abstract int Version { get; }

    public abstract ContentStage Stage { get; }

    public string? JobOf(string file) =>
        file.StartsWith("books/", StringComparison.Ordinal) && file.EndsWith(BookFile.Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context) => Run(context, Read(context, context.File));

    /// <summary>Reads a book. Steps for other files do so, too, so the problem must name the book's file.</summary>
    internal static BookFile Read(ContentContext context, string file)
    {
        try
        {
            return new BookFile(file, context.ReadText(file).Split('\n'));
        }
        catch (FormatException fault)
        {
            throw new ContentException(fault.Message, file);
        }
    }

    protected abstract void Run(ContentContext context, BookFile book);
}
