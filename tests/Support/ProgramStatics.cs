using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using EngineClient;
using GameEngine;
using Tech.Flow;

namespace Tests.Support;

/// <summary>Returns the program's static fields to their initial values after each test, so that one process can run the program many times.</summary>
/// <remarks>
/// It covers every static field of the program and of <see cref="EngineLog"/> that is not read-only, and the items of every static collection,
/// so no class has to register anything.
/// Only generic types, types that the compiler generates, and types in namespaces with "Generated" in their names are left out.
/// The fields of a static object itself are not covered: the program must create such an object anew at each start.
/// </remarks>
public sealed class ProgramStatics
{
    private const BindingFlags DeclaredStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ILookup<Type, Action> Restorers = CreateRestorers();

    /// <summary>Created by the test runner before the first test, which is when the initial values are read.</summary>
    public ProgramStatics() => Assert.NotEmpty(Restorers);

    /// <summary>Restores all classes. Call it after the engine host has been disposed.</summary>
    public static void Restore()
    {
        foreach (var restorer in Restorers.SelectMany(static restorers => restorers))
            restorer();
    }

    /// <summary>Restores one class, as if the program had just been started.</summary>
    public static void Restore(Type type)
    {
        foreach (var restorer in Restorers[type])
            restorer();
    }

    private static ILookup<Type, Action> CreateRestorers()
    {
        Type[] program = [.. typeof(Transient).Assembly.GetTypes(), .. typeof(BaseGame).Assembly.GetTypes()];
        // The handlers of the engine's log outlive the engine host.
        Type[] withState = [.. program.Where(IsCovered), typeof(EngineLog)];
        foreach (var type in withState)
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        return withState.SelectMany(static type => type.GetFields(DeclaredStatics))
            .Where(static field => !field.IsLiteral)
            .SelectMany(CreateRestorers, static (field, restorer) => (Owner: field.DeclaringType!, Restorer: restorer))
            .ToLookup(static entry => entry.Owner, static entry => entry.Restorer);
    }

    private static bool IsCovered(Type type) =>
        !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type.Namespace?.Contains("Generated") != true;

    private static IEnumerable<Action> CreateRestorers(FieldInfo field)
    {
        var value = field.GetValue(null);
        if (!field.IsInitOnly)
            yield return () => field.SetValue(null, value);
        if (value is IEnumerable and not string && CreateItemRestorer(value) is { } itemRestorer)
            yield return itemRestorer;
    }

    private static Action? CreateItemRestorer(object collection)
    {
        if (collection is Array array)
        {
            var items = (Array)array.Clone();
            return () => Array.Copy(items, array, items.Length);
        }

        var type = collection.GetType();
        var contract = Array.Find(type.GetInterfaces(), IsGenericCollection);
        if (contract != null)
        {
            return (Action?)new Func<ICollection<object>, Action?>(CreateCollectionRestorer).Method.GetGenericMethodDefinition()
                .MakeGenericMethod(contract.GenericTypeArguments).Invoke(null, [collection]);
        }

        // Queues, stacks and weak tables start empty.
        var clear = type.GetMethod("Clear", []);
        return clear == null ? null : () => clear.Invoke(collection, null);
    }

    private static bool IsGenericCollection(Type contract) => contract.IsGenericType && contract.GetGenericTypeDefinition() == typeof(ICollection<>);

    private static Action? CreateCollectionRestorer<T>(ICollection<T> collection)
    {
        if (collection.IsReadOnly)
            return null;
        T[] items = [.. collection];
        return () =>
        {
            collection.Clear();
            foreach (var item in items)
                collection.Add(item);
        };
    }
}
