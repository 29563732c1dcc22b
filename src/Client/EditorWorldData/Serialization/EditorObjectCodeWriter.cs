/*
 * Turns the property values of one editor object into C# statements of the form name.Property =
 * value; and passes them to the CodeFileWriter. Write picks the properties and sends a value to
 * WriteValue, or to WriteNull if there is none. WriteValue deals with references, keys, splines
 * and lists, and leaves simple values to WritePlainValue. Invalid member names and unknown types
 * are logged and left out, whereas a null list or an empty reference slot throws and ends the
 * writing.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using System.Text.RegularExpressions;
using Client.EditorWorldData.EditorObjects;
using EditorStuff;
using GameEngine;
using Tech.Engine.Splines;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>Writes the statements that copy an editor object's properties into its placement record.</summary>
/// <remarks>The values come from files, so texts are escaped and member names are checked before they become source code.</remarks>
internal sealed partial class EditorObjectCodeWriter(CodeFileWriter writer)
{
    private const string End = ";";

    public void Write(EditorObject editorObject)
    {
        writer.WriteLine();
        foreach (var property in EditorObjectSerializer.PropertiesOf(editorObject))
        {
            // EditorObjectTextWriter does not look at this condition, so a value skipped here can
            // still be in the text file.
            if (property.GetCustomAttribute<SerializeCondition>() is { } condition && !editorObject.ShouldSerialize(condition.Condition))
                continue;
            // The statement assigns to the placement record, so a property that exists on the
            // editor class alone would give code that does not compile. The check compares names,
            // not types.
            if (editorObject.GetRuntimeType().GetProperty(property.Name, BindingFlags.Public | BindingFlags.Instance) == null)
                continue;
            var target = $"{editorObject.GetCodeSafeName()}.{property.Name}";
            if (property.GetValue(editorObject) is { } value)
                WriteValue(target, value);
            else
                WriteNull(target, property.PropertyType);
        }
    }

    private static string Literal(string text) =>
        $"\"{string.Concat(text.Select(static letter => letter switch
        {
            '"' or '\\' => $"\\{letter}",
            < ' ' or '\u0085' or '\u2028' or '\u2029' => $"\\u{(int)letter:X4}",
            _ => letter.ToString(),
        }))}\"";

    /// <summary>
    /// 0.5 becomes 0.5f; without the suffix it would be a double, which C# does not convert to
    /// float by itself. Digits after the seventh significant one are lost.
    /// </summary>
    private static string Literal(float number) => WorldDataText.Decimals(number) + "f";

    /// <summary>Returns whether a name can be written as source code, and logs an error if it cannot. An empty name is left out silently.</summary>
    private static bool CheckMemberName(string target, string? name)
    {
        if (string.IsNullOrEmpty(name))
            return false;
        if (DottedIdentifier().IsMatch(name))
            return true;
        Log.Error($"Invalid member name: {name} on property: {target}, value will not be saved.");
        return false;
    }

    /// <summary>
    /// The pattern ends with \z because $ would also accept a line end after the name. Area.Door_2
    /// matches; 2Door, Area..Door and a name with a space do not.
    /// </summary>
    [GeneratedRegex(@"\A[A-Za-z_][A-Za-z0-9_]*(\.[A-Za-z_][A-Za-z0-9_]*)*\z")]
    private static partial Regex DottedIdentifier();

    /// <summary>
    /// A null text is written as an empty one. A type that is not handled here gets no statement,
    /// so the record's property keeps its initial value.
    /// </summary>
    private void WriteNull(string target, Type type)
    {
        if (type == typeof(string))
            WriteValue(target, "");
        else if (type == typeof(Guid?))
            Assign(target, "null");
        else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            throw new InvalidOperationException($"The list {target} is null.");
    }

    private void WriteValue(string target, object value)
    {
        switch (value)
        {
            // References, keys and members are written as bare names without quotes, so they go
            // through AssignMember, which checks them first.
            case EditorObject reference:
                AssignMember(target, reference.GetFullyQualifiedName());
                break;
            case EditorObject[] references:
                WriteReferences(target, references);
                break;
            case PrefabTypeObject key:
                AssignMember(target, key.Name);
                break;
            case SerializableFieldInfo member:
                AssignMember(target, member.FieldName);
                break;
            case GuidReference reference:
                if (reference.Guid != Guid.Empty)
                    Assign(target, $"new GuidReference(\"{reference.Guid}\")");
                break;
            // The lookup by GUID is part of the statement, so it happens when the generated code
            // runs, not while it is written.
            case SceneObject sceneObject:
                Assign(target, $"new GuidReference(\"{sceneObject.Guid}\").Object");
                break;
            case BezierSpline spline:
                spline.GenerateCode(writer, target);
                break;
            case List<CameraNode> nodes:
                WriteCameraNodes(target, nodes);
                break;
            case List<string> texts:
                WriteCollection(target, "new List<string>()", texts.Select(Literal));
                break;
            // An empty list of keys gets no statement, whereas an empty list of texts is written
            // as an empty list. Keys with a missing or invalid name are dropped, so the later ones
            // move up.
            case List<PrefabTypeObject?> keys:
                if (keys.Count > 0)
                    WriteCollection(target, "new List<object>()", keys.Select(static key => key?.Name).Where(name => CheckMemberName(target, name)));
                break;
            default:
                WritePlainValue(target, value);
                break;
        }
    }

    private void WritePlainValue(string target, object value)
    {
        switch (value)
        {
            case bool flag:
                writer.WriteField(target, flag, End);
                break;
            case float number:
                writer.WriteField(target, number, End);
                break;
            // A boxed int cannot be cast straight to long, so Convert.ToInt64 brings both types to
            // the one that is written.
            case int or long:
                writer.WriteField(target, Convert.ToInt64(value), End);
                break;
            case string text:
                Assign(target, Literal(text));
                break;
            case Vector4 vector:
                writer.WriteField(target, vector, End);
                break;
            case Vector3 vector:
                writer.WriteField(target, vector, End);
                break;
            case Vector2 vector:
                writer.WriteField(target, vector, End);
                break;
            case Quaternion rotation:
                writer.WriteField(target, rotation, End);
                break;
            case Color colour:
                Assign(target, $"new Color({Literal(colour.R)}, {Literal(colour.G)}, {Literal(colour.B)}, {Literal(colour.A)})");
                break;
            case Guid guid:
                Assign(target, $"new Guid(\"{guid}\")");
                break;
            case Enum member:
                writer.WriteField(target, member, End, fullyQualified: true);
                break;
            default:
                Log.Error($"Unknown property type: {value.GetType().FullName} on property: {target}, value will not be saved.");
                break;
        }
    }

    private void WriteReferences(string target, EditorObject?[] references)
    {
        if (references.Length == 0)
            return;
        // ConvertAll runs at once, so an empty slot, which EditorObjectTextReader leaves for an ID
        // it cannot find, throws before a line of this array is written.
        var elements = Array.ConvertAll(references, reference => reference ?? throw new InvalidOperationException($"{target} has an empty slot."));
        // The compiler infers the element type only if one element's type fits all the others.
        var types = Array.ConvertAll(elements, static element => element.GetRuntimeType());
        // A RuntimeObjectTrigger next to a RuntimeObjectTriggerDoorWay gives new [], because the
        // first type fits both. A RuntimeObjectTriggerDoorWay next to a RuntimeObjectTriggerCamera
        // has no such element, so RuntimeObject is named.
        var elementType = types.Any(type => types.All(type.IsAssignableFrom)) ? "" : typeof(RuntimeObject).FullName;
        var names = elements.Select(static element => element.GetFullyQualifiedName());
        WriteCollection(target, $"new {elementType}[]", names.Where(name => CheckMemberName(target, name)));
    }

    /// <summary>
    /// A node writes its own code and takes the separator as an argument, so this list does not go
    /// through WriteCollection.
    /// </summary>
    private void WriteCameraNodes(string target, List<CameraNode> nodes)
    {
        writer.WriteLine($"{target} = new List<{typeof(CameraNode).FullName}>()");
        writer.WriteOpeningBrace();
        foreach (var node in nodes)
            node.GenerateCode(writer, ",");
        writer.WriteClosingBrace(End);
    }

    /// <summary>
    /// C# allows the comma after the last element. The sequence may be lazy: the name checks that
    /// callers attach to it run, and log, inside this loop.
    /// </summary>
    private void WriteCollection(string target, string construction, IEnumerable<string?> elements)
    {
        writer.WriteLine($"{target} = {construction}");
        writer.WriteOpeningBrace();
        foreach (var element in elements)
            writer.WriteLine($"{element},");
        writer.WriteClosingBrace(End);
    }

    private void AssignMember(string target, string? name)
    {
        if (CheckMemberName(target, name))
            Assign(target, name!);
    }

    private void Assign(string target, string expression) => writer.WriteLine($"{target} = {expression}", End);
}
