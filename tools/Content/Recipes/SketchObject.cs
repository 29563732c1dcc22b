using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>An object in a <see cref="Sketch"/>: its children and components according to the tables.</summary>
internal sealed class SketchObject(string name, SketchObject? parent = null)
{
    public string Name { get; } = name;

    public SketchObject? Parent { get; } = parent;

    public List<SketchObject> Children { get; } = [];

    /// <summary>The kinds of the object's components, as the layout table names them.</summary>
    public List<string> Kinds { get; } = [];

    /// <summary>This object and everything below it.</summary>
    public IEnumerable<SketchObject> All => Children.SelectMany(static child => child.All).Prepend(this);

    public SketchObject Root => Parent?.Root ?? this;

    /// <summary>The path below the root; "" for the root itself.</summary>
    public string Path
    {
        get
        {
            if (Parent == null)
                return "";
            return Parent.Parent == null ? Name : $"{Parent.Path}/{Name}";
        }
    }

    /// <summary>The object at a path below this one. Missing objects are created.</summary>
    public SketchObject At(string path)
    {
        var place = this;
        foreach (var step in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            place = place.Children.Find(child => child.Name == step) ?? place.Add(step);
        return place;
    }

    private SketchObject Add(string name)
    {
        var child = new SketchObject(name, this);
        Children.Add(child);
        return child;
    }
}
