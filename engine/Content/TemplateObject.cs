using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace GameEngine;

/// <summary>An object as defined in a template or scene, with its children and loaded assets. Null members were omitted.</summary>
internal sealed class TemplateObject
{
    public string? Name { get; set; }

    public string? Tag { get; set; }

    public int? Layer { get; set; }

    public bool? Active { get; set; }

    public Guid Guid { get; set; }

    public Vector3? Position { get; set; }

    public Quaternion? Rotation { get; set; }

    public Vector3? Scale { get; set; }

    /// <summary>The template that this object is based on.</summary>
    public ObjectTemplate? Template { get; set; }

    public List<TemplateComponent> Components { get; } = [];

    public List<TemplateObject> Children { get; } = [];

    /// <summary>Builds the object and its children. <see cref="Fill"/> sets up their components once all objects exist.</summary>
    /// <param name="known">An existing object from the base template to modify instead.</param>
    public SceneObject Build(
        string name, Scene scene, Transform? parent, List<(TemplateComponent Plan, Component Component)> toFill, SceneObject? known = null)
    {
        var thing = Template != null ? ObjectCopier.Copy(Template.Root, scene, parent, held: false)
            : known ?? new SceneObject(Name ?? name, scene, parent);
        thing.Name = Name ?? thing.Name;
        thing.Tag = Tag ?? thing.Tag;
        thing.Layer = Layer ?? thing.Layer;
        thing.Active = Active ?? thing.Active;
        var place = thing.Transform;
        place.LocalPosition = Position ?? place.LocalPosition;
        place.LocalRotation = Rotation ?? place.LocalRotation;
        place.LocalScale = Scale ?? place.LocalScale;
        if (Guid != Guid.Empty)
            thing.Guid = Guid;
        foreach (var component in Components)
            toFill.Add((component, component.AddTo(thing)));
        var there = place.Children;
        foreach (var child in Children)
            child.Build("Object", scene, place, toFill, Array.Find(there, other => other.Name == child.Name)?.SceneObject);
        return thing;
    }

    public static void Fill(List<(TemplateComponent Plan, Component Component)> components, TemplatePlaces places)
    {
        // Directors come first, because other components may refer to their timelines' tracks.
        foreach (var (plan, component) in components.OrderByDescending(static filled => filled.Component is TimelineDirector))
            plan.Fill(component, places);
    }
}
