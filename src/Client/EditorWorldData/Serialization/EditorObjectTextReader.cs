/*
 * Fills an editor object's properties from lines of the form Name : value, in the order of the
 * file. Read finds the property by reflection, Convert turns the text into a value of the
 * property's type, and Read stores it at once. Values that span several lines continue at
 * _nextLine, the position that the methods share, so that Read goes on behind them. References are
 * looked up among the objects that exist at that moment. The position is not reset, so an instance
 * reads its lines once.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using Client.Activities;
using Client.Areas;
using Client.EditorWorldData.EditorObjects;
using GameEngine;
using Tech.Engine.Splines;
using Tech.General;
using static Client.EditorWorldData.WorldDataText;

namespace Client.EditorWorldData;

/// <summary>Reads lines of a world data file into an editor object.</summary>
public sealed class EditorObjectTextReader(EditorObject editorObject, string[] lines)
{
    /// <summary>
    /// The index of the first line not yet consumed. Whatever takes lines must move it on, or Read
    /// would treat the rest of a block as entries.
    /// </summary>
    private int _nextLine;

    /// <summary>
    /// Needed because Func cannot have an out parameter.
    /// </summary>
    private delegate T BlockReader<out T>(out int lineCount);

    /// <summary>Stores each entry as it is read; lines that name no property are skipped.</summary>
    public void Read()
    {
        while (_nextLine < lines.Length)
        {
            // The position moves on before the value is converted, so for an entry at index 3 a
            // block starts at index 4.
            var line = lines[_nextLine++];
            // The Type line is skipped because EditorObjectSerializer.CreateFromFile has already
            // used it to choose the class.
            if (line.StartsWith(EditorObjectSerializer.TypeLabel + " :", StringComparison.Ordinal) || line.Split(':') is not [var name, var value, ..])
                continue;
            if (editorObject.GetType().GetProperty(name.Trim(), BindingFlags.Public | BindingFlags.Instance) is not { } property)
                continue;
            // Only a text can contain colons.
            var converted = property.PropertyType == typeof(string) ? ParseText(ValueOf(line)) : Convert(property, value.Trim());
            // For a property of a value type, reflection stores the default value when it is given
            // null.
            property.SetValue(editorObject, converted);
        }
    }

    private static EditorObject? TryFindObject(string id) => SceneObject.AllOf<EditorObject>().Find(candidate => candidate.ID == id);

    /// <summary>
    /// A single reference must be found, or loading stops with an exception; FindObjects is more
    /// lenient with arrays.
    /// </summary>
    private static EditorObject FindObject(string id) => TryFindObject(id) ?? throw new InvalidOperationException(NoObject(id));

    private static string NoObject(string id) => $"No editor object has the ID {id}.";

    /// <summary>
    /// Returns null for a type that is not handled here, which tells Convert to try the next
    /// method. Numbers are read with the invariant culture, so the decimal separator is a point on
    /// any machine.
    /// </summary>
    private static object? ConvertNumbers(Type type, string value)
    {
        if (type == typeof(bool) || type == typeof(int) || type == typeof(long) || type == typeof(float) || type == typeof(double))
            return System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
        if (type == typeof(Vector4))
            return ParseVector4(value);
        if (type == typeof(Vector3))
            return ParseVector3(value);
        if (type == typeof(Vector2))
            return ParseVector2(value);
        if (type == typeof(Quaternion))
            return ParseQuaternion(value);
        // Colours are saved as decimals and not as bit patterns, so they do not go through
        // ParseVector4.
        if (type == typeof(Color))
            return (Color)new Vector4(ParseDecimals(value, count: 4));
        return null;
    }

    /// <summary>
    /// Parses an enumeration member. An area or data source that the content no longer has becomes the member with the
    /// value 0. An empty area name stands for the hub.
    /// </summary>
    private static object? ConvertMember(Type type, string value)
    {
        // For other enumerations an unknown name throws, so the mistake is noticed on loading.
        if (type != typeof(AreaNames) && type != typeof(ActivityDataSourceMapper.Names))
            return Enum.Parse(type, value);
        if (value.Length == 0)
            return type == typeof(AreaNames) ? AreaNames.World : null;
        return EnumUtil.TryParse(type, value, out var member) ? member : null;
    }

    /// <summary>Reads the name of a member. Older files name a sound event by its member, a space and its type.</summary>
    private static SerializableFieldInfo ConvertFieldInfo(PropertyInfo property, string value) =>
        new(property.Name.Contains("FMOD", StringComparison.Ordinal) && value.Split(' ') is [var member, var type, ..] ? $"{type}.{member}" : value);

    /// <summary>
    /// The count is the number of elements, not of lines. The callback must move _nextLine past
    /// what it reads; a count of zero gives an empty list.
    /// </summary>
    private static List<T> ReadList<T>(string count, Func<T> readElement)
    {
        var list = new List<T>();
        for (var remaining = ParseInt(count); remaining > 0; remaining--)
            list.Add(readElement());
        return list;
    }

    /// <summary>Returns the objects with the given IDs. A missing one leaves an empty slot, so that the area can still be opened and mended.</summary>
    private Array FindObjects(string ids, Type elementType)
    {
        var parts = ids.Split(' ');
        // The array gets the property's own element type, because an EditorObject[] could not be
        // stored in a property of a more specific array type.
        var objects = Array.CreateInstance(elementType, parts.Length);
        for (var i = 0; i < parts.Length; i++)
        {
            if (TryFindObject(parts[i]) is { } found)
                objects.SetValue(found, i);
            else
                Log.Error($"{editorObject.Filename}: {NoObject(parts[i])}");
        }

        return objects;
    }

    private object? ConvertReference(Type type, string value)
    {
        // This comes before the array case, because splitting an empty text gives one empty part,
        // which would be looked up as an ID. An empty array is therefore read back as null.
        if (value.Length == 0)
            return null;
        if (type.IsAssignableTo(typeof(EditorObject)))
            return FindObject(value);
        if (type.IsAssignableTo(typeof(EditorObject[])))
            return FindObjects(value, type.GetElementType()!);
        if (type == typeof(Guid?))
            return Guid.Parse(value);
        if (type == typeof(SceneObject))
            return new GuidReference(value).Object ?? throw new InvalidOperationException($"No scene object has the GUID {value}.");
        if (type == typeof(GuidReference))
            return new GuidReference(value);
        if (type == typeof(PrefabTypeObject))
            return new PrefabTypeObject(value);
        return null;
    }

    /// <summary>
    /// Enumerations and member names return directly, because null from ConvertMember is a result.
    /// In the chain below, null means that the method has no value for the type, and the next one
    /// is tried.
    /// </summary>
    private object? Convert(PropertyInfo property, string value)
    {
        var type = property.PropertyType;
        if (type.IsEnum)
            return ConvertMember(type, value);
        if (type == typeof(SerializableFieldInfo))
            return ConvertFieldInfo(property, value);
        return ConvertNumbers(type, value) ?? ConvertReference(type, value) ?? ConvertBlock(type, value);
    }

    private object? ConvertBlock(Type type, string count)
    {
        if (type == typeof(BezierSpline))
            return ReadBlock((out lineCount) => BezierSpline.LoadFromText(lines, _nextLine, editorObject.Transform, out lineCount));
        if (type == typeof(List<EditorSplineControlPoint>))
            return ReadList(count, ReadControlPoint);
        if (type == typeof(List<CameraNode>))
            return ReadList(count, () => ReadBlock((out lineCount) => CameraNode.LoadFromText(lines, _nextLine, out lineCount)));
        // The lines are taken as they are, without trimming or removing quotes, as
        // EditorObjectTextWriter writes list texts without quotes. A colon in them does no harm,
        // since Read does not see these lines.
        if (type == typeof(List<string>))
            return ReadList(count, () => lines[_nextLine++]);
        if (type == typeof(List<PrefabTypeObject>))
            return ReadList(count, () => new PrefabTypeObject(lines[_nextLine++]));
        return null;
    }

    private EditorSplineControlPoint ReadControlPoint() =>
        ReadBlock((out lineCount) => EditorSplineControlPoint.LoadFromText(lines, _nextLine, editorObject as EditorObjectSpline, out lineCount));

    /// <summary>
    /// The callback sees _nextLine at the first line of its block and reports how many lines it
    /// used. If two blocks of 5 lines start at index 10, the second is read from 15 and Read
    /// continues at 20.
    /// </summary>
    private T ReadBlock<T>(BlockReader<T> read)
    {
        var block = read(out var lineCount);
        _nextLine += lineCount;
        return block;
    }
}
