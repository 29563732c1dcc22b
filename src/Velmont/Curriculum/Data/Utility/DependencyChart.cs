/*
 * Collects the documents that links lead to from the root types, once, in the constructor; links
 * that change later have no effect on the result. The set of results doubles as the record of
 * visited documents.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>The documents that teachers can reach, from a course or from the library.</summary>
public sealed class DependencyChart
{
    private readonly Finder _finder;

    public DependencyChart(IEnumerable<ICurriculumDocument> allDocuments, Finder finder)
    {
        _finder = finder;
        foreach (var root in allDocuments.Where(static document => RootTypes.Contains(document.GetType())))
            Add(root);
    }

    public static IReadOnlyList<Type> RootTypes { get; } = [typeof(CourseDocument), typeof(LibraryDocument)];

    public HashSet<ICurriculumDocument> DocumentsWithDependencies { get; } = [];

    public bool Contains(ICurriculumDocument document) => DocumentsWithDependencies.Contains(document);

    private void Add(ICurriculumDocument document)
    {
        // Adding a document before following its links ends cycles: if A links to B and B to A,
        // the second visit to A returns here.
        if (!DocumentsWithDependencies.Add(document))
            return;
        foreach (var link in _finder.GetAllInstancesOf<IDocumentLink>(document).GetAwaiter().GetResult())
        {
            if (link.Get() is { } target)
                Add(target);
        }
    }
}
