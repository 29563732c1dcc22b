/*
 * Compares the settings of a record with the defaults of its class and writes the differences as
 * C# expressions. Of and TypesOf both start from Given, which drops what is missing or equal to
 * the default, so the types that a file asks for match the settings considered for it. The form of
 * a setting decides how Value writes it. FileOf finds the type whose file holds a nested type or
 * key, and remembers what it found for later records.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Code;

/// <summary>Turns the settings of an area's records into code.</summary>
internal sealed class AreaSettings(IReadOnlyList<AreasGenerator.RecordClass> classes, CodeOutput output)
{
    /// <summary>
    /// Class names must be unique, or ToDictionary throws. A record of a class that is not listed
    /// fails at the lookup.
    /// </summary>
    private readonly Dictionary<string, AreasGenerator.RecordClass> _classes = classes.ToDictionary(static type => type.Name);
    /// <summary>
    /// Holds successful searches of FileOf only; a type that was not found is searched for again.
    /// </summary>
    private readonly Dictionary<string, string> _files = new(StringComparer.Ordinal);

    public string ClassOf(AreasGenerator.RecordRow record) => $"{_classes[record.Class].Namespace}.{record.Class}";

    /// <summary>The types that the code of a record names.</summary>
    public IEnumerable<string> TypesOf(AreasGenerator.RecordRow record) =>
        Given(record).SelectMany(static setting => setting.Row.Form switch
        {
            "member" or "animation" => [setting.Row.Type!],
            "key" => [CodeText.Namespace((string)setting.Value!)],
            "keys" => setting.Value.Select(static key => CodeText.Namespace((string)key!)),
            _ => Enumerable.Empty<string>(),
        }).Select(FileOf).Prepend(ClassOf(record));

    /// <summary>What differs from a new record, as names and values. What comes with the scene is left out.</summary>
    public IEnumerable<(string Name, string Value)> Of(AreasGenerator.RecordRow record, string area) =>
        from setting in Given(record)
        where setting.Row.Form == "sceneObject" || (string?)(setting.Value as JValue) != "FromScene"
        select (setting.Row.Name, Value(setting.Row, setting.Value, record, area));

    /// <summary>
    /// The order is that of the class's settings, not that of the record's JSON. A setting without
    /// a default in the table is kept whenever the record has a value for it.
    /// </summary>
    private IEnumerable<(AreasGenerator.Setting Row, JToken Value)> Given(AreasGenerator.RecordRow record) =>
        from row in _classes[record.Class].Settings
        let value = record.Settings[row.Name]
        where value is { Type: not JTokenType.Null } && !JToken.DeepEquals(value, row.NewRecord)
        select (row, value);

    /// <summary>
    /// The order of the arms matters. The OwnPosition and OwnRotation arms must precede the vector
    /// arm, because a plain string has no child tokens and would come out there as "new()"; they
    /// follow "text", so a text with those words stays a text. A sceneObject ignores its value and
    /// gets an identifier made from the area, group and record name, for example from
    /// "Town/Props.Bench". An unknown form throws.
    /// </summary>
    private string Value(AreasGenerator.Setting row, JToken value, AreasGenerator.RecordRow record, string area) => row.Form switch
    {
        "bool" => (bool)value ? "true" : "false",
        "int" => value.ToString(),
        "float" => CodeText.Literal((double)value),
        "text" => CodeText.Literal((string)value!),
        "texts" => List(value.Select(static text => CodeText.Literal((string)text!))),
        "member" => $"{CodeText.Global(output.TypeNamed(row.Type!) ?? row.Type!)}.{value}",
        "animation" => $"{CodeText.Global(row.Type!)}.{value}",
        "key" => CodeText.Global((string)value!),
        "keys" => List(value.Select(static key => CodeText.Global((string)key!))),
        "record" => (string)value!,
        "records" => List(value.Select(static name => (string)name!)),
        "sceneObject" => $"new({CodeText.Literal(NameGuid.From($"{area}/{record.Group}.{record.Name}").ToString())})",
        _ when (string?)(value as JValue) == "OwnPosition" => record.Name + ".Position",
        _ when (string?)(value as JValue) == "OwnRotation" => record.Name + ".Rotation",
        "vector2" or "vector3" or "vector4" or "quaternion" or "colour" => $"new({string.Join(", ", value.Select(static number => CodeText.Literal((double)number)))})",
        _ => throw new NotSupportedException($"{record.Name}.{row.Name} has the unknown form \"{row.Form}\"."),
    };

    private static string List(IEnumerable<string> items) => $"[{string.Join(", ", items)}]";

    /// <summary>The type after which the file is named that holds a type: keys of sounds are collected by bank, and some types lie in others.</summary>
    private string FileOf(string type)
    {
        if (_files.TryGetValue(type, out var file))
            return file;
        // Tries ever shorter names: for A.B.C.D.E first that, then A.B.C.D, then A.B.C. That last
        // one has only two dots, so if it is unknown too, the search ends and the type itself is
        // returned.
        for (file = type; output.TypeNamed(file) == null; file = CodeText.Namespace(file))
        {
            if (file.Count(static letter => letter == '.') < 3)
                return type;
        }

        return _files[type] = output.TypeNamed(file)!;
    }
}
