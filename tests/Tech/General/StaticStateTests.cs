/*
 * Searches the assembly of BaseGame by reflection for classes whose static fields could keep
 * objects of an ended run alive, and fails if such a class has not registered a reset with
 * StaticState. CanOutliveItsRun judges each static field, with HoldsLiveObjects walking through
 * the types reachable from it. IsRegistered then looks for a registered reset method that belongs
 * to the class. All offenders are gathered before the assertion, so one failure names every class
 * and field to mend.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using EngineClient;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Xunit;

namespace Tests.General;

public sealed class StaticStateTests
{
    private const BindingFlags OwnStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private const BindingFlags InstanceMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    [Fact]
    public void EveryClassThatKeepsLiveObjectsInStaticFieldsRegistersItsCleanUp()
    {
        var forgetful = new List<string>();
        foreach (var type in typeof(BaseGame).Assembly.GetTypes().Where(IsHandWritten))
        {
            var fields = type.GetFields(OwnStatics).Where(CanOutliveItsRun).Select(static field => field.Name).ToList();
            if (fields.Count > 0 && !IsRegistered(type))
                forgetful.Add($"{type.Name}: {string.Join(", ", fields)}");
        }

        Assert.True(forgetful.Count == 0, $"These classes must call StaticState.Register in a static constructor:\n{string.Join('\n', forgetful)}");
    }

    /// <summary>
    /// Open generic types are left out because their static fields exist only once the type
    /// arguments are known. A type without a namespace passes the last test, since null is not
    /// equal to true.
    /// </summary>
    private static bool IsHandWritten(Type type) =>
        !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type.Namespace?.Contains("Generated") != true;

    /// <summary>Whether a field can hold a transient, an engine object, an event handler or a singleton of a run that has ended.</summary>
    private static bool CanOutliveItsRun(FieldInfo field)
    {
        // A constant is compiled into its users and cannot hold an object of a run.
        if (field.IsLiteral)
            return false;
        // A field-like event has a backing field of the same name, so finding an event by the
        // field's name tells subscribers from plain delegate fields, which are let through.
        if (IsDelegate(field.FieldType))
            return field.DeclaringType!.GetEvent(field.Name, OwnStatics) != null;
        // A readonly field cannot be pointed at a new object, so only a collection whose contents
        // can change matters here. This comes before the singleton test, so a readonly field of
        // the class's own type does not count.
        if (field.IsInitOnly)
            return IsMutableCollection(field.FieldType) && HoldsLiveObjects(field.FieldType);
        var isSingleton = field.FieldType == field.DeclaringType;
        return isSingleton || HoldsLiveObjects(field.FieldType);
    }

    /// <summary>
    /// Judged by name alone: a static readonly List&lt;Transient&gt; counts, while an
    /// IReadOnlyList&lt;Transient&gt; does not.
    /// </summary>
    private static bool IsMutableCollection(Type type) => type.IsGenericType && !type.Name.StartsWith("IReadOnly", StringComparison.Ordinal);

    private static bool IsDelegate(Type type) => type.IsAssignableTo(typeof(Delegate));

    private static bool HoldsLiveObjects(Type type) => HoldsLiveObjects(type, []);

    private static bool HoldsLiveObjects(Type type, HashSet<Type> visited)
    {
        if (type.IsAssignableTo(typeof(Transient)) || type.IsAssignableTo(typeof(EngineObject)))
            return true;
        // Add returns false for a type already seen, which ends the recursion for types that refer
        // to themselves or to each other. Returning false there loses nothing, because the first
        // visit examines the type's contents.
        return visited.Add(type) && ContainedTypes(type).Any(contained => HoldsLiveObjects(contained, visited));
    }

    private static IEnumerable<Type> ContainedTypes(Type type)
    {
        if (type.IsArray)
            return [type.GetElementType()!];
        // Types of other assemblies are judged by their type arguments, not their private fields:
        // Dictionary<string, Transient> yields string and Transient, and the second makes it live.
        if (type.Assembly != typeof(BaseGame).Assembly)
            return type.GenericTypeArguments;
        return type.GetFields(InstanceMembers).Select(static field => field.FieldType);
    }

    private static bool IsRegistered(Type type)
    {
        // A static constructor otherwise runs only on first use, so a class that no test has
        // touched yet would look unregistered. If it has already run, this does nothing.
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        // A lambda is compiled into a class nested in the one that wrote it.
        return StaticState.Registered.Select(static reset => reset.Method.DeclaringType!).Any(owner => owner == type || owner.DeclaringType == type);
    }
}
