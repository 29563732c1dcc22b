using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using GameEngine;

namespace WrenfoldTools.WorldData;

/// <summary>Applies the editing commands of <c>./tool areas</c> to an open area. Invalid input throws an exception whose message explains it.</summary>
public sealed class AreaEditor(EditorArea area)
{
    private const string KindPrefix = "EditorObject";

    /// <summary>Moves an object and its interaction and exit points. Its children move with it, unless <see cref="Placement.LeavesChildren"/> is set.</summary>
    public void Put(string key, Placement placement)
    {
        var target = Require(key);
        var transform = target.Transform;
        var children = transform.Children.Select(static child => (Transform: child, child.Position, child.Rotation)).ToArray();
        var oldRotation = transform.Rotation;
        if (!Matrix4x4.Invert(transform.ToWorld, out var toLocal))
            throw new ArgumentException($"{key} has no size, so nothing can move with it: set its LocalScale first.");
        placement.ApplyTo(transform);
        var change = toLocal * transform.ToWorld;
        var turn = Quaternion.Normalize(transform.Rotation * Quaternion.Inverse(oldRotation));
        if (placement.LeavesChildren)
        {
            foreach (var child in children)
            {
                child.Transform.Position = child.Position;
                child.Transform.Rotation = child.Rotation;
            }
        }

        IEnumerable<EditorObject> moved = placement.LeavesChildren ? [target] : area.Descendants(target).Prepend(target);
        foreach (var editorObject in moved)
            MovePoints(editorObject, point => Vector3.Transform(point, change), turn);
    }

    /// <summary>Sets a property. Commas separate the numbers of a vector and the elements of a list. Other objects are named by "Group.Record".</summary>
    public void Set(string key, string propertyName, string value)
    {
        var target = Require(key);
        var properties = EditorObjectSerializer.PropertiesOf(target).Where(static property => property.CanWrite).ToArray();
        var property = Array.Find(properties, property => property.Name == propertyName)
            ?? throw new ArgumentException($"{key} has no {propertyName}. It has: {string.Join(", ", properties.Select(static property => property.Name))}");
        var oldKeys = area.Descendants(target).Prepend(target).ToDictionary(static editorObject => editorObject, EditorArea.KeyOf);
        new EditorObjectTextReader(target, FileLines(property, value)).Read();
        if (propertyName == nameof(EditorObject.ParentObject))
            target.AttachToParent();
        area.Order.Rename(oldKeys.Select(static pair => (pair.Value, EditorArea.KeyOf(pair.Key))));
    }

    /// <summary>Creates an object. Its key names its parent: "Global.Bench_Camera" lies below "Global.Bench", and "Global" is a new group.</summary>
    public void Add(string key, string kindName, Placement placement)
    {
        if (area.Find(key) != null)
            throw new ArgumentException($"{area.Name} already has {key}.");
        var kind = EditorObjectSerializer.Kinds.FirstOrDefault(type => type.Name == kindName || type.Name == KindPrefix + kindName)
            ?? throw new ArgumentException($"{kindName} is not one of: {string.Join(", ", EditorObjectSerializer.Kinds.Select(static type => type.Name))}");
        var separator = key.LastIndexOfAny(['.', '_']);
        var parent = separator < 0 ? null : Require(key[..separator]);
        var added = (EditorObject)new SceneObject(key[(separator + 1)..]).Add(kind);
        // A renamed object keeps the GUIDs that come from its first key, so another object with that key needs different ones.
        var guidSource = HasId(IdFrom(key)) ? Guid.NewGuid().ToString() : key;
        added.ID = IdFrom(guidSource);
        added.ParentObject = parent;
        added.AttachToParent();
        added.PostLoad();
        placement.ApplyTo(added.Transform);
        if (added is NewInteractiveEditorObject prop)
        {
            prop.SceneObjRef = new GuidReference(NameGuid.From($"{area.Name}/{guidSource}"));
            prop.InteractionPoint = prop.Transform.Position;
            prop.InteractionPointRotation = prop.Transform.Rotation;
        }

        // Otherwise the prop would create its launcher only when its record is written, after the launchers have been listed.
        if (added is InteractiveActivityLauncher)
            Add($"{key}_ActivityLauncher", nameof(EditorObjectActivityLauncher), placement);
    }

    /// <summary>Removes an object, all objects below it and all references to them.</summary>
    public void Remove(string key)
    {
        var target = Require(key);
        var removed = area.Descendants(target).Prepend(target).ToHashSet();
        foreach (var editorObject in removed)
            area.Order.Remove(EditorArea.KeyOf(editorObject));
        target.SceneObject.Destroy();
        foreach (var editorObject in area.Groups.Concat(area.Records))
            ForgetReferences(editorObject, removed);
    }

