using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace Tech.General;

/// <summary>Turns dotted names from data into the program's types and enumeration values, and back.</summary>
/// <remarks>The program's types are those of the assembly that holds the given root class.</remarks>
public static class AssemblyUtil
{
    private const BindingFlags PublicStatic = BindingFlags.Public | BindingFlags.Static;

    /// <summary>Characters that make a name denote an array, a pointer, a generic type or a type of another assembly, and the one that escapes them.</summary>
    private static readonly char[] NotAllowedInNames = ['[', ']', ',', '*', '&', '\\'];

    /// <summary>The parts that are left out of full names, so that a text or a type gives only its own value.</summary>
    private static readonly string[] PlainTypeParts = ["System", "RuntimeType", "String"];

    /// <summary>Parses an enumeration member's name, such as "Client.Assets.Activities.Common.Content.Pictures.Dog"; null if there is no such type.</summary>
    /// <exception cref="ArgumentException">The enumeration has no such member.</exception>
    public static object? EnumParse(Type rootClass, string search)
    {
        var (typeName, member) = SplitAtLastDot(search);
        return ParseMember(FindType(rootClass.Assembly, typeName), typeName, member);
    }

    /// <summary>Parses a dotted name like <see cref="EnumParse"/>, but returns null also if the enumeration has no such member.</summary>
    public static object? EnumParseOrNull(Type rootClass, string? search)
    {
        var (typeName, member) = SplitAtLastDot(search ?? "");
        var type = FindType(rootClass.Assembly, typeName);
        return type is { IsNested: false } && EnumUtil.TryParse(type, member, out var value, markAsNeeded: false) ? value : null;
    }

    /// <summary>Parses a dotted name like <see cref="EnumParse"/>, but searches only the listed types. Not used at present.</summary>
    public static object? SelectObjectFromTypes(IEnumerable<Type> types, string search)
    {
        var (typeName, member) = SplitAtLastDot(search);
        return ParseMember(types.FirstOrDefault(type => type.FullName == typeName), typeName, member);
    }

    public static Type? ClassParse(Type rootClass, string lookupSubclass) => FindType(rootClass.Assembly, lookupSubclass);

    /// <summary>Returns the values of all public static fields by name, or only those of exactly one type.</summary>
    public static Dictionary<string, object?> GetStaticPropertiesOf(Type obj, Type? type) => obj.GetFields(PublicStatic)
        .Where(field => type == null || field.FieldType == type)
        .ToDictionary(static field => field.Name, static field => field.GetValue(null));

    /// <summary>Returns the values of all public static fields of exactly the type T, by name.</summary>
    public static Dictionary<string, T> GetStaticPropertiesOf<T>(Type obj) where T : class =>
        GetStaticPropertiesOf(obj, typeof(T)).ToDictionary(static entry => entry.Key, static entry => (T)entry.Value!);

    /// <summary>Returns the concrete classes in T's assembly that derive from it. Not used at present.</summary>
    public static IEnumerable<Type> GetDerivedClassTypesOf<T>() where T : class =>
        typeof(T).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract);

    /// <summary>Returns the distinct names one level below a dotted prefix. Not used at present.</summary>
    public static List<string> GetChildNamesOf(Type rootClass, string lookupType)
    {
        var depth = lookupType.Split('.').Length;
        return rootClass.Assembly.GetTypes()
            .Where(type => type.FullName!.StartsWith(lookupType, StringComparison.Ordinal))
            .Select(static type => type.FullName!.Split('.'))
            .Where(parts => parts.Length > depth)
            .Select(parts => $"{lookupType}.{parts[depth]}")
            .Distinct()
            .ToList();
    }

    /// <summary>Returns the members of all enumerations whose full name begins with a prefix, or only those whose name contains a word.</summary>
    /// <remarks>No other types may have that prefix.</remarks>
    public static List<object> GetChildObjectsOf(Type rootClass, string? startsWith, string containsWord = "")
    {
        if (startsWith == null)
            return [];
        return rootClass.Assembly.GetTypes()
            .Where(type => type.Namespace != null
                && type.FullName!.StartsWith(startsWith, StringComparison.Ordinal)
                && !type.FullName.EndsWith("_Initializer", StringComparison.Ordinal))
            .SelectMany(static type => EnumNames.Of(type).Values)
            .Where(value => value.ToString()!.Contains(containsWord, StringComparison.Ordinal))
            .ToList();
    }

    /// <summary>Returns the full name of an enumeration value, in the form that <see cref="EnumParse"/> reads. Texts and types give their own value.</summary>
    public static string GetFullNameObject(object? obj)
    {
        if (obj == null)
            return "";
        var parts = obj.GetType().FullName!.Split('.').Append(obj.ToString());
        return string.Join('.', parts.SkipWhile(static part => PlainTypeParts.Contains(part)));
    }

    /// <summary>Finds the type with exactly this name, or null. Safe for arbitrary text.</summary>
    internal static Type? FindType(Assembly assembly, string fullName) =>
        fullName == "" || fullName.IndexOfAny(NotAllowedInNames) >= 0 ? null : assembly.GetType(fullName, throwOnError: false);

    private static (string TypeName, string Member) SplitAtLastDot(string search)
    {
        var dot = search.LastIndexOf('.');
        return dot < 0 ? ("", search) : (search[..dot], search[(dot + 1)..]);
    }

    /// <summary>Nested enumerations are treated as unknown: a dotted name consists of a namespace, an enumeration and a member.</summary>
    private static object? ParseMember(Type? type, string typeName, string member)
    {
        if (type == null || type.IsNested)
            return null;
        return EnumUtil.TryParse(type, member, out var value, markAsNeeded: false)
            ? value
            : throw new ArgumentException($"{typeName} has no member \"{member}\"");
    }
}
