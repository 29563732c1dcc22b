/*
 * Builds the text that EditorObjectTextReader reads back: a line with the class name, then the
 * entries of the properties in the order of PropertiesOf. EntriesOf gives splines and lists a
 * header line followed by their content, and the rest one line from PlainValue. Nothing is written
 * to disk here, so an exception for a value that cannot be saved comes before the file is touched.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Client.EditorWorldData.EditorObjects;
using GameEngine;
using Tech.Engine.Splines;
using static Client.EditorWorldData.WorldDataText;

namespace Client.EditorWorldData;

/// <summary>Turns an editor object into the text of its file.</summary>
internal static class EditorObjectTextWriter
{
    public static string Write(EditorObject editorObject)
    {
        // The class name must come first, because EditorObjectSerializer.CreateFromFile takes it
        // from the first line.
        List<string> entries = [Entry(EditorObjectSerializer.TypeLabel, editorObject.GetType().Name)];
        // A property without a setter is left out, since the reader could not store its value.
        foreach (var property in EditorObjectSerializer.PropertiesOf(editorObject).Where(static property => property.CanWrite))
            entries.AddRange(EntriesOf(property, property.GetValue(editorObject)));
        return string.Join(LineEnd, entries) + LineEnd;
    }

    private static IEnumerable<string> EntriesOf(PropertyInfo property, object? value)
    {
        var type = property.PropertyType;
        // The reader chooses the spline by the property's type and ignores the word SplineData.
        // SaveAsText turns away an EditorObjectSpline without baked points before this is reached.
        if (type == typeof(BezierSpline))
            return [Entry(property.Name, "SplineData"), ((BezierSpline)value!).GenerateText()];
        if (type == typeof(List<EditorSplineControlPoint>))
            return Block(property, Elements<EditorSplineControlPoint>(property, value).Select(static point => point.GenerateText()));
        if (type == typeof(List<CameraNode>))
            return Block(property, Elements<CameraNode>(property, value).Select(static node => node.GenerateText()));
        // A line end inside a text would shift the lines that follow, so SingleLine throws on it.
        if (type == typeof(List<string>))
            return Block(property, Elements<string>(property, value).Select(SingleLine));
        // Here a null list counts as empty, and keys without a name are dropped before the count
        // is taken: three keys, one of them nameless, give a count of 2.
        if (type == typeof(List<PrefabTypeObject>))
            return Block(property, ((List<PrefabTypeObject?>?)value ?? []).Select(static key => SingleLine(key?.Name)).Where(static name => name != ""));
        // Without a line, the property keeps its initial value on loading; a line with an empty
        // value is still read and stored. A null text is written as two quotes and comes back as
        // an empty text.
        return PlainValue(property, value) is { } text ? [Entry(property.Name, SingleLine(text))] : [];
    }

    /// <summary>Returns null where the property gets no line at all.</summary>
    private static string? PlainValue(PropertyInfo property, object? value) => value switch
    {
        null when property.PropertyType == typeof(SerializableFieldInfo) => null,
        null => property.PropertyType == typeof(string) ? "\"\"" : "",
        EditorObject reference => reference.ID,
        EditorObject[] => string.Join(' ', Elements<EditorObject>(property, value).Select(static reference => reference.ID)),
        bool flag => flag ? "true" : "false",
        int number => Integer(number),
        long number => Integer(number),
        float number => Decimals(number),
        string text => $"\"{text}\"",
        Vector4 vector => Exact(vector.X, vector.Y, vector.Z, vector.W),
        Vector3 vector => Exact(vector.X, vector.Y, vector.Z),
        Vector2 vector => Exact(vector.X, vector.Y),
        Quaternion rotation => Exact(rotation.X, rotation.Y, rotation.Z, rotation.W),
        Color colour => Decimals(colour.R, colour.G, colour.B, colour.A),
        Guid guid => guid.ToString(),
        SceneObject sceneObject => sceneObject.Guid.ToString(),
        GuidReference reference => reference.Guid == Guid.Empty ? "" : reference.Guid.ToString(),
        Enum member => member.ToString(),
        PrefabTypeObject key => key.Name ?? "",
        SerializableFieldInfo member => member.ToString(),
        _ => null,
    };

    /// <summary>
    /// ToArray runs the sequence once, so the count matches the elements that follow. An element
    /// may itself span several lines.
    /// </summary>
    private static string[] Block(PropertyInfo property, IEnumerable<string> elements)
    {
        var texts = elements.ToArray();
        return [Entry(property.Name, Integer(texts.Length)), .. texts];
    }

    /// <summary>
    /// An array with a missing reference has an empty slot after loading. Throwing here keeps the
    /// earlier file, which still holds the missing ID.
    /// </summary>
    private static IEnumerable<T> Elements<T>(PropertyInfo property, object? value) where T : class =>
        value is IEnumerable<T> elements && elements.All(static element => element != null)
            ? elements
            : throw new InvalidOperationException($"{property.Name} is null or has an empty slot.");
}
