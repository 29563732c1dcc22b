using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds the component classes for the kinds of the layout table.</summary>
internal sealed class ComponentKinds(ContentContext context, LayoutTable table)
{
    /// <summary>The kinds that every object has.</summary>
    private static readonly string[] NoComponents = ["object", "transform"];

    private readonly Dictionary<string, LayoutTable.KindRow> _rows = table.Kinds.ToDictionary(static row => row.Kind, StringComparer.Ordinal);

    /// <summary>The classes that an object needs for some kinds, without duplicates and without base classes of the others.</summary>
    public IReadOnlyList<Type> TypesOf(IEnumerable<string> kinds)
    {
        var types = kinds.Except(NoComponents).Select(TypeOf).Distinct().ToArray();
        return [.. types.Where(type => !types.Any(other => other != type && other.IsAssignableTo(type)))];
    }

    /// <summary>Whether an object with components of these kinds needs a rectangle transform.</summary>
    public bool NeedRectangle(IEnumerable<string> kinds) => kinds.Any(kind => _rows[kind].Rect);

    private Type TypeOf(string kind)
    {
        var name = _rows[kind] switch
        {
            { Own: false } => LayoutKinds.EngineTypes[kind],
            { Namespace: { Length: > 0 } space } => $"{space}.{kind}",
            _ => kind,
        };
        return context.ComponentType(name) ?? throw new ContentException($"there is no component class {name}", LayoutTable.File, place: kind);
    }
}
