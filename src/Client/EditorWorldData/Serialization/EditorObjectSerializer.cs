using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using GameEngine;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>Saves editor objects as text files, loads them again, and writes them as statements of the generated area data.</summary>
/// <remarks>
/// References are resolved while a file is read. To load an area, create the objects of all its files, then read them
/// all, then attach each to its parent.
/// </remarks>
public static class EditorObjectSerializer
{
    public const string FileExtension = ".txt";

    internal const string TypeLabel = "Type";

    /// <summary>All classes of editor objects.</summary>
    public static IReadOnlyList<Type> Kinds { get; } = [.. typeof(EditorObject).Assembly.GetTypes().Where(typeof(EditorObject).IsAssignableFrom)];

    /// <summary>Writes the object's file. If a value cannot be written, the earlier file stays as it was.</summary>
    /// <param name="editorObject">The object to save.</param>
    /// <param name="folder">The folder for the file, ending with a path separator.</param>
    public static void SaveAsText(EditorObject editorObject, string folder)
    {
        if (IsUnbakedSpline(editorObject))
            return;
        var text = EditorObjectTextWriter.Write(editorObject);
        var file = folder + editorObject.ID + FileExtension;
        // An unchanged file keeps its time stamp, so that the content build has nothing to do.
        if (!File.Exists(file) || File.ReadAllText(file) != text)
            File.WriteAllText(file, text);
    }

    /// <summary>Creates an object of the class that the file names, without reading its members; null for an empty file.</summary>
    public static EditorObject? CreateFromFile(string file, string id)
    {
        var lines = File.ReadAllLines(file);
        if (lines.Length == 0)
        {
            Log.Error("Invalid File: " + file);
            return null;
        }

        var className = WorldDataText.ValueOf(lines[0]);
        var kind = Kinds.FirstOrDefault(type => type.Name == className)
            ?? throw new InvalidOperationException($"Unknown EditorObject type: {className} file: {file} id: {id}");
        var editorObject = (EditorObject)new SceneObject("").Add(kind);
        editorObject.Filename = file;
        editorObject.ID = id;
        editorObject.Transform.SetParent(WorldDataBehaviour.Transform, keepWorld: true);
        return editorObject;
    }

    /// <summary>Reads the object's members from its file, if that exists.</summary>
    public static void LoadFromText(EditorObject editorObject)
    {
        if (!File.Exists(editorObject.Filename))
            return;
        new EditorObjectTextReader(editorObject, File.ReadAllLines(editorObject.Filename)).Read();
        editorObject.PostLoad();
    }

    /// <summary>Writes the statements that give the object's placement record its values.</summary>
    public static void SaveAsCode(EditorObject editorObject, CodeFileWriter codeFileWriter)
    {
        if (IsUnbakedSpline(editorObject))
            return;
        editorObject.SavingCode = true;
        try
        {
            new EditorObjectCodeWriter(codeFileWriter).Write(editorObject);
        }
        finally
        {
            editorObject.SavingCode = false;
        }
    }

    /// <summary>Returns the properties that the object's editor classes declare, in the order in which they are written.</summary>
    public static IEnumerable<PropertyInfo> PropertiesOf(EditorObject editorObject) => editorObject.GetType()
        .GetProperties(BindingFlags.Public | BindingFlags.Instance)
        .Where(static property => typeof(EditorObject).IsAssignableFrom(property.DeclaringType))
        .OrderBy(static property => property.Name, StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Whether the object is a spline without baked points. It is not saved, because the area data contains only the baked points of a spline.
    /// </summary>
    private static bool IsUnbakedSpline(EditorObject editorObject) => editorObject is EditorObjectSpline { Spline: not { HasBakedData: true } };
}
