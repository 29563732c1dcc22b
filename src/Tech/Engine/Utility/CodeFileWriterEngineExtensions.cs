/*
 * Turns vectors, rotations, transforms and rectangles into C# constructor expressions. Each
 * WriteField overload picks the formatter for its value's type and hands the assignment to the
 * writer's WriteLine, with the extra text as a separate argument. The formatters all end in New,
 * which writes the numbers as float literals, so a change there affects every type.
 */
using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace EditorStuff;

/// <summary>Writes engine values as the source code that creates them.</summary>
public static class CodeFileWriterEngineExtensions
{
    public static void WriteField(this CodeFileWriter writer, string fieldName, Vector2 value, string extra = ",") =>
        writer.WriteLine($"{fieldName} = {FormatVector2(value)}", extra);

    public static void WriteField(this CodeFileWriter writer, string fieldName, Vector3 value, string extra = ",") =>
        writer.WriteLine($"{fieldName} = {FormatVector3(value)}", extra);

    public static void WriteField(this CodeFileWriter writer, string fieldName, Vector4 value, string extra = ",") =>
        writer.WriteLine($"{fieldName} = {FormatVector4(value)}", extra);

    public static void WriteField(this CodeFileWriter writer, string fieldName, Quaternion value, string extra = ",") =>
        writer.WriteLine($"{fieldName} = {FormatQuaternion(value)}", extra);

    /// <summary>Not used at present.</summary>
    public static void WriteField(this CodeFileWriter writer, string fieldName, GeTransform value, string extra = ",") =>
        writer.WriteLine($"{fieldName} = {FormatTransform(value)}", extra);

    /// <summary>Not used at present.</summary>
    public static string FormatRect(Rect rect) => New("Rect", rect.X, rect.Y, rect.Width, rect.Height);

    private static string FormatVector2(Vector2 value) => New("Vector2", value.X, value.Y);

    private static string FormatVector3(Vector3 value) => New("Vector3", value.X, value.Y, value.Z);

    private static string FormatVector4(Vector4 value) => New("Vector4", value.X, value.Y, value.Z, value.W);

    private static string FormatQuaternion(Quaternion value) => New("Quaternion", value.X, value.Y, value.Z, value.W);

    /// <summary>
    /// The arguments follow the order of the GeTransform constructor that takes position, rotation
    /// and scale.
    /// </summary>
    private static string FormatTransform(GeTransform value) =>
        $"new GeTransform( {FormatVector3(value.Position)}, {FormatQuaternion(value.Rotation)}, {FormatVector3(value.Scale)} )";

    /// <summary>
    /// Invariant formatting keeps the decimal separator a dot in any culture, since a comma would
    /// split one argument into two. G7 rounds to seven significant digits; a Vector2 of 0.5 and 2
    /// gives "new Vector2(0.5f, 2f)".
    /// </summary>
    private static string New(string type, params float[] parts) =>
        $"new {type}({string.Join(", ", Array.ConvertAll(parts, static part => FormattableString.Invariant($"{part:G7}f")))})";
}
