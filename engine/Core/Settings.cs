using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;

namespace GameEngine;

/// <summary>The settings of one class, which templates set by name and clones copy.</summary>
/// <remarks>
/// Templates can set the fields and properties of a program class, even private ones. Of an engine class, they can set only the public members and those
/// marked with <see cref="CopiedAttribute"/>. Clones copy these members too, except those marked with <see cref="NotCopiedAttribute"/>. Of a program class,
/// they copy the public fields and everything else that its template has set.
/// </remarks>
internal sealed class Settings
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, Settings> Known = new();

    private readonly Dictionary<string, Setting> _exact = [];
    private readonly Dictionary<string, Setting> _byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Setting> _copied = [];
    private readonly Lazy<Action<object, object, ObjectCopier>> _copy;

    private Settings(Type type)
    {
        // Base classes come first, so that a member of a derived class replaces one with the same name.
        foreach (var level in Levels(type))
        {
            foreach (var member in level.GetMembers(Own).OrderBy(static member => member.MetadataToken))
                Add(member, level.Assembly == typeof(Settings).Assembly);
        }

        _copied.RemoveAll(setting => IsOwnCopyOfShared(setting.Name) || !CopyRules.CanCopy(setting.Type) || IsMarked<NotCopiedAttribute>(setting.Member));
        _copy = new Lazy<Action<object, object, ObjectCopier>>(() => Compile(type));
    }

    public static Settings Of(Type type) => Known.GetOrAdd(type, static key => new Settings(key));

    /// <summary>Finds a setting by its exact name, or else ignoring case, a leading underscore and the "u" of "colour".</summary>
    public Setting? Find(string name)
    {
        // "mesh" means the shared mesh, not a renderer's own instance.
        var found = _byName.GetValueOrDefault("Shared" + name)
            ?? _exact.GetValueOrDefault(name)
            ?? _byName.GetValueOrDefault(name)
            ?? _byName.GetValueOrDefault("_" + name);
        if (found != null || !name.Contains("colour", StringComparison.OrdinalIgnoreCase))
            return found;
        return Find(name.Replace("colour", "color", StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Whether clones copy the setting only if a template has set it.</summary>
    public bool IsCopiedOnlyIfAuthored(Setting setting) => !_copied.Contains(setting) && !IsMarked<NotCopiedAttribute>(setting.Member);

    /// <summary>Copies the settings from one object of the class to another.</summary>
    public void Copy(object from, object to, ObjectCopier copier) => _copy.Value(from, to, copier);

    /// <summary>The class and its base classes that have settings, the most general one first.</summary>
    private static IEnumerable<Type> Levels(Type type)
    {
        var levels = new List<Type>();
        for (var level = type; level != null && level != typeof(object) && level != typeof(ValueType); level = level.BaseType)
        {
            // Members of these base classes are lifecycle state, not settings.
            if (level == typeof(Component) || level == typeof(EngineObject))
                break;
            levels.Insert(0, level);
        }

        return levels;
    }

    private void Add(MemberInfo member, bool ofEngine)
    {
        var isMarked = IsMarked<CopiedAttribute>(member);
        switch (member)
        {
            case FieldInfo field when !field.Name.StartsWith('<') && (field.IsPublic || !ofEngine || isMarked):
                Add(new Setting(field), isMarked || field is { IsPublic: true, IsInitOnly: false });
                break;
            case PropertyInfo property when property.GetMethod != null && property.GetIndexParameters().Length == 0:
                var isPublic = property is { GetMethod.IsPublic: true, SetMethod.IsPublic: true };
                var setting = new Setting(property);
                if (ofEngine ? isPublic || isMarked || IsReadOnlyListProperty(property) : setting.CanSet)
                    Add(setting, copied: ofEngine);
                break;
        }
    }

    private void Add(Setting setting, bool copied)
    {
        _exact[setting.Name] = setting;
        _byName[setting.Name] = setting;
        // An overridden property is one setting, not two.
        _copied.RemoveAll(other => other.Name == setting.Name && other.Member is PropertyInfo);
        if (copied)
            _copied.Add(setting);
    }

    private bool IsOwnCopyOfShared(string name) => _exact.ContainsKey("Shared" + name);

    private static bool IsMarked<T>(MemberInfo member) where T : Attribute => member.IsDefined(typeof(T));

    private static bool IsReadOnlyListProperty(PropertyInfo property) =>
        property is { GetMethod.IsPublic: true, CanWrite: false, PropertyType.IsGenericType: true }
        && property.PropertyType.GetGenericTypeDefinition() is var list
        && (list == typeof(IList<>) || list == typeof(List<>));

    /// <summary>Compiles a method that copies all settings, because reflection would be too slow for cloning during the game.</summary>
    private Action<object, object, ObjectCopier> Compile(Type type)
    {
        var from = Expression.Parameter(typeof(object));
        var to = Expression.Parameter(typeof(object));
        var copier = Expression.Parameter(typeof(ObjectCopier));
        var original = Expression.Variable(type);
        var copy = Expression.Variable(type);
        var steps = new List<Expression>
        {
            Expression.Assign(original, Expression.Convert(from, type)),
            Expression.Assign(copy, Expression.Convert(to, type)),
        };
        foreach (var setting in _copied)
        {
            var old = Expression.MakeMemberAccess(original, setting.Member);
            var now = Expression.MakeMemberAccess(copy, setting.Member);
            if (setting.Member is PropertyInfo { CanWrite: false } or FieldInfo { IsInitOnly: true })
                steps.Add(Expression.Call(Expression.Constant(setting), nameof(Setting.Set), null, to, CopyOf(old, typeof(object))));
            else if (CopyRules.IsShareable(setting.Type))
                steps.Add(Expression.Assign(now, old));
            else
                steps.Add(Expression.Assign(now, CopyOf(old, setting.Type)));
        }

        return Expression.Lambda<Action<object, object, ObjectCopier>>(Expression.Block([original, copy], steps), from, to, copier).Compile();

        Expression CopyOf(Expression value, Type wanted) =>
            Expression.Convert(Expression.Call(copier, nameof(ObjectCopier.CopyValue), null, Expression.Convert(value, typeof(object))), wanted);
    }
}
