using System;
using System.Globalization;
using System.Text;

namespace WrenfoldTools.Code;

/// <summary>Converts values of the tables to C# source text.</summary>
public static class CodeText
{
    /// <summary>A text as a C# string literal, in which all special characters are escaped.</summary>
    public static string Literal(string text)
    {
        var literal = new StringBuilder("\"");
        foreach (var letter in text)
        {
            literal.Append(letter switch
            {
                '"' => "\\\"",
                '\\' => @"\\",
                '\n' => "\\n",
                '\r' => "\\r",
                '\t' => "\\t",
                // These characters are invisible in source code, or hard to recognise.
                _ when char.IsControl(letter) || CharUnicodeInfo.GetUnicodeCategory(letter)
                    is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format or UnicodeCategory.LineSeparator
                    or UnicodeCategory.ParagraphSeparator or UnicodeCategory.PrivateUse or UnicodeCategory.Surrogate
                    => string.Create(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}"),
                _ => letter.ToString(),
            });
        }

        return literal.Append('"').ToString();
    }

    /// <summary>A number as a C# float literal with up to seven digits.</summary>
    public static string Literal(double number) => ((float)number).ToString("G7", CultureInfo.InvariantCulture) + "f";

    /// <summary>A type's name with its namespace and "global::", so that no other name can hide it.</summary>
    public static string Global(string type) => "global::" + type.Replace('+', '.');

    /// <summary>The namespace of a full type name; "" if it has none.</summary>
    public static string Namespace(string type) => type[..Math.Max(0, type.LastIndexOf('.'))];

    public static string ShortName(string type) => type[(type.LastIndexOf('.') + 1)..];
}
