/*
 * Wraps either a field or a property behind one way to read and write it, so that callers need not
 * tell them apart. The constructor decides which route a later write takes: straight into a field,
 * through the setter, or by refilling the list that a read-only property returns.
 */
using System;
using System.Collections;
using System.Reflection;

namespace GameEngine;

/// <summary>A field or property that templates can set.</summary>
internal sealed class Setting
{
    private readonly FieldInfo? _field;
    private readonly PropertyInfo? _property;

    public Setting(FieldInfo field)
    {
        _field = field;
        Member = field;
        Type = field.FieldType;
    }

    public Setting(PropertyInfo property)
    {
        _property = property;
        Member = property;
        Type = property.PropertyType;
        // A read-only property can still be set through its backing field.
        if (!property.CanWrite)
            _field = property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic);
    }

    public MemberInfo Member { get; }

    public string Name => Member.Name;

    public Type Type { get; }

    /// <summary>
    /// False for a read-only property without a backing field, though Set can still refill its
    /// list.
    /// </summary>
    public bool CanSet => _field != null || _property!.CanWrite;

    public object? Get(object owner) => _property != null ? _property.GetValue(owner) : _field!.GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (_field != null)
            _field.SetValue(owner, value);
        else if (_property!.CanWrite)
            _property.SetValue(owner, value);
        else
            Fill((IList)_property.GetValue(owner)!, (IList)value!);
    }

    private static void Fill(IList list, IList elements)
    {
        // The elements must come from a different list, since this would empty them too.
        list.Clear();
        foreach (var element in elements)
            list.Add(element);
    }
}
