using System;
using System.Collections.Generic;
using System.Reflection;
using System.Threading;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>Finds the classes that templates, timelines and data assets refer to by name. The namespace can be omitted if the short name is unique.</summary>
internal static class TypeNames
{
    private static readonly Lock Gate = new();
    private static readonly HashSet<Assembly> Searched = [];
    private static readonly Dictionary<string, List<Type>> Found = [];

    /// <summary>Searches the program's classes on a worker thread while the window opens, because that takes about a tenth of a second.</summary>
    public static void WarmUp() => Task.Run(static () =>
    {
        lock (Gate)
        {
            if (Searched.Count == 0)
                Search();
        }
    });

    /// <summary>Finds the class of a name that derives from <paramref name="kind"/>.</summary>
    /// <exception cref="FormatException">There is none, or there are several.</exception>
    public static Type Find(string name, Type kind)
    {
        lock (Gate)
        {
            if (Match(name, kind) is not { } type)
            {
                Search();
                type = Match(name, kind);
            }

            return type ?? throw new FormatException($"there is no {Describe(kind)} \"{name}\"");
        }
    }

    private static string Describe(Type kind)
    {
        if (kind == typeof(Component))
            return "component";
        if (kind == typeof(TimelineTrack))
            return "track";
        return kind == typeof(ClipAsset) ? "clip" : "data asset";
    }

    private static Type? Match(string name, Type kind)
    {
        Type? match = null;
        foreach (var type in Found.GetValueOrDefault(name) ?? [])
        {
            if (!type.IsAssignableTo(kind))
                continue;
            if (match != null)
                throw new FormatException($"\"{name}\" may be {match.FullName} or {type.FullName}");
            match = type;
        }

        return match;
    }

    // The program's assemblies load lazily, so also search those that the loaded ones reference.
    private static void Search()
    {
        var waiting = new Stack<Assembly>(AppDomain.CurrentDomain.GetAssemblies());
        while (waiting.TryPop(out var assembly))
        {
            if (assembly.IsDynamic || !UsesEngine(assembly) || Searched.Contains(assembly))
                continue;
            var references = Array.FindAll(assembly.GetReferencedAssemblies(), static name => !name.Name!.StartsWith("System", StringComparison.Ordinal));
            var referenced = Array.ConvertAll(references, Assembly.Load);
            Collect(assembly);
            // If loading or collecting has failed, the next search tries again, and its caller learns the reason.
            Searched.Add(assembly);
            foreach (var next in referenced)
                waiting.Push(next);
        }
    }

    private static bool UsesEngine(Assembly assembly)
    {
        var engine = typeof(TypeNames).Assembly;
        return assembly == engine
            || Array.Exists(assembly.GetReferencedAssemblies(), name => name.Name == engine.GetName().Name);
    }

    private static void Collect(Assembly assembly)
    {
        // Nothing may be added if this fails, or the next search would find the same classes twice.
        var types = assembly.GetTypes();
        foreach (var type in types)
        {
            if (type.IsAbstract || !type.IsAssignableTo(typeof(EngineObject)))
                continue;
            Add(type.Name, type);
            if (type.FullName != type.Name)
                Add(type.FullName!.Replace('+', '.'), type);
        }
    }

    private static void Add(string name, Type type)
    {
        if (!Found.TryGetValue(name, out var types))
        {
            types = [];
            Found.Add(name, types);
        }

        types.Add(type);
    }
}
