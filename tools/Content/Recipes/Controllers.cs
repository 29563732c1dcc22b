using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds the animator controller of an object by its name.</summary>
internal sealed class Controllers(KeyTable keys)
{
    /// <summary>Words that are ignored when names are compared.</summary>
    private static readonly HashSet<string> IgnoredWords = ["controller", "anim", "anims", "animator", "ac", "ui", "new"];

    private readonly ILookup<string, string> _byName =
        keys.Controllers.ToLookup(static row => Normalise(row.Name), static row => row.Path, StringComparer.Ordinal);

    /// <summary>The path of the controller with the name of the object or of its template; null if there is none.</summary>
    /// <param name="thing">The object.</param>
    /// <param name="template">The path of the template. Of several controllers, the one with the most similar path is chosen.</param>
    public string? Find(SketchObject thing, string template)
    {
        var found = _byName[Normalise(thing.Name)].Concat(thing.Parent == null ? [] : _byName[Normalise(thing.Root.Name)]);
        return found.OrderByDescending(path => path.Zip(template).TakeWhile(static pair => pair.First == pair.Second).Count()).FirstOrDefault();
    }

    private static string Normalise(string name) => string.Concat(Names.Words(name).Where(static word => !IgnoredWords.Contains(word)));
}
