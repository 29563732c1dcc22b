/*
 * Turns a book into JSON sources: the book is checked against the catalog of props, then one of
 * two writers, chosen by whether it is of a topic, yields pairs of file and object, which are
 * serialised and added to the context as UTF-8.
 */
using System.Collections.Generic;
using System.Text;
using Newtonsoft.Json;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Generates the sources of books: templates, animations and scripts for topic books, and data assets for level books.</summary>
public sealed class BookSourceStep : BookStep
{
    public override string Name => "books";

    public override int Version => 244;

    public override ContentStage Stage => ContentStage.Recipes;

    protected override void Run(ContentContext context, BookFile book)
    {
        var props = new BookPropCatalog(context);
        // Comes before the writers, so a check that throws leaves no source added.
        FoldCheck.Run(book, props);
        IEnumerable<(string File, object Source)> sources = book.IsOfTopic
            ? new TopicBookWriter(book, props).Sources()
            : new LevelBookWriter(book, props).Sources();
        foreach (var (file, source) in sources)
            context.AddSource(file, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(source)));
    }
}
