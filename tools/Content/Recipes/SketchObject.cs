using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>An object of a template that nobody has written: what the tables ask of it, then how it looks and where it stands.</summary>
internal sealed class SketchObject(string name, SketchObject? parent = null)
{
    public string Name { get; } = name;

    public SketchObject? Parent { get; } = parent;

    public List<SketchObject> Children { get; } = [];

    /// <summary>The kinds of components, in the words of the layout table.</summary>
    public List<string> Kinds { get; } = [];

    /// <summary>Its place among its siblings where a list of the table orders them.</summary>
    public int Order { get; set; }

    public SketchLook Look { get; set; } = new();

    /// <summary>The size that its content wants.</summary>
    public Vector2 Wanted { get; set; }

    /// <summary>Where it stands, from the lower left corner of the template.</summary>
    public Rect Area { get; set; }

    public IEnumerable<SketchObject> All => Children.SelectMany(static child => child.All).Prepend(this);

    public SketchObject Root => Parent?.Root ?? this;

    /// <summary>Whether it is the root of a scene, where the paths of links begin with the name of a root.</summary>
    public bool IsInScene { get; set; }

    public string Path => Parent == null ? "" : Parent.Parent == null ? Name : $"{Parent.Path}/{Name}";

    public bool Is(params ReadOnlySpan<string> kinds)
    {
        foreach (var kind in kinds)
        {
            if (Kinds.Contains(kind))
                return true;
        }

        return false;
    }

    /// <summary>The object at a path, made if it isn't there.</summary>
    public SketchObject At(string path)
    {
        var place = this;
        foreach (var step in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            place = place.Children.Find(child => child.Name == step) ?? place.Add(step);
        return place;
    }

    public SketchObject Add(string name, params string[] kinds)
    {
        var child = new SketchObject(name, this);
        child.Kinds.AddRange(kinds);
        Children.Add(child);
        return child;
    }
}
