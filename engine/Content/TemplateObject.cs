using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace GameEngine;

/// <summary>An object as defined in a template or scene, with its children. Members that the author has omitted are null or empty.</summary>
internal sealed class TemplateObject
{
    /// <summary>The name of a child or a scene's root that has neither a name of its own nor a template.</summary>
    public const string DefaultName = "Object";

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

    /// <summary>Builds the object and its children. <see cref="Fill"/> sets the values of their components once all objects exist.</summary>
    /// <param name="name">The name of a new object that has neither a name of its own nor a template.</param>
    /// <param name="scene">The scene to build in.</param>
    /// <param name="parent">The parent, or null for a root.</param>
    /// <param name="toFill">The list that receives the components.</param>
    /// <param name="existing">
    /// An object of the base template, which is then modified instead of building a new one. Ignored if <see cref="Template"/> is set.
    /// </param>
    public SceneObject Build(
        string name, Scene scene, Transform? parent, List<(TemplateComponent Plan, Component Component)> toFill, SceneObject? existing = null)
    {
        var sceneObject = Template != null
            ? ObjectCopier.Copy(Template.Root, scene, parent, held: false)
            : existing ?? new SceneObject(Name ?? name, scene, parent);
        sceneObject.Name = Name ?? sceneObject.Name;
        sceneObject.Tag = Tag ?? sceneObject.Tag;
        sceneObject.Layer = Layer ?? sceneObject.Layer;
        sceneObject.Active = Active ?? sceneObject.Active;
        var transform = sceneObject.Transform;
        transform.LocalPosition = Position ?? transform.LocalPosition;
        transform.LocalRotation = Rotation ?? transform.LocalRotation;
        transform.LocalScale = Scale ?? transform.LocalScale;
        if (Guid != Guid.Empty)
            sceneObject.Guid = Guid;
        for (var i = 0; i < Components.Count; i++)
            toFill.Add((Components[i], FindOrAddComponent(i, sceneObject)));
        var existingChildren = transform.Children;
        foreach (var child in Children)
            child.Build(DefaultName, scene, transform, toFill, Array.Find(existingChildren, other => other.Name == child.Name)?.SceneObject);
        return sceneObject;
    }

    /// <summary>Sets the values of the components that <see cref="Build"/> has collected.</summary>
    public static void Fill(List<(TemplateComponent Plan, Component Component)> components, TemplateReferences references)
    {
        // Directors come first, because other components may refer to their timelines' tracks.
        foreach (var (plan, component) in components.OrderByDescending(static filled => filled.Component is TimelineDirector))
            plan.Fill(component, references);
    }

    /// <summary>Returns the component that an entry of <see cref="Components"/> defines, which the object may already have from its base template.</summary>
    /// <remarks>The second entry of a type stands for the second component of that type, and so on.</remarks>
    private Component FindOrAddComponent(int index, SceneObject sceneObject)
    {
        var type = Components[index].Type;
        var earlierEntries = Components.Take(index).Count(entry => entry.Type.IsAssignableTo(type));
        return sceneObject.Components.Where(type.IsInstanceOfType).ElementAtOrDefault(earlierEntries) ?? sceneObject.Add(type);
    }
}
