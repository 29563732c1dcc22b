using System;
using System.Collections;
using System.Collections.Generic;
using System.Reflection;

namespace GameEngine;

/// <summary>
/// Clones object hierarchies. Lists and data are deep-copied, references within the hierarchy are redirected to the copy, and all others are shared.
/// </summary>
internal sealed class ObjectCopier
{
    private static readonly Func<object, object> ShallowCopy =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    private readonly List<(EngineObject Original, EngineObject Copy)> _pairs = [];
    private Dictionary<object, object>? _copies;
    private bool _isCopyingAuthoredSettings;

    private ObjectCopier()
    {
    }

    /// <summary>The copies of all objects, components and data copied so far, by their originals.</summary>
    private Dictionary<object, object> Copies
    {
        get
        {
            if (_copies != null)
                return _copies;
            _copies = new Dictionary<object, object>(_pairs.Count, ReferenceEqualityComparer.Instance);
            foreach (var (original, copy) in _pairs)
                _copies[original] = copy;
            return _copies;
        }
    }

    /// <summary>Copies an object with its descendants below a parent, or to the roots of a scene.</summary>
    /// <param name="held">Whether the copy stays inactive until <see cref="SceneObject.Release"/> is called.</param>
    public static SceneObject Copy(SceneObject original, Scene scene, Transform? parent, bool held = true)
    {
        var copier = new ObjectCopier();
        var copy = new SceneObject(original.Name, scene, parent, held);
        copier.CopyTree(original, copy);
        foreach (var (from, to) in copier._pairs)
        {
            if (from is Component component)
                copier.CopySettings(component, (Component)to);
        }

        return copy;
    }

    /// <summary>Returns the value that the clone should hold in place of the original's. Event handlers are not copied.</summary>
    public object? CopyValue(object? value)
    {
        if (value == null || CopyRules.IsShareable(value.GetType()))
            return value;
        if (value is EngineObject engineObject)
            return Copies.GetValueOrDefault(engineObject, engineObject);
        if (Copies.TryGetValue(value, out var known))
            return known;
        return value switch
        {
            Delegate => null,
            Array { Rank: 1 } array => CopyList(array, Array.CreateInstance(array.GetType().GetElementType()!, array.Length)),
            IList list when IsCollection(value) => CopyList(list, (IList)Activator.CreateInstance(value.GetType())!),
            IDictionary dictionary when IsCollection(value) => CopyDictionary(dictionary),
            _ => CopyData(value),
        };
    }

    private static bool IsCollection(object value) => value.GetType().Namespace == typeof(List<>).Namespace;

    private void CopyTree(SceneObject original, SceneObject copy)
    {
        copy.CopyStateFrom(original);
        _pairs.Add((original, copy));
        foreach (var component in original.Components)
        {
            var copiedComponent = component is Transform ? copy.Transform : copy.Add(component.GetType());
            _pairs.Add((component, copiedComponent));
        }

        for (var i = 0; i < original.Transform.ChildCount; i++)
        {
            var child = original.Transform.Child(i).SceneObject;
            CopyTree(child, new SceneObject(child.Name, copy.Scene, copy.Transform));
        }
    }

    private void CopySettings(Component from, Component to)
    {
        if (from is Transform)
            return;
        Settings.Of(from.GetType()).Copy(from, to, this);
        to.Enabled = from.Enabled;
        to.AuthoredSettings = from.AuthoredSettings;
        _isCopyingAuthoredSettings = true;
        foreach (var setting in from.AuthoredSettings)
            setting.Set(to, CopyValue(setting.Get(from)));
        _isCopyingAuthoredSettings = false;
    }

    private IList CopyList(IList from, IList to)
    {
        Copies[from] = to;
        for (var i = 0; i < from.Count; i++)
        {
            if (to.IsFixedSize)
                to[i] = CopyValue(from[i]);
            else
                to.Add(CopyValue(from[i]));
        }

        return to;
    }

    private object CopyDictionary(IDictionary from)
    {
        // The comparer decides, for instance, whether the keys ignore case.
        var comparer = from.GetType().GetProperty("Comparer")?.GetValue(from);
        var to = (IDictionary)(comparer == null ? Activator.CreateInstance(from.GetType()) : Activator.CreateInstance(from.GetType(), comparer))!;
        Copies[from] = to;
        foreach (DictionaryEntry entry in from)
            to.Add(CopyValue(entry.Key)!, CopyValue(entry.Value));
        return to;
    }

    private object? CopyData(object from)
    {
        // A value that a template has set counts as data, whatever its type.
        if (!_isCopyingAuthoredSettings && !CopyRules.CanCopy(from.GetType()))
            return null;
        var to = ShallowCopy(from);
        Copies[from] = to;
        for (var level = from.GetType(); level != null; level = level.BaseType)
        {
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (!CopyRules.IsShareable(field.FieldType))
                    field.SetValue(to, CopyValue(field.GetValue(from)));
            }
        }

        return to;
    }
}
