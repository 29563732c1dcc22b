/*
 * Turns a component type and a dotted member path into two compiled delegates that read and write
 * the member as a Vector4. Of looks in a shared cache; on a miss, Create follows the path with
 * Find and builds an expression tree that starts at the component. ToVector and FromVector add the
 * conversions for reading and writing, so a member type must be handled in both. Reflection and
 * compilation are slow, but a cached pair needs neither.
 */
using System;
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Numerics;
using System.Reflection;

namespace GameEngine;

/// <summary>Reads and writes a member of a component class as a vector, so that it can be animated.</summary>
internal sealed class MemberAccess
{
    /// <summary>
    /// Find climbs the base types itself, so each search covers one level. Private members of a
    /// base class would not be found through the derived type.
    /// </summary>
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Null is stored too, so a path that can't be animated is not searched again by later calls.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), MemberAccess?> Cache = new();

    private MemberAccess(Func<Component, Vector4> read, Action<Component, Vector4> write)
    {
        Read = read;
        Write = write;
    }

    public Func<Component, Vector4> Read { get; }

    public Action<Component, Vector4> Write { get; }

    /// <summary>Returns the access to a member or nested member ("Lens.FieldOfView"); null if there is none that can be animated.</summary>
    public static MemberAccess? Of(Type type, string member) =>
        Cache.GetOrAdd((type, member), static key => Create(key.Item1, key.Item2));

    private static MemberAccess? Create(Type type, string path)
    {
        var component = Expression.Parameter(typeof(Component));
        Expression member = Expression.Convert(component, type);
        // For "Lens.FieldOfView", the first pass yields component.Lens and the second
        // component.Lens.FieldOfView. Lens must be a class, and must not be null when the
        // delegates run.
        foreach (var name in path.Split('.'))
        {
            // Writing to a member of a struct would change only a copy.
            if (member.Type.IsValueType)
                return null;
            if (Find(member.Type, name) is not { } found)
                return null;
            member = Expression.MakeMemberAccess(member, found);
        }

        var value = Expression.Parameter(typeof(Vector4));
        var isWritable = member is MemberExpression { Member: FieldInfo { IsInitOnly: false } or PropertyInfo { CanWrite: true } };
        if (!isWritable || FromVector(value, member.Type) is not { } written || ToVector(member) is not { } read)
            return null;
        return new MemberAccess(
            Expression.Lambda<Func<Component, Vector4>>(read, component).Compile(),
            Expression.Lambda<Action<Component, Vector4>>(Expression.Assign(member, written), component, value).Compile());
    }

    private static MemberInfo? Find(Type type, string name)
    {
        for (var level = type; level != null; level = level.BaseType)
        {
            // The most derived level wins, and within a level a property wins over a field of the
            // same name.
            var found = (MemberInfo?)level.GetProperty(name, Any) ?? level.GetField(name, Any);
            if (found != null)
                return found;
        }

        return null;
    }

    private static Expression? FromVector(Expression value, Type type)
    {
        var x = Expression.Field(value, nameof(Vector4.X));
        if (type == typeof(float))
            return x;
        // The conversion to int cuts off the fraction, so 2.9 would become 2 without the rounding.
        // Halves go to the even neighbour: 2.5 gives 2, and 3.5 gives 4.
        if (type == typeof(int))
            return Expression.Convert(Expression.Call(typeof(MathF), nameof(MathF.Round), null, x), type);
        if (type == typeof(bool))
            return Expression.GreaterThanOrEqual(x, Expression.Constant(0.5f));
        if (type == typeof(Color))
            return Expression.Convert(value, type);
        if (type == typeof(Vector4))
            return value;
        var y = Expression.Field(value, nameof(Vector4.Y));
        if (type == typeof(Vector2))
            return New(type, x, y);
        if (type == typeof(Vector3))
            return New(type, x, y, Expression.Field(value, nameof(Vector4.Z)));
        return null;
    }

    private static Expression? ToVector(Expression member)
    {
        if (member.Type == typeof(Vector4) || member.Type == typeof(Color))
            return Expression.Convert(member, typeof(Vector4));
        // Bool and int become a float first and then take the float branch below, so true reads as
        // (1, 0, 0, 0).
        if (member.Type == typeof(bool))
            member = Expression.Condition(member, Expression.Constant(1f), Expression.Constant(0f));
        else if (member.Type == typeof(int))
            member = Expression.Convert(member, typeof(float));
        var zero = Expression.Constant(0f);
        if (member.Type == typeof(float))
            return New(typeof(Vector4), member, zero, zero, zero);
        if (member.Type == typeof(Vector2))
            return New(typeof(Vector4), member, zero, zero);
        if (member.Type == typeof(Vector3))
            return New(typeof(Vector4), member, zero);
        return null;
    }

    /// <summary>Calls the constructor that takes arguments of exactly these types.</summary>
    private static NewExpression New(Type type, params Expression[] arguments) =>
        Expression.New(type.GetConstructor(Array.ConvertAll(arguments, static argument => argument.Type))!, arguments);
}
