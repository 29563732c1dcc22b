using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Client;
using GameEngine;
using Tech.Flow;

namespace WrenfoldTools.Content;

/// <summary>The component classes of engine and program as they are compiled now; generated templates take them up as they appear.</summary>
internal static class ProgramTypes
{
    private static readonly Assembly[] Assemblies = [typeof(Component).Assembly, typeof(Transient).Assembly, typeof(Process).Assembly];

    private static readonly Lazy<ILookup<string, Type>> Components = new(static () => Assemblies
        .SelectMany(static assembly => assembly.GetTypes())
        .Where(static type => type.IsAssignableTo(typeof(Component)) && !type.IsAbstract)
        .SelectMany(static type => new[] { (Name: type.Name, Type: type), (Name: type.FullName!, Type: type) })
        .Distinct()
        .ToLookup(static pair => pair.Name, static pair => pair.Type, StringComparer.Ordinal));

    private static readonly Lazy<string> All = new(static () =>
        Digests.Of(string.Join('\n', Components.Value.Select(static found => Describe(found.Key)).Order(StringComparer.Ordinal))));

    /// <summary>Changes with every compilation that changed anything.</summary>
    public static string Version { get; } = Digests.Of(string.Join(' ', Assemblies.Select(static assembly => assembly.ManifestModule.ModuleVersionId)));

    /// <summary>Changes when any component class comes or goes, or what an author can set on it.</summary>
    public static string AllDigest => All.Value;

    /// <summary>The component class of that name, alone or with its namespace; null while there is none or more than one.</summary>
    public static Type? Find(string name) => Components.Value[name].Distinct().ToArray() is [var type] ? type : null;

    /// <summary>How templates name a class: as short as is clear.</summary>
    public static string NameOf(Type type) => Find(type.Name) == type ? type.Name : type.FullName!.Replace('+', '.');

    /// <summary>A text that changes when the class comes or goes, or what an author can set on it.</summary>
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
