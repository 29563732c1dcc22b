using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Client;
using GameEngine;
using Tech.Flow;

namespace WrenfoldTools.Content;

/// <summary>Finds the component classes of the engine and the program, and detects changes to them.</summary>
internal static class ProgramTypes
{
    private static readonly Assembly[] Assemblies = [typeof(Component).Assembly, typeof(Transient).Assembly, typeof(Process).Assembly];

    private static readonly Lazy<ILookup<string, Type>> Components = new(static () => Assemblies
        .SelectMany(static assembly => assembly.GetTypes())
        .Where(static type => type.IsAssignableTo(typeof(Component)) && !type.IsAbstract)
        .SelectMany(static type => new[] { (Name: type.Name, Type: type), (Name: type.FullName!.Replace('+', '.'), Type: type) })
        .Distinct()
        .ToLookup(static pair => pair.Name, static pair => pair.Type, StringComparer.Ordinal));

    /// <summary>A text that changes with every change of the engine or the program.</summary>
    public static string Version { get; } = Digests.Of(string.Join(' ', Assemblies.Select(static assembly => assembly.ManifestModule.ModuleVersionId)));

    /// <summary>The component class with a short or full name; null if there is none or more than one.</summary>
    public static Type? Find(string name) => Components.Value[name].ToArray() is [var type] ? type : null;

    /// <summary>The name of a class in templates: the short one if it is unique.</summary>
    public static string NameOf(Type type) => Find(type.Name) == type ? type.Name : type.FullName!.Replace('+', '.');

    /// <summary>A text that changes when the class is added or removed, or its settings change.</summary>
    public static string Describe(string name) => Find(name) is { } type
        ? $"{type.FullName}: {string.Join(' ', MembersOf(type).Order(StringComparer.Ordinal))}"
        : "";

    private static IEnumerable<string> MembersOf(Type? type)
    {
        for (; type != null && type != typeof(Component); type = type.BaseType)
        {
            foreach (var member in type.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (member is FieldInfo or PropertyInfo)
                    yield return member.ToString()!;
            }
        }
    }
}
