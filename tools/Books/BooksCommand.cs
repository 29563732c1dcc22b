using System;
using System.IO;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Paints a contact sheet of each book, so that its author sees whether the pictures tell what the texts say.</summary>
public sealed class BooksCommand : ToolCommand
{
    private const string Output = "build/books";
    private const string Pictures = "--pictures";

    public override string Name => "books";

    public override string Summary => $"[NAME ...]: paints books with their texts into {Output}; {Pictures} paints everything that can stand in them";

    public override int Run(string[] arguments)
    {
        var steps = ContentSteps.WithoutSpeech();
        var view = ContentBuild.View(ContentCommand.Options(steps), ContentStage.Collages, report: static problem => Console.Error.WriteLine(problem));
        Directory.CreateDirectory(Output);
        if (arguments.Contains(Pictures))
        {
            var context = new ContentContext(view, "", []);
            BookSheet.PaintPictures(context, Output);
            BookSheet.PaintBackdrops(context, Output);
            return 0;
        }

        var books = view.Sources.Files.Where(static file => file.EndsWith(BookFile.Ending, StringComparison.Ordinal)).ToList();
        var unknown = arguments.Where(name => !books.Exists(file => NameOf(file) == name)).ToList();
        if (unknown.Count > 0)
        {
            Console.Error.WriteLine($"There is no book called {string.Join(" or ", unknown)}.");
            return 1;
        }

        var files = books.Where(file => arguments.Length == 0 || arguments.Contains(NameOf(file))).ToArray();
        var faults = Workers.Map(files, file => Paint(view, file), Math.Max(Environment.ProcessorCount / 2, 1)).OfType<string>().ToList();
        foreach (var fault in faults)
            Console.Error.WriteLine(fault);
        Console.WriteLine($"{files.Length - faults.Count} books painted into {Output}.");
        return faults.Count == 0 ? 0 : 1;
    }

    private static string NameOf(string file) => Path.GetFileNameWithoutExtension(file);

    /// <summary>Paints the contact sheet of a book.</summary>
    /// <returns>An error message, or null.</returns>
    private static string? Paint(ContentView view, string file)
    {
        try
        {
            var context = new ContentContext(view, file, [file]);
            var book = BookStep.Read(context, file);
            if (!book.IsOfTopic)
                CheckOverlays(context, book);
            using var sheet = BookSheet.Paint(context, book);
            using var picture = sheet.Encode(SKEncodedImageFormat.Jpeg, BookSheet.JpegQuality);
            File.WriteAllBytes(Path.Combine(Output, $"{(book.IsOfTopic ? "topic" : "level")}-{book.Name}.jpg"), picture.ToArray());
            return null;
        }
        catch (Exception fault) when (fault is FormatException or ContentException)
        {
            return $"{file}: {fault.Message}";
        }
    }

    /// <summary>Checks the places of all speech bubbles and regions by generating the book's data. Painting would only check the bubbles.</summary>
    /// <exception cref="FormatException">A speaker or a thing is missing, or a place does not suit it.</exception>
    private static void CheckOverlays(ContentContext context, BookFile book) =>
        _ = new LevelBookWriter(book, new BookPropCatalog(context)).Sources().ToList();
}