    /// <summary>One line for each record whose key starts with the prefix; an exact key also lists that record's properties.</summary>
    public IEnumerable<string> List(string prefix)
    {
        foreach (var record in area.Records.Where(record => EditorArea.KeyOf(record).StartsWith(prefix, StringComparison.Ordinal)))
        {
            var key = EditorArea.KeyOf(record);
            var pose = $"--at {Describe(record.Transform.Position)} --euler {Describe(record.Transform.Euler)} --scale {Describe(record.LocalScale)}";
            yield return $"{key} {record.GetType().Name} {pose}";
            if (key != prefix)
                continue;
            foreach (var property in EditorObjectSerializer.PropertiesOf(record).Where(static property => property.DeclaringType != typeof(EditorObject)))
                yield return $"    {property.Name} {Describe(property.GetValue(record))}";
        }
    }

    private static string Describe(object? value) => value switch
    {
        EditorObject reference => EditorArea.KeyOf(reference),
        Vector3 vector => string.Join(',', new[] { vector.X, vector.Y, vector.Z }.Select(DescribeNumber)),
        PrefabTypeObject key => key.Name ?? "",
        GuidReference reference => reference.Guid.ToString(),
        IEnumerable<object?> elements => string.Join(',', elements.Select(Describe)),
        _ => value?.ToString() ?? "",
    };

    /// <summary>Rounds a number to three decimal places. Adding 0 turns -0 into 0.</summary>
    private static double DescribeNumber(float number) => Math.Round(number, 3) + 0;

    private static void MovePoints(EditorObject editorObject, Func<Vector3, Vector3> move, Quaternion turn)
    {
        switch (editorObject)
        {
            case EditorObjectTriggerDoorWay doorway:
                doorway.InteractionPoint = move(doorway.InteractionPoint);
                doorway.ExitPoint = move(doorway.ExitPoint);
                break;
            // Camera triggers do not use the interaction point that they inherit.
            case EditorObjectTrigger trigger when trigger.GetType() == typeof(EditorObjectTrigger):
                trigger.InteractionPoint = move(trigger.InteractionPoint);
                break;
            case EditorObjectActivityLauncher { UseInteractionPoint: true } launcher:
                launcher.InteractionPoint = move(launcher.InteractionPoint);
                break;
            case NewInteractiveEditorObject prop:
                prop.InteractionPoint = move(prop.InteractionPoint);
                prop.InteractionPointRotation = turn * prop.InteractionPointRotation;
                break;
        }
    }

    private static void ForgetReferences(EditorObject owner, HashSet<EditorObject> removed)
    {
        foreach (var property in EditorObjectSerializer.PropertiesOf(owner))
        {
            var value = property.GetValue(owner);
            if (value is EditorObject reference && removed.Contains(reference))
            {
                property.SetValue(owner, null);
            }
            else if (value is EditorObject[] references)
            {
                var kept = Array.FindAll(references, element => !removed.Contains(element));
                var typed = Array.CreateInstanceFromArrayType(property.PropertyType, kept.Length);
                Array.Copy(kept, typed, kept.Length);
                property.SetValue(owner, typed);
            }
        }
    }

    /// <summary>Translates a value from the command line into the lines that a file would hold for it.</summary>
    private string[] FileLines(PropertyInfo property, string value)
    {
        var type = property.PropertyType;
        var parts = value.Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (type == typeof(string))
            return [WorldDataText.Entry(property.Name, $"\"{value}\"")];
        if (type == typeof(List<string>) || type == typeof(List<PrefabTypeObject>))
            return [WorldDataText.Entry(property.Name, WorldDataText.Integer(parts.Length)), .. parts];
        var isReference = type.IsAssignableTo(typeof(EditorObject)) || type.IsAssignableTo(typeof(EditorObject[]));
        return [WorldDataText.Entry(property.Name, string.Join(' ', isReference ? parts.Select(key => Require(key).ID) : parts))];
    }

    private string IdFrom(string guidSource) => NameGuid.From($"world-data/{area.Name}/{guidSource}").ToString();

    private bool HasId(string id) => area.Groups.Concat(area.Records).Any(editorObject => editorObject.ID == id);

    private EditorObject Require(string key) => area.Find(key) ?? throw new ArgumentException($"{area.Name} has no {key}.");
}
