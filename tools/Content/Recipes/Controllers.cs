using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds the animator controller that belongs to an object, by the likeness of their names.</summary>
internal sealed class Controllers(KeyTable keys)
{
    private static readonly HashSet<string> Technical = ["controller", "anim", "anims", "animator", "ac", "ui", "new"];

    private readonly ILookup<string, string> _byName = keys.Controllers.ToLookup(static row => Plain(row.Name), static row => row.Path, StringComparer.Ordinal);

    /// <param name="template">The path of the template: of several controllers the one nearest to it counts.</param>
    public string? Find(SketchObject thing, string template)
    {
        var found = _byName[Plain(thing.Name)].Concat(thing.Parent == null ? [] : _byName[Plain(thing.Root.Name)]);
        return found.OrderByDescending(path => path.Zip(template).TakeWhile(static pair => pair.First == pair.Second).Count()).FirstOrDefault();
    }

    private static string Plain(string name) => string.Concat(Names.Words(name).Where(static word => !Technical.Contains(word)));
}
