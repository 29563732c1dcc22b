/*
 * Walks object graphs by reflection in two separate ways. FindAllChildInstancesOf collects
 * instances of a type: FindInstances examines one object, FindInMember one property and FindInAll
 * the elements of a sequence, and they call one another until the depth runs out. GetDependencies
 * asks the reverse question, which documents hold a link to a given one, and compares links
 * without following them. No record of visited objects is kept, so the depth limit is what ends a
 * cycle.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Reflection;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>Finds objects and links by traversing the members of documents.</summary>
public static class DependencyFinder
{
    public const int SearchDepth = 14;

    /// <param name="traverseDocumentLinks">Whether links of the object itself are followed; deeper ones always are.</param>
    /// <param name="searchDepth">The maximum depth to search.</param>
    public static HashSet<T> FindAllChildInstancesOf<T>(object startingObject, bool traverseDocumentLinks, int searchDepth)
    {
        var found = new HashSet<T>();
        FindInstances(startingObject, found, searchDepth, traverseDocumentLinks);
        return found;
    }

    /// <summary>Not used at present.</summary>
    public static HashSet<T> FindAllChildInstancesOf<T>(IEnumerable<object> startingObjects, bool traverseDocumentLinks, int searchDepth)
    {
        var found = new HashSet<T>();
        foreach (var start in startingObjects)
            found.UnionWith(FindAllChildInstancesOf<T>(start, traverseDocumentLinks, searchDepth));
        return found;
    }

    public static bool IsOfTypeDocumentLink(Type type) => typeof(IDocumentLink).IsAssignableFrom(type);

    /// <summary>
    /// Returns the documents that link to a document. Links inside translatable values and in <see cref="StructureDocument.InputWords"/> are ignored. Not
    /// used at present.
    /// </summary>
    public static HashSet<ICurriculumDocument> GetDependencies(ICurriculumDocument referredDocument, IEnumerable<ICurriculumDocument> searchDocuments)
    {
        var dependencies = new HashSet<ICurriculumDocument>();
        foreach (var document in searchDocuments)
            FindDependencies(referredDocument, document, document, dependencies, SearchDepth);
        return dependencies;
    }

    /// <summary>Adds a document to the dependencies if its link refers to <paramref name="referredDocument"/>.</summary>
    /// <remarks>Only <see cref="GetDependencies"/> uses it.</remarks>
    public static void HandleDocumentLink(
        ICurriculumDocument referredDocument, ICurriculumDocument mostRecentParent, HashSet<ICurriculumDocument> dependencies, IDocumentLink? link)
    {
        // Compares ids and not objects, so the link need not resolve to anything.
        if (link != null && link.ID == referredDocument.ID)
            dependencies.Add(mostRecentParent);
    }

    private static void FindInstances<T>(object? target, HashSet<T> found, int depth, bool follow)
    {
        // With a depth of 1, a property of type T on the starting object is still found, because
        // FindInMember does not check the depth. A T in a list property is not, because the
        // elements arrive here with depth 0.
        if (depth < 1 || target == null)
            return;
        // A hit ends its branch, so a T inside another T is not found through it; if the starting
        // object is a T, it is the only result.
        if (target is T hit)
        {
            found.Add(hit);
            return;
        }

        // A string is enumerable too, but its characters are not worth a visit each. A sequence
        // directly inside another one costs a level of its own.
        if (target is IEnumerable and not string)
        {
            FindInAll((IEnumerable)target, found, depth - 1, follow);
            return;
        }

        foreach (var member in target.GetType().GetProperties())
            FindInMember(target, member, found, depth - 1, follow);
    }

    private static void FindInMember<T>(object target, PropertyInfo member, HashSet<T> found, int depth, bool follow)
    {
        var isIndexed = member.GetIndexParameters().Length > 0;
        // Comes before the IsRegular test, so a property of a matching type is read whatever that
        // test would say. An indexer is left out because it can't be read without arguments.
        if (typeof(T).IsAssignableFrom(member.PropertyType) && !isIndexed)
        {
            if (member.GetValue(target) is T value)
                found.Add(value);
            return;
        }

        if (!member.IsRegular())
            return;
        var inner = member.GetValue(target);
        // The linked document is searched in place of the link; if the link resolves to nothing,
        // FindInstances stops at the null.
        if (follow && IsOfTypeDocumentLink(member.PropertyType))
        {
            FindInstances((inner as IDocumentLink)?.Get(), found, depth, true);
        }
        else if (inner is IDictionary map)
        {
            // A dictionary enumerates as pairs, so its keys and values are searched separately,
            // before the general test for sequences.
            FindInAll(map.Keys, found, depth, follow);
            FindInAll(map.Values, found, depth, follow);
        }
        else if (member.PropertyType.IsSequence())
        {
            if (inner is IEnumerable sequence && sequence.HoldsModelTypes())
                FindInAll(sequence, found, depth, follow);
        }
        else if (member.PropertyType.IsModelType())
        {
            FindInstances(inner, found, depth, true);
        }
    }

    private static void FindInAll<T>(IEnumerable elements, HashSet<T> found, int depth, bool follow)
    {
        // With follow set, a link is swapped for its target before the type test, so the link
        // itself is not collected even if T is a link type. Inside each element, links are
        // followed in either case.
        foreach (var element in elements)
            FindInstances(follow && element is IDocumentLink link ? link.Get() : element, found, depth, true);
    }

    private static void FindDependencies(
        ICurriculumDocument referred, object? target, ICurriculumDocument nearest, HashSet<ICurriculumDocument> dependencies, int depth)
    {
        if (depth <= 0 || target == null)
            return;
        // The innermost document on the path is the one reported: a link in a part of document A
        // yields A, but a link in a document nested in A yields the nested one.
        nearest = target as ICurriculumDocument ?? nearest;
        foreach (var member in target.GetType().GetProperties())
        {
            if (!member.IsRegular())
            {
                // This goes to the standard output and not to the log, because it is no error: the indexer of a translatable value, for example, has no
                // single value to search.
                Console.WriteLine($"skipping a  property: {member.Name}");
                continue;
            }

            var value = member.GetValue(target);
            // Links are tested first, so that they are compared by id and not searched like other
            // objects.
            if (IsOfTypeDocumentLink(member.PropertyType))
                HandleDocumentLink(referred, nearest, dependencies, (IDocumentLink?)value);
            else if (member.PropertyType.IsSequence())
                FindInElements(referred, value as IEnumerable, nearest, dependencies, depth - 1);
            else if (member.PropertyType.IsModelType())
                FindDependencies(referred, value, nearest, dependencies, depth - 1);
        }
    }

    private static void FindInElements(
        ICurriculumDocument referred, IEnumerable? elements, ICurriculumDocument nearest, HashSet<ICurriculumDocument> dependencies, int depth)
    {
        // A null sequence makes the left side null, which differs from true just as false does, so
        // both cases return here.
        if (elements?.HoldsModelTypes() != true)
            return;
        foreach (var element in elements)
        {
            // An element that is a link is credited to the document that holds the list; a null
            // element ends at the null check in FindDependencies.
            if (element is IDocumentLink link)
                HandleDocumentLink(referred, nearest, dependencies, link);
            else
                FindDependencies(referred, element, nearest, dependencies, depth);
        }
    }
}
